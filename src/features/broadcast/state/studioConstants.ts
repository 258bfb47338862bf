import type { ImageSourcePropType } from 'react-native';
import beauty from '@/assets/images/filter/img-filter-original.png';
import gray from '@/assets/images/filter/img-filter-gray.png';
import golden from '@/assets/images/filter/img-filter-golden.png';
import haze from '@/assets/images/filter/img-filter-haze.png';
import hue from '@/assets/images/filter/img-filter-hue.png';
import irina from '@/assets/images/filter/img-filter-irina.png';
import leena from '@/assets/images/filter/img-filter-leena.png';
import lucy from '@/assets/images/filter/img-filter-lucy.png';
import magicblue from '@/assets/images/filter/img-filter-magicblue.png';
import sketch from '@/assets/images/filter/img-filter-sketch.png';
import whitening from '@/assets/images/filter/img-filter-whitening.png';

/** What the screens and the native studio tell each other, beside the commands of `studioActions.ts`. */

export {
  BROADCAST_QUALITY,
  RESOLUTION_TYPE_1080P,
  RESOLUTION_TYPE_480P,
  RESOLUTION_TYPE_540P,
  RESOLUTION_TYPE_720P,
} from '@/native/studioQuality';

/** How the native studio's start has ended. A failed set-up of the studio and one of the camera share a number. */
export const CALLBACK_TYPE_INIT_STUDIO_RESULT = 'result';
export const CALLBACK_REASON_TYPE_VIEW_ID_ERROR = -1001;
export const CALLBACK_REASON_TYPE_JSON_ERROR = -1002;
export const CALLBACK_REASON_TYPE_SETUP_STUDIO_ERROR = -1003;
export const CALLBACK_REASON_TYPE_SETUP_CAMERA_ERROR = -1003;
export const CALLBACK_REASON_TYPE_ADD_VIEW_ERROR = -1004;
export const CALLBACK_REASON_INIT_SUCCESS = 1000;

/** Why a stream ends, as each stop tells the native studio. */
export const BROAD_STOP_TYPE_CLICK_END_BROADCAST = 0;
export const BROAD_STOP_TYPE_ERROR_I_FRAME_CREATE_FAILED = -1;
export const BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED = -2;
export const BROAD_STOP_TYPE_DEVICE_LOCKED = -3;
export const BROAD_STOP_TYPE_REQUEST_SUSPEND_VIEWER = -4;
export const BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT = -5;
export const BROAD_STOP_TYPE_REQUEST_BLACKLIST = -6;
export const BROAD_STOP_TYPE_STREAMING_IS_ENDED = -7;
export const BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED = -8;

export const BROAD_ERROR_CODE_I_FRAME_NOT_CORRECT = -1000;

export interface BackgroundFilter {
  type: string;
  /** The filter's number in the native studio. */
  value: number;
  /** Its thumbnail; the first row, which takes the filter off, has none. */
  img?: ImageSourcePropType;
}

export const ANDROID_BACKGROUND_FILTER: BackgroundFilter[] = [
  { type: 'none', value: 0 },
  { type: 'beauty', value: 1, img: beauty },
  { type: 'whitening', value: 2, img: whitening },
  { type: 'magicblue', value: 3, img: magicblue },
  { type: 'sketch', value: 4, img: sketch },
  { type: 'golden', value: 5, img: golden },
  { type: 'gray', value: 6, img: gray },
  { type: 'lucy', value: 7, img: lucy },
  { type: 'irina', value: 8, img: irina },
  { type: 'leena', value: 9, img: leena },
  { type: 'hue', value: 10, img: hue },
  { type: 'haze', value: 11, img: haze },
];

export const IOS_BACKGROUND_FILTER = ANDROID_BACKGROUND_FILTER;
