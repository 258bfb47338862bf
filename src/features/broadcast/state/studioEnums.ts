import {
  RESOLUTION_TYPE_1080P,
  RESOLUTION_TYPE_480P,
  RESOLUTION_TYPE_540P,
  RESOLUTION_TYPE_720P,
} from './studioConstants';

export enum BroadcastScreenQuality {
  HIGHTEST = RESOLUTION_TYPE_1080P,
  HIGHT = RESOLUTION_TYPE_720P,
  GENERAL = RESOLUTION_TYPE_540P,
  LOW = RESOLUTION_TYPE_480P,
}

/** Pictures a second. */
export enum BroadcastScreenFrame {
  FPS_60 = 60,
  FPS_30 = 30,
}
