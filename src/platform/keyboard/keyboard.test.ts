import { Keyboard } from 'react-native';
import { windowSize } from '../window';
import type { KeyboardService } from './types';

/** The phone's side, where tests otherwise get the browser's. */
const { keyboard } = jest.requireActual<{ keyboard: KeyboardService }>('./index.ts');

it('tells how much an Android keyboard covers, with the bar below, also when the phone is turned', () => {
  const heights: number[] = [];
  const addListener = jest.spyOn(Keyboard, 'addListener').mockReturnValue({ remove: jest.fn() } as never);
  const addTurnListener = jest.spyOn(windowSize, 'addListener').mockReturnValue(jest.fn());
  const setScreen = (height: number) => jest.spyOn(windowSize, 'getScreen').mockReturnValue({ width: 0, height });
  setScreen(800);
  keyboard.addShowListener((height) => heights.push(height));
  const show = (screenY: number, height: number) => {
    const endCoordinates = { screenX: 0, screenY, width: 0, height };
    Keyboard.metrics = () => endCoordinates;
    addListener.mock.lastCall![1]({ endCoordinates } as never);
  };

  show(480, 272);
  expect(heights).toEqual([320]);

  show(180, 220);
  setScreen(400);
  addTurnListener.mock.lastCall![0]({ width: 800, height: 400 });
  expect(heights.at(-1)).toBe(220);
});
