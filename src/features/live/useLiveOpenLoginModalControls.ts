import { liveView } from './floatingViews';
import { createLoginGate } from './view/createLoginGate';

const controls = createLoginGate(liveView);

/** What the live view does before another screen takes over. */
export const useLiveOpenLoginModalControls = () => controls;
