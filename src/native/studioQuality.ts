export const RESOLUTION_TYPE_480P = 0;
export const RESOLUTION_TYPE_540P = 1;
export const RESOLUTION_TYPE_720P = 2;
export const RESOLUTION_TYPE_1080P = 3;

/** The size of the stream by its resolution type, lying on its side. Bit rates are as the native studio wants them. */
export const BROADCAST_QUALITY = {
  [RESOLUTION_TYPE_1080P]: { width: 1920, height: 1080, bitrate: 6000, type: RESOLUTION_TYPE_1080P },
  [RESOLUTION_TYPE_720P]: { width: 1280, height: 720, bitrate: 3000, type: RESOLUTION_TYPE_720P },
  [RESOLUTION_TYPE_540P]: { width: 960, height: 540, bitrate: 2000, type: RESOLUTION_TYPE_540P },
  [RESOLUTION_TYPE_480P]: { width: 854, height: 480, bitrate: 100, type: RESOLUTION_TYPE_480P },
} as const;

/** For encoders of others. At the rate that the native studio gets for its lowest quality they would send only blocks. */
export const toBitsPerSecond = (bitrate: number) => Math.max(bitrate, 1000) * 1000;

export type ResolutionType = keyof typeof BROADCAST_QUALITY;
