import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { CategoryTag } from '@/api/records/category';
import type { PlayerAlertType } from './playerAlertType';

/** Who may write into the chat, and what a tap on its input does. */
export type InputStatusType = 'default' | 'login' | 'block' | 'rule' | 'freezing';

/** The relay's channel options are what the chat follows; these keep their first values. */
const chatRules = {
  chatNotice: '',
  pickChatLogIdentity: '',
  chatRule: '',
  iceChatLevel: 0,
  isChatIce: false,
  isChatNotice: false,
  isChatRule: false,
  isPermitUrlChat: false,
};

const initialInfo = {
  /** Of the stream being watched; empty while there is none. */
  channelId: '',
  title: '',
  thumbnailUrl: '',
  /** The stream's number, for likes and reports. */
  idx: 0,
  broadId: '',
  categoryIdx: 0,
  categoryName: '',
  /** The stream's language, then the tags of its category. */
  categoryTagList: [] as CategoryTag[],
  languageCode: '',
  languageTag: '',
  regionCode: '',
  isAdult: false,
  isLike: false,
  likeCnt: 0,
  streamStartDate: '',

  nickname: '',
  channelProfileImg: '',
  totalFollowerCount: 0,
  streamerChannelInfo: { channelId: '', nickname: '', channelProfileImg: '', totalFollowerCount: 0, channelRole: 1 },

  /** The viewer's relation to the channel. */
  isFollow: false,
  isNotifyBan: false,
  isStreamer: false,
  isManager: false,
  isAdmin: false,
  isAgreeChatRule: false,
  isBanChat: false,
  /** The viewer may not watch this channel. */
  isBlock: false,
  /** The viewer was signed out or suspended by force. */
  isOffForce: false,

  isLiveInfoLoading: true,
  /** Nothing keeps the player from playing. */
  playStart: false,
  playerAlertType: undefined as PlayerAlertType | undefined,
  inputStatusType: 'default' as InputStatusType,
  isChatTranslation: false,

  ...chatRules,
  channelChatRule: { ...chatRules, isPermitManagerChatIceMode: false },
  isLive: false,
  viewer: 0,
  readCnt: 0,
  followerCnt: 0,
  blockChannelIds: [] as string[],
  pickChatLogType: '',
  channelBanWord: [] as string[],
  channelManager: [] as string[],
  channelChatBan: [] as string[],
};

export type LiveInfo = typeof initialInfo;

interface LiveInfoState extends LiveInfo {
  /** A field given without a value loses the one it had. */
  setLiveInfo: (info: Partial<LiveInfo>) => void;
  setLiveChannelInfo: (info: Partial<LiveInfo>) => void;
  setLiveChannelStream: (info: Partial<LiveInfo>) => void;
  setChannelChatRule: (channelChatRule: LiveInfo['channelChatRule']) => void;
  updateLiveInfo: <Key extends keyof LiveInfo>(key: Key, value: LiveInfo[Key]) => void;
  /** Done when it returns. */
  setInitLiveInfo: () => Promise<void>;
}

/** The stream being watched, its channel, and what the viewer is to it. */
export const useLiveInfoStore = create<LiveInfoState>()((set) => ({
  ...initialInfo,
  setLiveInfo: (info) => set(info),
  setLiveChannelInfo: (info) => set(info),
  setLiveChannelStream: (info) => set(info),
  setChannelChatRule: (channelChatRule) => set({ channelChatRule }),
  updateLiveInfo: (key, value) => set({ [key]: value }),
  setInitLiveInfo: async () => set(initialInfo),
}));

export const useLiveInfoState = () =>
  useLiveInfoStore(
    useShallow(
      ({
        isAgreeChatRule,
        isAdmin,
        chatRule,
        pickChatLogType,
        channelBanWord,
        channelManager,
        channelChatBan,
        setLiveInfo,
        setLiveChannelInfo,
        setLiveChannelStream,
        setChannelChatRule,
        setInitLiveInfo,
        ...state
      }) => state,
    ),
  );

export const useLiveInfoAction = () =>
  useLiveInfoStore(
    useShallow(
      ({
        setChannelChatRule,
        setLiveInfo,
        setLiveChannelInfo,
        setLiveChannelStream,
        setInitLiveInfo,
        updateLiveInfo,
      }) => ({
        setChannelChatRule,
        setLiveInfo,
        setLiveChannelInfo,
        setLiveChannelStream,
        setInitLiveInfo,
        updateLiveInfo,
      }),
    ),
  );
