export type VideoFileType = 'replay' | 'clip';

/** One video as its own view shows it. */
export interface VodDetail {
  vodNo: number;
  channelId: string;
  categoryIdx: number;
  categoryName: string;
  categoryPathName: string;
  titleName: string;
  nickName: string;
  createDate: string;
  updateDate: string;
  isAdult: boolean;
  isHidden: boolean;
  /** "ADMIN_HIDDEN" when the service's administrators hid it. */
  flag: string;
  isLike: boolean;
  likeCnt: number;
  readCnt: number;
  commentCnt: number;
  languageCode: string;
  languageTag: string;
  regionCode: string;
  fileType: VideoFileType;
  thumb: string;
  /** In milliseconds. */
  duration: number;
  startTime: number;
  /** The video's length in milliseconds. */
  endTime: number;
  hasSnapshot: boolean;
  /** Opens the playlist of a hidden video. Any other video needs none. */
  playlistKey: string;
  broadId: string;
  broadStartDate: string;
  broadEndDate: string;
}

/** One video in the lists of its own channel. */
export interface ChannelVodItem {
  vodNo: number;
  channelId: string;
  thumb: string;
  /** Milliseconds, like `totalVideoDuration`. */
  duration: number;
  totalVideoDuration: number;
  titleName: string;
  readCnt: number;
  createDate: string;
  fileType: VideoFileType;
  categoryIdx: number;
  categoryName: string;
  categoryPathName: string;
  languageCode: string;
}

export interface ChannelVodPage {
  list: ChannelVodItem[];
  totalCount: number;
  currentPage: number;
  totalPage: number;
}

/** One message of a replay's chat. */
export interface VodChatMessage {
  id: number;
  /** The author's channel, like `channelId`. */
  userId: string;
  channelId: string;
  userNickname: string;
  /** 1 streamer, 2 manager, any other value a viewer. */
  userLevel: number;
  message: string;
  /** Milliseconds after the offset that was asked for. */
  chatTime: number;
}

export interface VodChatWindow {
  chatList: VodChatMessage[];
}

/** What the player reports of its buffering, sent as JSON text. */
export interface CstatusLogData {
  m_type: 'B';
  /** 1 before the first frame, 2 while watching. */
  s_type: 1 | 2;
  c_num: 0;
  join_time?: number;
  start_buffer_time?: number;
  end_buffer_time?: number;
  total?: number;
}
