import type { ComponentProps } from 'react';
import { ChatUserCard } from '@/features/chat/chatRoom';
import { ChatParticipantProfile } from './ChatParticipantProfile';

interface Props
  extends ComponentProps<typeof ChatParticipantProfile>,
    Pick<ComponentProps<typeof ChatUserCard>, 'ref' | 'isLoading' | 'actions'> {
  /** How much of the window's height the card takes, in percent. Otherwise it is as high as the profile. */
  share?: number;
}

/** The floating card of somebody in the streamer's chat. */
export const BottomModalProfile = ({ ref, isLoading, actions, share, ...profile }: Props) => (
  <ChatUserCard
    ref={ref}
    snapPoints={share ? [`${share}%`] : undefined}
    isLoading={isLoading}
    head={<ChatParticipantProfile {...profile} />}
    actions={actions}
  />
);
