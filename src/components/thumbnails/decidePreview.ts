export type PreviewDecision = 'start' | 'stop' | 'keep';

interface Situation {
  /** The key of the card that the list has chosen, "DISABLE" for none, or empty before the choice. */
  itemPlay: string;
  isOnScroll: boolean;
  /** The card's own key. */
  key: string;
  isPlayerOpen: boolean;
}

/** What a card does about its preview. While its list moves, a running one goes on and a stopped one waits. */
export function decidePreview({ itemPlay, isOnScroll, key, isPlayerOpen }: Situation): PreviewDecision {
  'worklet';
  if (!key || !itemPlay) return 'keep';
  if (isPlayerOpen || itemPlay !== key) return 'stop';
  return isOnScroll ? 'keep' : 'start';
}
