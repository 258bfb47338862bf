import { windowSize } from '@/platform/window';

const { width, height } = windowSize.get();

/** Of what stands beside the video on a phone on its side. The same however the phone was held at the start. */
export const VIDEO_SIDEVIEW_WIDTH = Math.max(width, height) * 0.38;
