/**
 * The words in which the application's native modules report. A message has one event type, with a record of details.
 * "n_" events come from `KivoNativeModule` and `PIPModule`, "b_" events from `BroadcastModule`.
 */

export const NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED = 'n_pipChanged';
export const NATIVE_EVENT_TYPE_PIP_STATUS_ENDED = 'n_pipEnded';
export const NATIVE_EVENT_TYPE_SCREEN_SIZE_CHANGED = 'n_sizeChanged';
export const NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED = 'n_playback';
export const NATIVE_EVENT_TYPE_SCREEN_STATE_CHANGED = 'n_screenStateChanged';
export const NATIVE_EVENT_TYPE_PHONE_CALL_STATE_CHANGED = 'n_callDetected';
export const NATIVE_EVENT_TYPE_FOLDABLE_PHONE_STATE = 'n_foldableStateChanged';
export const NATIVE_EVENT_TYPE_PLAYER_BITRATE_CHANGED = 'n_bitrateChanged';

export const BROAD_EVENT_TYPE_PIP_STATUS_CHANGED = 'b_pipChanged';
export const BROAD_EVENT_TYPE_PIP_STATUS_ENDED = 'b_pipEnded';
/** The native side says these two crosswise. */
export const BROAD_EVENT_TYPE_ERROR_REQUEST = 'b_noRequest';
export const BROAD_EVENT_TYPE_NO_REQUEST = 'b_errorRequest';
export const BROAD_EVENT_TYPE_UNKNOWN_REQUEST = 'b_unknownRequest';
export const BROAD_EVENT_TYPE_SCREEN_SIZE_CHANGED = 'b_sizeChanged';
export const BROAD_EVENT_TYPE_STUDIO_INIT_COMPLETE = 'b_initComplete';
export const BROAD_EVENT_TYPE_REQUEST_CAMERA_LIST = 'b_cameraList';
export const BROAD_EVENT_TYPE_SCREEN_STATE_CHANGED = 'b_screenStateChanged';
export const BROAD_EVENT_TYPE_PHONE_CALL_STATE_CHANGED = 'b_callDetected';
export const BROAD_EVENT_TYPE_FOLDABLE_PHONE_STATE = 'b_foldableStateChanged';
export const BROAD_EVENT_TYPE_FAILED_START_BROADCAST = 'b_startBroadcastFailed';
export const BROAD_EVENT_TYPE_STUDIO_EVENT = 'b_studioEvent';

/** Phone calls. */
export const EVENT_CALL_TYPE_IDLE = 0;
export const EVENT_CALL_TYPE_RINGING = 1;
export const EVENT_CALL_TYPE_OFFHOOK = 2;

/** Whether the phone folds. */
export const EVENT_TYPE_DEVICE_IS_NOT_DEFINED = -1;
export const EVENT_TYPE_DEVICE_IS_NOT_FOLD = 0;
export const EVENT_TYPE_DEVICE_IS_FOLD = 1;

/** How far a folding phone is open. */
export const FOLDABLE_DEVICE_STATE_HALF_OPENED = 1;
export const FOLDABLE_DEVICE_STATE_FULL_OPENED = 2;

/** Studio events on Android. */
export const STUDIO_EVENT_ANDROID_SDK_INIT_COMPLETED = 0;
export const STUDIO_EVENT_ANDROID_PREVIEW_INIT_COMPLETED = 1;
export const STUDIO_EVENT_ANDROID_STATE_CHANGED = 2;
export const STUDIO_EVENT_ANDROID_STATE_DUPLICATED = 3;
export const STUDIO_EVENT_ANDROID_CHANGE_NETWORK = 4;
export const STUDIO_EVENT_ANDROID_STATE_JOIN_COMPLETED = 5;
export const STUDIO_EVENT_ANDROID_STATE_UPDATE_BROAD_INFO = 6;
export const STUDIO_EVENT_ANDROID_STATE_USER_COUNT = 7;
export const STUDIO_EVENT_ANDROID_STATE_BROAD_CLOSE = 8;
export const STUDIO_EVENT_ANDROID_STUDIO_DATA = 15;

/** Results in the data of `STUDIO_EVENT_ANDROID_STUDIO_DATA`. */
export const STUDIO_EVENT_DATA_CONNECTED = 200;
export const STUDIO_EVENT_DATA_CONNECTING = 201;
export const STUDIO_EVENT_DATA_RECONNECTING = 202;
export const STUDIO_EVENT_DATA_STARTED = 300;
export const STUDIO_EVENT_DATA_STOPPED = 301;
export const STUDIO_EVENT_DATA_CONNECTFAILED = 400;
export const STUDIO_EVENT_DATA_DISCONNECTED = 401;
export const STUDIO_EVENT_DATA_ERROR = 500;

/** Studio events on iOS. */
export const STUDO_EVENT_IOS_CONNECT_SERVER = 0;
export const STUDO_EVENT_IOS_START_BROAD = 1;
export const STUDO_EVENT_IOS_CHATTING_SERVER_INFO = 2;
export const STUDO_EVENT_IOS_TOTAL_USER_COUNT = 3;
export const STUDO_EVENT_IOS_TOTAL_USER_COUNT_EX = 4;
export const STUDO_EVENT_IOS_UPDATE_INFO = 5;
export const STUDO_EVENT_IOS_BYPASS_INFO = 6;
export const STUDO_EVENT_IOS_BROAD_STATUS = 7;
export const STUDO_EVENT_IOS_DUPLICATED_BROAD = 8;
export const STUDO_EVENT_IOS_NETWORK_STATE = 9;
export const STUDO_EVENT_IOS_CLOSE_BROAD = 10;
export const STUDO_EVENT_IOS_BROAD_END = 11;
export const STUDO_EVENT_IOS_ERROR = 12;
export const STUDO_EVENT_IOS_STREAMER_INFO_ERROR = 13;
export const STUDO_EVENT_IOS_VIDEO_ENCODER_INACTIVE_STATE = 14;
export const STUDO_EVENT_IOS_VIDEO_GRAVITY_STATE = 15;
export const STUDO_EVENT_IOS_RESPONSE_DATA = 16;
export const STUDO_EVENT_IOS_AR_MEASURE_PREPARED = 17;
export const STUDO_EVENT_IOS_AR_MEASURE_CLOSE = 18;
export const STUDO_EVENT_IOS_AR_MEASURE_SAVING_INFO = 19;
export const STUDO_EVENT_IOS_AR_MEASURE_STATUS_INFO = 20;

interface Details {
  [NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED]: { enterPip: boolean };
  /** `isStop`: somebody closed the window. */
  [NATIVE_EVENT_TYPE_PIP_STATUS_ENDED]: { isStop: boolean };
  /** In physical pixels. */
  [NATIVE_EVENT_TYPE_SCREEN_SIZE_CHANGED]: { width: number | string; height: number | string };
  /** Whether the window's button asks to play. */
  [NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED]: { state: boolean };
  [NATIVE_EVENT_TYPE_SCREEN_STATE_CHANGED]: { isLocked: boolean };
  [NATIVE_EVENT_TYPE_PHONE_CALL_STATE_CHANGED]: { state: number };
  [NATIVE_EVENT_TYPE_FOLDABLE_PHONE_STATE]: { status: number };
  [BROAD_EVENT_TYPE_PIP_STATUS_CHANGED]: { enterPip: boolean };
  /** In physical pixels on Android. */
  [BROAD_EVENT_TYPE_SCREEN_SIZE_CHANGED]: { width: number | string; height: number | string };
  [BROAD_EVENT_TYPE_SCREEN_STATE_CHANGED]: { isLocked: boolean };
  [BROAD_EVENT_TYPE_PHONE_CALL_STATE_CHANGED]: { state: number };
  [BROAD_EVENT_TYPE_STUDIO_EVENT]: { event: number; data: Record<string, unknown> };
}

/** A received message. Details may be missing: a missing flag counts as false, a missing code matches no name. */
export type NativeEvent = {
  [Type in keyof Details]: { type: Type; payload: Partial<Details[Type]> };
}[keyof Details];
