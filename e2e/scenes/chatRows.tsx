import { ScrollView } from 'react-native';
import { ChatRow } from '@/features/chat/list/ChatRow';
import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { toChatItem } from '@/features/chat/state/chatItem';
import type { ChatBufferEntry } from '@/features/chat/state/chatItem';

const badges = [1, 3, 6].map((month) => ({ subMonth: month - 1, badgeUrl: `/pictures/badge/${month}.webp` }));
const look = {
  subscribeStyleInfo: { subNickColor: 'chatGreen', BadgeInfo: badges },
  getSubscribeEmoticonUrl: (keyword: string) => (keyword === 'zzz' ? '' : `/pictures/emoticon/${keyword}.webp`),
};

let count = 0;

const viewer = (level: number, more: Partial<ChatViewerInfo> = {}): ChatViewerInfo => ({
  viewerId: `viewer${++count}`,
  chatNickname: 'Mia_AfterDark',
  level,
  ...more,
});

const toRow = (entry: Pick<ChatBufferEntry, 'type'> & { data?: object }) =>
  toChatItem({ ...entry, value: { type: entry.type, result: 0, data: entry.data }, timestamp: 0 } as ChatBufferEntry);

const say = (chatMessage: string, viewerInfo = viewer(8)) =>
  toRow({ type: 'CHAT_MESSAGE', data: { id: 1, logIdentity: `${++count}`, chatMessage, viewerInfo } });

const give = (gems: number, message = '', viewerInfo = viewer(8)) =>
  toRow({ type: 'GEMS', data: { count: gems, additional: JSON.stringify({ message }), viewerInfo } });

const subscribe = (additional: string) => toRow({ type: 'SUBSCRIBE', data: { additional, viewerInfo: viewer(8) } });

const event = (type: ChatBufferEntry['type'], data?: object) => toRow({ type, data });

const sets = {
  talk: [
    event('CHANNEL_IN', { viewerInfo: viewer(8) }),
    say('hi everyone!'),
    say('welcome, make yourselves at home {:heart:}', viewer(2)),
    say('please stay on topic', viewer(4, { subscribeMonth: 5 })),
    say('first month here', viewer(8, { subscribeMonth: 0 })),
    say('half a year already {:smile:}{:clap:} and I would not have missed it', viewer(8, { subscribeMonth: 7 })),
    say('gold of the month', viewer(32, { monthlyTopRank: 1, weeklyTopRank: 2 })),
    say('place 7 of the week', viewer(32, { weeklyTopRank: 7, subscribeMonth: 3 })),
    say('a sponsor without a place', viewer(32)),
    say('place 12 of the month has no badge', viewer(32, { monthlyTopRank: 12, weeklyTopRank: 1 })),
    say('{:zzz:} is unknown, and this one was cut off: {:smi'),
    say('a&nbsp;b'),
    event('NOTICE', { chatMessage: 'A short break, back in five minutes.' }),
    event('WARNING', { chatMessage: 'No links, please.' }),
    event('ICE_MODE_1'),
    event('ICE_MODE_0'),
    event('CHANNEL_LIVE_STATUS_ON'),
    event('CHANNEL_LIVE_STATUS_SUSPENDED'),
    event('RESULT_FORBIDDEN_WORDS'),
    event('IS_BE_MANAGER', { viewerInfo: viewer(4) }),
  ],
  gifts: [
    give(19),
    give(20, 'for the coffee {:heart:}', viewer(8, { subscribeMonth: 4 })),
    give(100, 'keep it up!', viewer(32, { monthlyTopRank: 3 })),
    give(200, '', viewer(4, { subscribeMonth: 4 })),
    give(500, 'best show of the week {:fire:}{:fire:} and I have seen them all, every single one of them'),
    give(1000, 'one more song!', viewer(32, { weeklyTopRank: 2 })),
    subscribe('{"isRegularSubscribe":true,"subDays":90}'),
    subscribe('{"subDays":90}'),
    subscribe('not readable'),
  ],
};

const rows = sets[new URLSearchParams(window.location.search).get('set') === 'gifts' ? 'gifts' : 'talk'];

/** Every kind of row, as the chat draws them. `&set=gifts` shows gifts and subscriptions. */
export default function ChatRows() {
  return (
    <ScrollView>
      {rows.map((item, place) => (
        <ChatRow key={item.key} item={item} isReconnecting={place === 0} isChatTranslation {...look} />
      ))}
    </ScrollView>
  );
}
