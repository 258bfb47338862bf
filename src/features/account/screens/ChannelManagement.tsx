import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Alert } from '@/components/alerts/Alert';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { LostAnswer } from '@/components/empty/LostAnswer';
import { ChannelManagementListItem } from '../components/ChannelManagementListItem';
import { LoadingCover } from '../components/LoadingCover';
import { useChannelManagement } from '../hooks/useChannelManagement';

/** The member's channels, to delete one. */
export function ChannelManagement() {
  const { t } = useTranslation();
  const management = useChannelManagement();
  const { channels, channelList, isDefaultChannel, onDeleteChannel } = management;
  return (
    <TitledScreen title={t('accountmanagement.channelManagementButton')}>
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {channels?.map((channel) => {
            const isBlock = channel.channelStatus === 'CHANNEL_STATUS_BLACK';
            const isDefault = isDefaultChannel(channel);
            return (
              <ChannelManagementListItem
                key={channel.channelId}
                imageUri={channel.channelProfileImg}
                nickname={channel.nickname}
                channelID={channel.channelId}
                isBlock={isBlock}
                isDefault={isDefault}
                isDisabledDeleteButton={isBlock}
                onDelete={isDefault ? undefined : () => onDeleteChannel(channel)}
              />
            );
          })}
          <LostAnswer queries={[channelList]} />
          <MiniPlayerSpacer />
        </ScrollView>
        {channelList.isLoading && <LoadingCover />}
      </View>
      <Alert
        visible={management.isDeleteChannelAlert}
        title={management.alertTitle}
        buttonType="c"
        onClose={management.onCloseDeleteChannelAlert}
      />
    </TitledScreen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
