import type { ViewProps } from 'react-native';
import type { Steps } from './getStepProps.types';

/** Lets a thumb on a track be moved without dragging it: here by a screen reader, in a browser by keys. */
export const getStepProps = ({ now, min, max, text, onStep }: Steps): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityValue: { now: Math.round(now), min: Math.round(min), max: Math.round(max), text },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
