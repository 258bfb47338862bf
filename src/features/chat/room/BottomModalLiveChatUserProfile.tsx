import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ChannelInfo } from '@/api/records/channel';
import { useSheetPlace } from '@/components/player/useSheetPlace';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Avatar } from '@/design/Avatar';
import { Loading } from '@/design/Loading';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { ButtonFollow } from '@/design/buttons/ButtonFollow';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoBlock, IcoChatReport } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';

interface Props {
  ref?: Ref<SheetHandle>;
  /** As the pressed message names its author. */
  nickname: string;
  channelId: string;
  /** The author's channel, once it is known. */
  selectChatUserChannelInfoData?: ChannelInfo;
  isLoading: boolean;
  onClickFollow: () => void;
  onClickBlockUser: () => void;
  onClickChatReport: () => void;
  onChatUserProfilePress: (channelId: string, channelProfileImg: string, nickname: string) => void;
}

/** The card of somebody who wrote in the chat. */
export function BottomModalLiveChatUserProfile({
  ref,
  nickname,
  channelId,
  selectChatUserChannelInfoData: info,
  isLoading,
  onClickFollow,
  onClickBlockUser,
  onClickChatReport,
  onChatUserProfilePress,
}: Props) {
  const { t } = useTranslation();
  const { horizontalMode, bottomInset } = useSheetPlace();

  const openChannel = () => {
    if (!info) return;
    const { channelId, channelProfileImg, nickname } = info.streamerChannelInfo;
    onChatUserProfilePress(channelId, channelProfileImg, nickname);
  };

  return (
    <BottomModal
      ref={ref}
      detached
      bottomInset={bottomInset}
      style={horizontalMode ? styles.narrow : styles.wide}
    >
      <BottomSheetView style={styles.card}>
        {isLoading ? (
          <View style={styles.loading}>
            <Loading />
          </View>
        ) : (
          <>
            <Row alignItems="center" gap={8} style={styles.profile}>
              <PressArea aria-label={nickname} onPress={openChannel}>
                <Avatar size="40" imageUri={info?.streamerChannelInfo.channelProfileImg} />
              </PressArea>
              <View style={styles.names}>
                <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={1}>
                  {nickname}
                </Text>
                <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
                  {channelId}
                </Text>
              </View>
              <ButtonFollow size="40" isFollow={info?.myChannelRelatedInfo.isFollow} onPress={onClickFollow} />
            </Row>
            <ListItem
              type="icon"
              leftIcon={IcoBlock}
              text={t('live.bottomSheetLiveChatUserProfileUserBlockText')}
              onPress={onClickBlockUser}
            />
            <ListItem
              type="icon"
              leftIcon={IcoChatReport}
              text={t('live.bottomSheetLiveChatUserProfileChatReportText')}
              onPress={onClickChatReport}
            />
          </>
        )}
      </BottomSheetView>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  narrow: { marginHorizontal: '25%' },
  wide: { marginHorizontal: 8 },
  card: { paddingBottom: 12 },
  loading: { height: 160, alignItems: 'center', justifyContent: 'center' },
  profile: { paddingHorizontal: 16, paddingVertical: 12 },
  names: { flexShrink: 1, maxWidth: '50%', marginRight: 'auto' },
});
