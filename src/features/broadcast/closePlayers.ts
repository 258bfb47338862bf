import { liveView, vodView } from '@/features/player/floatingViews';

/** No other stream or video may be heard in the studio. */
export function closePlayers() {
  liveView.slideAway();
  vodView.slideAway();
}
