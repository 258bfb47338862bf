import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { CategoryTag } from '@/api/records/category';
import type { PlayerAlertType } from './playerAlertType';

/** Who may write into the chat, and what a tap on its input does. */
export type InputStatusType = 'default' | 'login' | 'block' | 'rule' | 'freezing';

const initialInfo = {
  /** The channel being watched; empty until the first one. */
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
  /** Counts are absent until they have come. */
  likeCnt: undefined as number | undefined,
  streamStartDate: '',

  nickname: '',
  channelProfileImg: '',
  totalFollowerCount: undefined as number | undefined,
  streamerChannelInfo: { channelId: '', nickname: '', channelProfileImg: '', totalFollowerCount: 0, channelRole: 1 },

  /** How the channel keeps its chat in order. */
  channelChatRule: {
    chatNotice: '',
    pickChatLogIdentity: '',
    chatRule: '',
    iceChatLevel: 0,
    isChatIce: false,
    isChatNotice: false,
    isChatRule: false,
    isPermitManagerChatIceMode: false,
    isPermitUrlChat: false,
  },

  /** What the viewer is to the channel. */
  isFollow: false,
  isNotifyBan: false,
  isSubscriber: false,
  isStreamer: false,
  isManager: false,
  isAdmin: false,
  isAgreeChatRule: false,
  isBanChat: false,
  /** The viewer may not watch the channel's streams. */
  isBlock: false,
  /** The viewer was signed out or suspended by force. */
  isOffForce: false,
  /** Set together with `isOffForce` when the viewer was suspended. */
  isSuspended: false,

  isLiveInfoLoading: true,
  /** The player may play: the viewer is admitted, and no alert takes the picture's place. */
  playStart: false,
  playerAlertType: undefined as PlayerAlertType | undefined,
  inputStatusType: 'default' as InputStatusType,
  isChatTranslation: false,
};

export type LiveInfo = typeof initialInfo;

interface LiveInfoState extends LiveInfo {
  setChannelChatRule: (channelChatRule: LiveInfo['channelChatRule']) => void;
  /** A field given as undefined overwrites the value it had. */
  setLiveInfo: (info: Partial<LiveInfo>) => void;
  setLiveChannelInfo: (info: Partial<LiveInfo>) => void;
  setLiveChannelStream: (info: Partial<LiveInfo>) => void;
  updateLiveInfo: <Key extends keyof LiveInfo>(key: Key, value: LiveInfo[Key]) => void;
  setInitLiveInfo: () => void;
}

/** The stream being watched, its channel, and what the viewer is to it. */
export const useLiveInfoStore = create<LiveInfoState>()((set) => ({
  ...initialInfo,
  setChannelChatRule: (channelChatRule) => set({ channelChatRule }),
  setLiveInfo: (info) => set(info),
  setLiveChannelInfo: (info) => set(info),
  setLiveChannelStream: (info) => set(info),
  updateLiveInfo: (key, value) => set({ [key]: value }),
  setInitLiveInfo: () => set(initialInfo),
}));

/** The whole record, for a view that shows most of it; others select what they show. */
export const useLiveInfoState = () =>
  useLiveInfoStore(
    useShallow(
      ({
        isAgreeChatRule,
        isAdmin,
        setChannelChatRule,
        setLiveInfo,
        setLiveChannelInfo,
        setLiveChannelStream,
        setInitLiveInfo,
        ...info
      }) => info,
    ),
  );

export const useLiveInfoAction = () =>
  useLiveInfoStore(
    useShallow((state) => ({
      setChannelChatRule: state.setChannelChatRule,
      setLiveInfo: state.setLiveInfo,
      setLiveChannelInfo: state.setLiveChannelInfo,
      setLiveChannelStream: state.setLiveChannelStream,
      setInitLiveInfo: state.setInitLiveInfo,
      updateLiveInfo: state.updateLiveInfo,
    })),
  );
