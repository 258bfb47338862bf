import { create } from 'zustand';
import type { CategoryTag } from '@/api/records/category';
import type { VideoFileType } from '@/api/records/video';
import type { PlayerAlertType } from './playerAlertType';

const initialInfo = {
  /** What the server tells of the video. */
  vodNo: 0,
  channelId: '',
  titleName: '',
  nickName: '',
  categoryIdx: 0,
  categoryName: '',
  categoryPathName: '',
  categoryTagList: [] as CategoryTag[],
  hashtags: '',
  languageCode: '',
  languageTag: '',
  regionCode: '',
  streamCountry: '',
  createDate: '',
  updateDate: '',
  broadId: '',
  broadStartDate: '',
  broadEndDate: '',
  autoDeleteDate: '',
  isPermanence: false,
  isAdult: false,
  isHidden: false,
  flag: '',
  isLike: false,
  likeCnt: 0,
  readCnt: 0,
  commentCnt: 0,
  isModify: false,
  isComment: false,
  isShare: false,
  isEnableGift: false,
  isSearch: false,
  searchFlag: false,
  platform: 0,
  isMobile: false,
  userNumber: '',
  fileType: undefined as VideoFileType | undefined,
  fileStart: '',
  filePath: '',
  fileSize: 0,
  fileOrder: 0,
  fileBps: '',
  fileResolution: '',
  thumb: '',
  thumbnailType: 0,
  hasSnapshot: false,
  snapshot: '',
  duration: 0,
  startTime: 0,
  endTime: 0,
  vodClip: { clipStartTime: 0, clipEndTime: 0 },
  vodReplay: { broadStartDate: '', broadEndDate: '', isPermanence: false, autoDeleteDate: '', broadId: '' },

  /** Its channel, and the viewer's relation to it. */
  channelProfileImg: '',
  totalFollowerCount: 0,
  isFollow: false,
  isNotifyBan: false,
  isStreamer: false,
  isBlock: false,

  /** The channel was stopped. */
  isStop: false,
  isDeleteVideo: false,
  isVodInfoLoading: false,
  playStart: false,
  playerAlertType: undefined as PlayerAlertType | undefined,
  inputStatusType: 'default' as 'default' | 'login',
  chatAndCommentExposureType: 'default',
  playerExposureType: 'default',
};

export type VodInfo = typeof initialInfo;

interface VodInfoState extends VodInfo {
  /** A field given without a value loses the one it had. */
  setVodInfo: (info: Partial<VodInfo>) => void;
  updateVodChannelInfo: (info: Partial<VodInfo>) => void;
  updateVodInfo: <Key extends keyof VodInfo>(key: Key, value: VodInfo[Key]) => void;
  /** Done when it returns. */
  setInitVodInfo: () => Promise<void>;
}

/** The video being watched. */
export const useVodInfoStore = create<VodInfoState>()((set) => ({
  ...initialInfo,
  setVodInfo: (info) => set(info),
  updateVodChannelInfo: (info) => set(info),
  updateVodInfo: (key, value) => set({ [key]: value }),
  setInitVodInfo: async () => set(initialInfo),
}));
