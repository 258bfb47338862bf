import { act, renderHook } from '@testing-library/react';
import { appState } from '@/platform/appState';
import * as system from '@/platform/system';
import * as platformWindow from '@/platform/window';
import { useLayoutWidth } from './useLayoutWidth';
import { useScreenModeCheck } from './useScreenModeCheck';

const toSize = ([width, height]: [number, number]) => ({ width, height });

interface Case {
  what: string;
  start: [number, number];
  next: [number, number];
  /** Where the window doesn't fill it. */
  screen?: [number, number];
  /** 0 for an iPad. */
  apiLevel?: number;
  isBehind?: boolean;
  width: number;
}

it.each<Case>([
  { what: 'a phone that started on its side', start: [844, 390], next: [390, 844], width: 390 },
  { what: 'a phone that a player turns', start: [390, 844], next: [844, 390], apiLevel: 36, width: 390 },
  { what: 'a tablet that a player turns', start: [820, 1180], next: [1180, 820], width: 820 },
  { what: 'a tablet that takes no locks', start: [820, 1180], next: [1180, 820], apiLevel: 36, width: 1180 },
  { what: 'an iPad', start: [820, 1180], next: [1180, 820], apiLevel: 0, width: 1180 },
  { what: "a quarter of a tablet's screen", start: [820, 1180], next: [590, 410], screen: [1180, 820], width: 590 },
  { what: 'a small window', start: [820, 1180], next: [492, 277], screen: [820, 1180], isBehind: true, width: 820 },
  { what: 'a phone that is folded beneath a dialog', start: [701, 841], next: [411, 797], isBehind: true, width: 411 },
])('cards are laid out for $width points in $what', ({ start, next, screen = next, width, ...phone }) => {
  const { apiLevel = 34, isBehind } = phone;
  const { windowSize } = platformWindow;
  jest.replaceProperty(platformWindow, 'isComputerWindow', false);
  jest.replaceProperty(system, 'apiLevel', apiLevel);
  jest.replaceProperty(system, 'IsAndroid', apiLevel > 0);
  jest.spyOn(appState, 'get').mockReturnValue(isBehind ? 'background' : 'active');
  jest.spyOn(windowSize, 'get').mockReturnValue(toSize(start));
  jest.spyOn(windowSize, 'getScreen').mockReturnValue(toSize(screen));
  const addListener = jest.spyOn(windowSize, 'addListener').mockReturnValue(() => undefined);
  const { result } = renderHook(() => {
    useScreenModeCheck();
    return useLayoutWidth();
  });
  act(() => addListener.mock.calls.forEach(([listener]) => listener(toSize(next))));
  expect(result.current).toBe(width);
});
