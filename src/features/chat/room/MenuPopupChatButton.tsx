import type { ButtonCircleProps } from '@/design/buttons/ButtonCircle';
import { ButtonCircle } from '@/design/buttons/ButtonCircle';
import { IcoAnnouncementSm, IcoPlusPin } from '@/design/icons';

interface MenuPopupChatButtonProps extends Pick<ButtonCircleProps, 'aria-label' | 'disabled' | 'onPress'> {
  type?: 'announcement' | 'pin-message';
}

/** Unfolds what a streamer has put above the chat. */
export const MenuPopupChatButton = ({ type = 'announcement', ...rest }: MenuPopupChatButtonProps) => (
  <ButtonCircle
    {...rest}
    size="40"
    hierarchy="tertiary"
    shadow
    icon={type === 'announcement' ? IcoAnnouncementSm : IcoPlusPin}
    iconColor="fill/fillPrimary"
  />
);
