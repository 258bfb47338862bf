import { liveView } from '@/features/player/floatingViews';
import { usePlayerControls } from '@/features/player/usePlayerControls';

export const useLiveControls = () => usePlayerControls(liveView);
