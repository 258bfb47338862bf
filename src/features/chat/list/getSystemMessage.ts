import type { TFunction } from 'i18next';
import type { BcChatSysMsgProps } from '../rows/BcChatSysMsg';
import type { ChatListItem } from '../state/chatItem';

type SystemItem = Exclude<ChatListItem, { type: 'CHAT_MESSAGE' | 'GEMS' | 'SUBSCRIBE' }>;
type SystemMessage = Pick<BcChatSysMsgProps, 'type' | 'msg' | 'description'>;

const frozen = ['live.chatIceMsg', 'live.chatStreamerAndManagerMsg'] as const;

/** The texts that don't depend on the item: the message, then its description. */
const texts: { [Type in SystemItem['type']]?: readonly [msg: string, description?: string] } = {
  ICE_MODE_0: ['live.chatOpenMsg', 'live.chatAbleMsg'],
  ICE_MODE_1: frozen,
  ICE_MODE_INIT: frozen,
  CHANNEL_LIVE_STATUS_ON: ['live.chatBroadcastStartAlertMsgText'],
  CHANNEL_LIVE_STATUS_OFF: ['live.chatBroadcastEndAlertMsgText'],
  RESULT_FORBIDDEN_WORDS: ['live.chatBanWordMsg', 'live.chatInAbleMsg'],
};

/** What the chat says of an event; nothing for one that it passes over. */
export function getSystemMessage(item: SystemItem, t: TFunction): SystemMessage | undefined {
  switch (item.type) {
    case 'NOTICE':
      return { type: 'notice', msg: item.chatMessage };
    case 'WARNING':
      return { type: 'warning', msg: item.chatMessage };
    case 'IS_BE_MANAGER':
      return { msg: t('live.chatAddManagerMsg', { nickname: item.viewerInfo.viewerId }) };
    case 'IS_NOT_BE_MANAGER':
      return { msg: t('live.chatCancelManagerMsg', { nickname: item.viewerInfo.viewerId }) };
    case 'CHANNEL_IN': {
      const { viewerId, subscribeMonth = -1 } = item.viewerInfo;
      return subscribeMonth >= 0
        ? { msg: viewerId, description: t('live.chatSubscribeWelcomeMsg') }
        : { msg: t('live.chatWelcomeMsg'), description: t('live.chatWelcomeMsg2') };
    }
    default: {
      const [msg, description] = texts[item.type] ?? [];
      return msg ? { msg: t(msg), description: description && t(description) } : undefined;
    }
  }
}
