import { toPieces } from '../emoticons/emoticonText';
import type { TextPiece } from '../emoticons/emoticonText';
import type { LiveStatus } from '../liveStatus';
import type { ChatEventPayload, ChatViewerInfo, RelayEventName } from '../relay/protocol';
import { getChatMessageType } from './getChatMessageType';
import type { ViewerRole } from './getChatMessageType';
import { toMessageText } from './toMessageText';
import { toViewer } from './toViewer';

/** Types are the list's row kinds. Items are never changed, only replaced, so a row may be a plain `memo`. */
export type ChatListItem = ChatMessageItem | GemsItem | SubscribeItem | NoticeItem | ViewerItem | StateItem;

export type ChatType = ChatListItem['type'];

interface Arrival {
  /** The row's key: a number of its own for each item. */
  key: number;
  /** Items that arrive under the same code within one update are one and the same. */
  code?: string;
  /** When the item arrived, in milliseconds. */
  timestamp: number;
}

interface FromViewer extends Arrival {
  viewerInfo: ChatViewerInfo;
  viewerLevel: ViewerRole | null;
}

interface ChatMessageItem extends FromViewer {
  type: 'CHAT_MESSAGE';
  /** The number under which it is reported. */
  id: number;
  logIdentity: string;
  chatMessage: string;
  /** The message, cut around its emoticons. */
  pieces: TextPiece[];
}

interface GemsItem extends FromViewer {
  type: 'GEMS';
  count: number;
  /** What the giver wrote, cut around its emoticons; often nothing. */
  pieces: TextPiece[];
}

interface SubscribeItem extends FromViewer {
  type: 'SUBSCRIBE';
  /** Missing when the relay told nothing readable. */
  subDays?: number;
  isRegularSubscribe: boolean;
}

interface NoticeItem extends Arrival {
  type: 'NOTICE' | 'WARNING';
  chatMessage: string;
}

/** Something that happened to the viewer: the own entry, or an appointment. */
interface ViewerItem extends FromViewer {
  type: 'CHANNEL_IN' | 'IS_BE_MANAGER' | 'IS_NOT_BE_MANAGER';
}

/** Something that happened to the chat or to the stream. */
interface StateItem extends Arrival {
  type:
    | 'ICE_MODE_INIT'
    | 'ICE_MODE_0'
    | 'ICE_MODE_1'
    | 'RESULT_FORBIDDEN_WORDS'
    | `CHANNEL_LIVE_STATUS_${LiveStatus | 'null'}`;
}

interface Entry<Type extends ChatType> extends Pick<Arrival, 'code' | 'timestamp'> {
  type: Type;
}

interface EventEntry<Type extends ChatType, Name extends RelayEventName> extends Entry<Type> {
  /** The event that the item is made from. */
  value: ChatEventPayload<Name>;
}

export type ChatBufferEntry =
  | EventEntry<'CHAT_MESSAGE' | NoticeItem['type'], 'CHAT_MESSAGE'>
  | EventEntry<'GEMS', 'GEMS'>
  | EventEntry<'SUBSCRIBE', 'SUBSCRIBE'>
  | EventEntry<ViewerItem['type'], 'CHANNEL_IN' | 'UPDATE_LEVEL'>
  | Entry<StateItem['type']>;

/** Reads JSON text that the relay passes on unchecked. Unreadable text gives an empty record. */
function toRecord(json: string): Record<string, unknown> {
  try {
    return Object(JSON.parse(json));
  } catch {
    return {};
  }
}

function from(told: ChatViewerInfo) {
  const viewerInfo = toViewer(told);
  return { viewerInfo, viewerLevel: getChatMessageType(viewerInfo.level) };
}

let lastKey = 0;

/** Does once what a row would otherwise do each time it is drawn. Throws at an event that can't be read. */
export function toChatItem(entry: ChatBufferEntry): ChatListItem {
  const arrival = { key: ++lastKey, code: entry.code, timestamp: entry.timestamp };
  switch (entry.type) {
    case 'CHAT_MESSAGE': {
      const { id, logIdentity = '', viewerInfo } = entry.value.data;
      const chatMessage = toMessageText(entry.value.data.chatMessage);
      const pieces = toPieces(chatMessage);
      return { ...arrival, ...from(viewerInfo), type: entry.type, id, logIdentity, chatMessage, pieces };
    }
    case 'NOTICE':
    case 'WARNING':
      return { ...arrival, type: entry.type, chatMessage: toMessageText(entry.value.data.chatMessage) };
    case 'GEMS': {
      const { viewerInfo, count = 0, additional } = entry.value.data;
      const { message } = toRecord(additional);
      const pieces = typeof message === 'string' ? toPieces(message) : [];
      return { ...arrival, ...from(viewerInfo), type: entry.type, count, pieces };
    }
    case 'SUBSCRIBE': {
      const { subDays, isRegularSubscribe } = toRecord(entry.value.data.additional);
      return {
        ...arrival,
        ...from(entry.value.data.viewerInfo),
        type: entry.type,
        subDays: typeof subDays === 'number' ? subDays : undefined,
        isRegularSubscribe: isRegularSubscribe === true,
      };
    }
    case 'CHANNEL_IN':
    case 'IS_BE_MANAGER':
    case 'IS_NOT_BE_MANAGER':
      return { ...arrival, ...from(entry.value.data.viewerInfo), type: entry.type };
    default:
      return { ...arrival, type: entry.type };
  }
}
