import { create } from 'zustand';
import type { CategoryTag } from '@/api/records/category';
import type { VideoFileType } from '@/api/records/video';
import type { PlayerExposureType, TalkExposureType } from './exposureTypes';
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
  /** The video's language, then the tags of its category. */
  categoryTagList: [] as CategoryTag[],
  languageCode: '',
  languageTag: '',
  regionCode: '',
  createDate: '',
  updateDate: '',
  broadId: '',
  broadStartDate: '',
  broadEndDate: '',
  isAdult: false,
  isHidden: false,
  flag: '',
  isLike: false,
  /** Counts are absent until they have come. */
  likeCnt: undefined as number | undefined,
  readCnt: undefined as number | undefined,
  commentCnt: undefined as number | undefined,
  fileType: undefined as VideoFileType | undefined,
  thumb: '',
  hasSnapshot: false,
  playlistKey: '',
  duration: 0,
  startTime: 0,
  endTime: 0,

  /** The video's channel, and what the viewer is to it. */
  channelProfileImg: '',
  totalFollowerCount: undefined as number | undefined,
  isFollow: false,
  isNotifyBan: false,
  isStreamer: false,
  isSubscriber: false,
  isBlock: false,

  /** The channel was stopped. */
  isStop: false,
  isDeleteVideo: false,
  isVodInfoLoading: false,
  playStart: false,
  playerAlertType: undefined as PlayerAlertType | undefined,
  inputStatusType: 'default' as 'default' | 'login',
  chatAndCommentExposureType: 'default' as TalkExposureType,
  playerExposureType: 'default' as PlayerExposureType,
};

export type VodInfo = typeof initialInfo;

interface VodInfoState extends VodInfo {
  /** A field given as undefined overwrites the value it had. */
  setVodInfo: (info: Partial<VodInfo>) => void;
  updateVodChannelInfo: (info: Partial<VodInfo>) => void;
  updateVodInfo: <Key extends keyof VodInfo>(key: Key, value: VodInfo[Key]) => void;
  setInitVodInfo: () => void;
}

/** The video being watched. */
export const useVodInfoStore = create<VodInfoState>()((set) => ({
  ...initialInfo,
  setVodInfo: (info) => set(info),
  updateVodChannelInfo: (info) => set(info),
  updateVodInfo: (key, value) => set({ [key]: value }),
  setInitVodInfo: () => set(initialInfo),
}));
