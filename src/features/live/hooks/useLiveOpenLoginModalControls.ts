import { createLoginGate } from '@/features/player/createLoginGate';
import { liveView } from '@/features/player/floatingViews';

const controls = createLoginGate(liveView);

/** What the live view does before another screen takes over. */
export const useLiveOpenLoginModalControls = () => controls;
