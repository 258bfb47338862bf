import BottomSheet, { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { Dimensions, Keyboard } from 'react-native';
import { act, create } from 'react-test-renderer';
import { useKeyboardStore } from '@/stores/useKeyboardStore';
import { useSheetKeyboard } from './useSheetKeyboard';

it.each([
  ['is after a turn, and not as it would be on the screen before', { width: 800, height: 400 }, 200, 200],
  ['covers the upper half of a divided screen: not at all', { width: 400, height: 800 }, 395, 0],
])('makes room for the keyboard as it %s', async (_, screen, screenY, height) => {
  jest.useFakeTimers();
  const addListener = jest.spyOn(Keyboard, 'addListener');
  let keyboardState!: NonNullable<ReturnType<typeof useBottomSheetInternal>>['animatedKeyboardState'];
  function Content() {
    keyboardState = useBottomSheetInternal().animatedKeyboardState;
    useSheetKeyboard();
    return null;
  }
  const setSize = (size: { width: number; height: number }) => {
    const metrics = { ...size, scale: 1, fontScale: 1 };
    Dimensions.set({ window: metrics, screen: metrics });
  };
  setSize({ width: 400, height: 800 });
  await act(async () => void create(<BottomSheet snapPoints={['50%']}><Content /></BottomSheet>));

  setSize(screen);
  keyboardState.set((state) => ({ ...state, target: 1 }));
  const endCoordinates = { screenX: 0, screenY, width: screen.width, height };
  await act(async () => {
    useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight: height });
    for (const [name, listener] of addListener.mock.calls) {
      if (name.endsWith('Show')) listener({ duration: 0, easing: 'keyboard', endCoordinates } as never);
    }
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(keyboardState.get().height).toBe(height);
});
