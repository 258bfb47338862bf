import type { Theme } from '@/design/theme';
import type { ColorKey } from '@/design/tokens';
import type { ViewerRole } from '../state/getChatMessageType';
import { isNotHexColorCode } from './isNotHexColorCode';

const isChatColor = (theme: Theme, key: string): key is ColorKey => key in theme;

/** `subNickColor`: a hexadecimal colour, or the short name of a chat colour of the theme, such as "chatGreen". */
export function getNicknameColor(theme: Theme, role: ViewerRole | null, isSubscribe: boolean, subNickColor = '') {
  if (role === 'streamer') return theme['chat/chatStreamer'];
  if (role === 'manager') return theme['chat/chatManager'];
  if (isSubscribe && !isNotHexColorCode(subNickColor)) return subNickColor;
  const key = `chat/${subNickColor}`;
  return theme[isSubscribe && isChatColor(theme, key) ? key : 'chat/chatDefault'];
}
