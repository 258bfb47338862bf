/**
 * The commands of the native studio, each with its number and fields. Send one with `sendStudioAction`; nothing comes
 * back.
 */

import type { ResolutionType } from '@/native/studioQuality';

export const getStartBroadcastAction = () => ({ request_type: 1 }) as const;
export const getAdaptiveModeAction = (enable: boolean) => ({ request_type: 2, enable }) as const;
export const getAutoFocusAction = (enable: boolean, x: number, y: number) =>
  ({ request_type: 3, enable, x, y }) as const;
export const getBitrateAction = (bitrate: number) => ({ request_type: 4, bitrate }) as const;
export const getCameraToggleAction = (is_backside: boolean) => ({ request_type: 5, is_backside }) as const;
export const getCutAction = (bno: number, pot: number, wait_time: number) =>
  ({ request_type: 6, bno, pot, wait_time }) as const;
/** `type` is a filter's number, `layer` the one it is drawn on. */
export const getFilterAction = (type: number, layer: number) => ({ request_type: 7, type, layer }) as const;
export const getFlashAction = (enable: boolean) => ({ request_type: 8, enable }) as const;
export const getMulticamAction = (enable: boolean) => ({ request_type: 9, enable }) as const;
/** True silences the microphone. */
export const getMuteAction = (enable: boolean) => ({ request_type: 10, enable }) as const;
/** `type` is a resolution type. */
export const getPreviewAction = (type: ResolutionType) => ({ request_type: 11, type }) as const;
export const getRefreshUtcAction = () => ({ request_type: 12 }) as const;
export const getStandbyAction = (rtmp_url: string) => ({ request_type: 13, rtmp_url }) as const;
export const getUpdateAction = (
  bno: number,
  category_no: number,
  max_user: number,
  wait_time: number,
  enable_auto_save: boolean,
  enable_promotion: boolean,
  enable_visit_reject: boolean,
  title: string,
  pwd: string,
  hash_tag: string,
) =>
  ({
    request_type: 14,
    bno,
    category_no,
    max_user,
    wait_time,
    enable_auto_save,
    enable_promotion,
    enable_visit_reject,
    title,
    pwd,
    hash_tag,
  }) as const;
export const getVideoFrameRateAction = (frame_rate: number) => ({ request_type: 15, frame_rate }) as const;
export const getCameraStateChangeAction = (is_camera_visible: boolean) =>
  ({ request_type: 16, is_camera_visible }) as const;
export const getCameraMirrorAction = (enable: boolean) => ({ request_type: 17, enable }) as const;

export type StudioAction =
  | ReturnType<typeof getStartBroadcastAction>
  | ReturnType<typeof getAdaptiveModeAction>
  | ReturnType<typeof getAutoFocusAction>
  | ReturnType<typeof getBitrateAction>
  | ReturnType<typeof getCameraToggleAction>
  | ReturnType<typeof getCutAction>
  | ReturnType<typeof getFilterAction>
  | ReturnType<typeof getFlashAction>
  | ReturnType<typeof getMulticamAction>
  | ReturnType<typeof getMuteAction>
  | ReturnType<typeof getPreviewAction>
  | ReturnType<typeof getRefreshUtcAction>
  | ReturnType<typeof getStandbyAction>
  | ReturnType<typeof getUpdateAction>
  | ReturnType<typeof getVideoFrameRateAction>
  | ReturnType<typeof getCameraStateChangeAction>
  | ReturnType<typeof getCameraMirrorAction>;

/** The older start-up record; the studio starts with `StudioInitConfig`. */
export const getInitStudioAction = (
  camera_id: number,
  adult_state: number,
  audio_buffer_size: number,
  bitrate: number,
  ending_msg: string,
  log: boolean,
  title: string,
  category_no: number,
  cookie: string,
  device_code: string,
  enable_front_mirror: boolean,
  enable_auto_save: boolean,
  ip: string,
  port: number,
  id: string,
  user_no: number,
  frame_rate: number,
  width: number,
  height: number,
  rtmp_url: string,
) => ({
  camera_id,
  adult_state,
  audio_buffer_size,
  bitrate,
  ending_msg,
  log,
  title,
  category_no,
  cookie,
  device_code,
  enable_front_mirror,
  enable_auto_save,
  ip,
  port,
  id,
  user_no,
  frame_rate,
  width,
  height,
  rtmp_url,
});
