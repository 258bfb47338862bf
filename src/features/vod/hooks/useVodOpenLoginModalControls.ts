import { createLoginGate } from '@/features/player/createLoginGate';
import { vodView } from '@/features/player/floatingViews';

const controls = createLoginGate(vodView);

/** What the video view does before another screen takes over. */
export const useVodOpenLoginModalControls = () => controls;
