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
/** The native side has these two names the wrong way round. */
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
  /** Somebody closed the window. */
  [BROAD_EVENT_TYPE_PIP_STATUS_ENDED]: Record<string, never>;
  /** In physical pixels on Android. */
  [BROAD_EVENT_TYPE_SCREEN_SIZE_CHANGED]: { width: number | string; height: number | string };
  [BROAD_EVENT_TYPE_SCREEN_STATE_CHANGED]: { isLocked: boolean };
  [BROAD_EVENT_TYPE_PHONE_CALL_STATE_CHANGED]: { state: number };
  [BROAD_EVENT_TYPE_FAILED_START_BROADCAST]: Record<string, never>;
  [BROAD_EVENT_TYPE_STUDIO_EVENT]: { event: number; data: Record<string, unknown> };
}

/** JSON text of a record with one key, the event's type, and its details: `{"n_screenStateChanged":{"isLocked":true}}`. */
export type NativeEventMessage = string;

/** A received message. Details may be missing: a missing flag counts as false, a missing code matches no name. */
export type NativeEvent = {
  [Type in keyof Details]: { type: Type; payload: Partial<Details[Type]> };
}[keyof Details];
