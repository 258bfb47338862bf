/** The sizes in which videos are kept, largest first. `bandwidth` is the peak that the master playlist promises. */
export const renditions = [
  { height: 1080, width: 1920, bandwidth: 5_200_000, level: '4.0', videoCodec: 'avc1.4d4028' },
  { height: 720, width: 1280, bandwidth: 2_800_000, level: '3.1', videoCodec: 'avc1.4d401f' },
  { height: 480, width: 854, bandwidth: 1_400_000, level: '3.0', videoCodec: 'avc1.4d401e' },
  { height: 360, width: 640, bandwidth: 800_000, level: '3.0', videoCodec: 'avc1.4d401e' },
] as const;

export type Rendition = (typeof renditions)[number];

export const AUDIO_CODEC = 'mp4a.40.2';
export const FRAME_RATE = 30;

/**
 * A loop is 8 seconds long because only then both tracks end together: 240 frames of picture and exactly
 * 375 frames of sound, 1024 samples each at 48 kHz.
 */
export const LOOP_SECONDS = 8;
export const SEGMENT_SECONDS = 2;
export const SEGMENTS_PER_LOOP = LOOP_SECONDS / SEGMENT_SECONDS;

/** Ticks per second of both tracks. */
export const TIMESCALE = 48_000;
