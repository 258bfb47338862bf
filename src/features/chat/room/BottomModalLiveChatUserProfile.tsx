import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { ChannelInfo } from '@/api/records/channel';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoBlock, IcoChatReport } from '@/design/icons';
import type { ChatPlace } from './ChatPlace';
import { ChatUserCard } from './ChatUserCard';
import { ChatUserLine } from './ChatUserLine';

interface Props extends Pick<ChatPlace, 'onChatUserProfilePress'> {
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
}

/** The card of somebody who wrote in a live chat, for those who watch. */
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

  const openChannel = () => {
    if (!info) return;
    const { channelId, channelProfileImg, nickname } = info.streamerChannelInfo;
    onChatUserProfilePress?.(channelId, channelProfileImg, nickname);
  };

  return (
    <ChatUserCard
      ref={ref}
      isLoading={isLoading}
      head={
        <ChatUserLine
          nickname={nickname}
          channelId={channelId}
          profileUri={info?.streamerChannelInfo.channelProfileImg}
          isFollow={info?.myChannelRelatedInfo.isFollow}
          onClickFollow={onClickFollow}
          onClickPicture={onChatUserProfilePress && openChannel}
        />
      }
      actions={[
        { text: t('live.bottomSheetLiveChatUserProfileUserBlockText'), icon: IcoBlock, onPress: onClickBlockUser },
        {
          text: t('live.bottomSheetLiveChatUserProfileChatReportText'),
          icon: IcoChatReport,
          onPress: onClickChatReport,
        },
      ]}
    />
  );
}
