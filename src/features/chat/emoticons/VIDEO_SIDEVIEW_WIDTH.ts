import { windowSize } from '@/platform/window';

const { width, height } = windowSize.get();

/** How wide the chat beside a video is on a phone on its side, however the phone was held at the start. */
export const VIDEO_SIDEVIEW_WIDTH = Math.max(width, height) * 0.38;
