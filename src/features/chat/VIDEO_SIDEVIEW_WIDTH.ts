import { windowSize } from '@/platform/window';

const { width, height } = windowSize.get();

/** Of what stands beside a video that fills the rest of a phone on its side. The same however the phone was held first. */
export const VIDEO_SIDEVIEW_WIDTH = Math.max(width, height) * 0.38;
