import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { LostAnswer } from '@/components/empty/LostAnswer';
import { Loading } from '@/design/Loading';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { IsAndroid } from '@/platform/system';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { ChannelTransformAddChannel } from '../components/ChannelTransformAddChannel';
import { ChannelTransformListItem } from '../components/ChannelTransformListItem';
import { LoadingCover } from '../components/LoadingCover';
import { useChangeChannel } from '../hooks/useChangeChannel';

/** Where the member chooses through which channel to act. */
export function ChannelChange() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const {
    channels,
    channelList,
    isLoadingSwitchChannel,
    isSelectedChannel,
    isAddButton,
    onChangeChannel,
  } = useChangeChannel();
  return (
    <TitledScreen title={t('accountmanagement.channelChangeTitle')} bottomInset={IsAndroid}>
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {channels?.map((channel) => (
            <ChannelTransformListItem
              key={channel.channelId}
              imageUri={channel.channelProfileImg}
              nickname={channel.nickname}
              channelID={channel.channelId}
              followers={channel.followerCount}
              subcribers={channel.subscriberCount}
              isBlock={channel.channelStatus === 'CHANNEL_STATUS_BLACK'}
              isSelect={isSelectedChannel(channel.channelId)}
              onClickChannel={() => onChangeChannel(channel.channelId)}
            />
          ))}
          {isAddButton && (
            <ChannelTransformAddChannel onAdd={() => navigation.navigate(DirectRoutes.CHANNEL_CREATE)} />
          )}
          <View style={styles.manage}>
            <Button
              hierarchy="tertiary"
              size="48"
              width="100%"
              text={t('accountmanagement.channelManagementButton')}
              onPress={() => navigation.navigate(DirectRoutes.CHANNEL_MANAGEMENT)}
            />
          </View>
          <LostAnswer queries={[channelList]} />
          <MiniPlayerSpacer />
        </ScrollView>
        {channelList.isLoading && <LoadingCover />}
      </View>
      {isLoadingSwitchChannel && <Loading type="full" />}
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  manage: { padding: 16 },
});
