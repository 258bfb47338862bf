import { act, render, renderHook } from '@testing-library/react';
import type { SharedValue } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { followScroll } from './followScroll';
import { useTopDown } from './useTopDown';
import { useVideoPreview } from './useVideoPreview';

const shared = <Value,>(value: Value) => ({ value }) as SharedValue<Value>;

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Indices of the wholly visible items. */
const viewable = (...indices: number[]) => ({ viewableItems: indices.map((index) => ({ index })) });

beforeEach(() => {
  jest.useFakeTimers();
  useDeviceStyleStore.setState({ screenMode: 'm2' });
});

describe('a header that follows its list, which ends at 1000', () => {
  it.each<[string, start: [position: number, isHidden: boolean], moves: [position: number, isHidden: boolean][]]>([
    ['hides once slow steps add up', [0, false], [[10, false], [20, true], [30, true], [60, true]]],
    ['shows on the way up', [500, true], [[490, true], [485, false]]],
    ['stays hidden in the bounce at the end', [1030, true], [[1000, true], [980, false]]],
    ['shows when the list is pulled down at its top', [20, true], [[-5, false]]],
    ['shows again at the top of a list that is no longer than the window', [-20, true], [[0, false]]],
  ])('%s', (_, [position, hidden], moves) => {
    const isShort = position === -20;
    const state = { lastPosition: shared(position), isHidden: shared(hidden) };
    for (const [y, expected] of moves) {
      const scroll = {
        contentOffset: { x: 0, y },
        layoutMeasurement: { width: 400, height: 700 },
        contentSize: { width: 400, height: isShort ? 300 : 1700 },
      };
      followScroll(state, scroll, 15);
      expect([y, state.isHidden.value]).toEqual([y, expected]);
    }
  });
});

it('fades the way to the top in from the fifth item on, and out only when it is wholly there', async () => {
  let onViewableItemsChanged: ReturnType<typeof useTopDown>['onViewableItemsChanged'] = () => undefined;
  function Button() {
    const topDown = useTopDown({ itemVisible: 5 });
    onViewableItemsChanged = topDown.onViewableItemsChanged;
    return <Animated.View testID="button" style={topDown.animatedTopDownStyle} />;
  }
  const { style } = render(<Button />).getByTestId('button');

  onViewableItemsChanged(viewable(0, 1, 2, 3));
  await pass(200);
  expect(style).toMatchObject({ opacity: '0', zIndex: '0', pointerEvents: 'none' });

  onViewableItemsChanged(viewable(2, 3, 4));
  await pass(50);
  onViewableItemsChanged(viewable(2, 3));
  await pass(200);
  expect(style).toMatchObject({ opacity: '1', zIndex: '1', pointerEvents: 'auto' });

  onViewableItemsChanged(viewable());
  await pass(200);
  expect(style.opacity).toBe('1');
  onViewableItemsChanged(viewable(2, 3));
  await pass(200);
  expect(style.opacity).toBe('0');
});

describe('the card that plays its preview', () => {
  const open = (isEnable = true) =>
    renderHook((props) => useVideoPreview({ keyUniquePreview: 'LIST', ...props }), { initialProps: { isEnable } });

  it('is the first wholly visible one, and none for half a second after coming back', async () => {
    const { result, rerender } = open();
    const { onViewableChanged } = result.current;
    const chosen = () => result.current.itemPlay.value;
    for (const [items, card] of [[[0, 1], '0LIST'], [[4, 5], '4LIST'], [[], '-1LIST']] as const) {
      onViewableChanged(viewable(...items));
      await pass(20);
      expect(chosen()).toBe(card);
    }

    rerender({ isEnable: false });
    await pass(20);
    expect(chosen()).toBe('DISABLE');
    // The list still rolls behind the screen that was opened.
    onViewableChanged(viewable(6));
    await pass(1000);
    expect(chosen()).toBe('DISABLE');

    rerender({ isEnable: true });
    await pass(400);
    rerender({ isEnable: false });
    await pass(1000);
    expect(chosen()).toBe('DISABLE');
    rerender({ isEnable: true });
    await pass(520);
    expect(chosen()).toBe('6LIST');
  });

  it('is none in a wide window', async () => {
    useDeviceStyleStore.setState({ screenMode: 'm1' });
    const { result } = open();
    result.current.onViewableChanged(viewable(2));
    await pass(1000);
    expect(result.current.itemPlay.value).toBe('DISABLE');
    act(() => useDeviceStyleStore.setState({ screenMode: 'm2' }));
    await pass(20);
    expect(result.current.itemPlay.value).toBe('2LIST');
  });

  it('waits while the list is dragged, and until it has rolled out', async () => {
    const { result } = open();
    const { onScrollList, onDragScrollList, onEndDragScrollList } = result.current;
    const isMoving = () => result.current.isOnScroll.value;
    onDragScrollList();
    await pass(100);
    expect(isMoving()).toBe(true);
    onEndDragScrollList();
    onScrollList();
    await pass(8);
    onScrollList();
    await pass(8);
    expect(isMoving()).toBe(true);
    await pass(30);
    expect(isMoving()).toBe(false);
  });
});
