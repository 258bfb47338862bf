import { setImmediate as nextTurn } from 'node:timers/promises';
import { Dimensions } from 'react-native';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import { LoopingRow } from './LoopingRow';

// The gestures' library sets up its views a moment after they are drawn.
afterEach(() => nextTurn());

it.each([
  [1008, 2.625],
  // Here rounding would take the last pixel away.
  [1008, 2.875],
])('stops where a page begins on a phone of %i pixels, %f to a layout unit', async (pixels, scale) => {
  const size = { width: pixels / scale, height: 800, scale, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
  let row!: ReactTestRenderer;
  await act(async () => {
    row = create(<LoopingRow data={[1, 2, 3]} pageWidth={size.width * 0.85} renderPage={() => null} />);
  });
  const { snapToInterval, contentOffset } = row.root.find(({ type }) => type === ('RCTScrollView' as unknown)).props;
  // Android takes whole pixels, from numbers of 32 bits.
  const page = Math.trunc(Math.fround(Math.fround(snapToInterval) * scale));
  expect((contentOffset.x * scale) / page).toBeCloseTo(201, 3);
});
