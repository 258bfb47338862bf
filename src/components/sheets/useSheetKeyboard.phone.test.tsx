import BottomSheet, { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { Dimensions, Keyboard } from 'react-native';
import { act, create } from 'react-test-renderer';
import { useKeyboardStore } from '@/stores/useKeyboardStore';
import { useSheetKeyboard } from './useSheetKeyboard';

it('makes room for the keyboard as it is after a turn, and not as it would be on the screen before', async () => {
  jest.useFakeTimers();
  const addListener = jest.spyOn(Keyboard, 'addListener');
  let keyboardState!: NonNullable<ReturnType<typeof useBottomSheetInternal>>['animatedKeyboardState'];
  function Content() {
    keyboardState = useBottomSheetInternal().animatedKeyboardState;
    useSheetKeyboard();
    return null;
  }
  const setSize = (width: number, height: number) => {
    const size = { width, height, scale: 1, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  };
  setSize(400, 800);
  await act(async () => void create(<BottomSheet snapPoints={['50%']}><Content /></BottomSheet>));

  setSize(800, 400);
  keyboardState.set((state) => ({ ...state, target: 1 }));
  const endCoordinates = { screenX: 0, screenY: 200, width: 800, height: 200 };
  await act(async () => {
    useKeyboardStore.setState({ isKeyboardVisible: true, keyboardHeight: 200 });
    for (const [name, listener] of addListener.mock.calls) {
      if (name.endsWith('Show')) listener({ duration: 0, easing: 'keyboard', endCoordinates } as never);
    }
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(keyboardState.get().height).toBe(200);
});
