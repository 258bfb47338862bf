import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { BottomModalProfile } from './BottomModalProfile';

interface Props extends Omit<ComponentProps<typeof BottomModalProfile>, 'actions' | 'share'> {
  onClickManager: () => void;
  onClickMsgPin: () => void;
  onClickBlockUser: () => void;
  onClickNoChat: () => void;
  onClickBlacklist: () => void;
  onClickCollectChat: () => void;
}

/** The card of whoever wrote the pressed message, with all that the streamer can do about them. */
export function BottomModalChatParticipantProfile({
  onClickManager,
  onClickMsgPin,
  onClickBlockUser,
  onClickNoChat,
  onClickBlacklist,
  onClickCollectChat,
  ...profile
}: Props) {
  const { t } = useTranslation();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  return (
    <BottomModalProfile
      {...profile}
      share={horizontalMode ? 90 : 49}
      actions={[
        { text: t('broadcast.bottomModalChatParticipantProfileManagerLabel'), onPress: onClickManager },
        { text: t('broadcast.bottomModalChatParticipantProfileMsgPinLabel'), onPress: onClickMsgPin },
        { text: t('broadcast.bottomModalChatParticipantProfileBlockUserLabel'), onPress: onClickBlockUser },
        { text: t('broadcast.bottomModalChatParticipantProfileNoChatLabel'), onPress: onClickNoChat },
        { text: t('broadcast.bottomModalChatParticipantProfileBlackListLabel'), onPress: onClickBlacklist },
        { text: t('broadcast.bottomModalChatParticipantProfileCollectChatLabel'), onPress: onClickCollectChat },
      ]}
    />
  );
}
