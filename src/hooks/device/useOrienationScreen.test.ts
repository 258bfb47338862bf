import { renderHook, waitFor } from '@testing-library/react';
import type { Orientation } from '@/platform/orientation/types';
import { orientationService } from '@/platform/orientation';
import * as system from '@/platform/system';
import type { Size } from '@/platform/window/types';
import * as platformWindow from '@/platform/window';
import type { ScreenMode } from '@/stores/useDeviceStyleStore';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useOrienationScreen } from './useOrienationScreen';

let report: (size: Size) => void;
beforeEach(() => {
  jest.replaceProperty(platformWindow, 'isComputerWindow', false);
  jest.spyOn(platformWindow.windowSize, 'addListener').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
});

type Case = [isFoldDevice: boolean, Orientation, width: number, height: number, horizontal: boolean, mode: ScreenMode];

it.each<Case>([
  [false, 'LANDSCAPE-LEFT', 900, 400, true, 'm2'],
  [false, 'PORTRAIT', 700, 900, false, 'm2'],
  [true, 'PORTRAIT', 578, 900, false, 'm2'],
  [true, 'UNKNOWN', 579, 900, false, 'm1'],
  [true, 'LANDSCAPE-RIGHT', 900, 400, true, 'm2'],
  [true, 'LANDSCAPE-LEFT', 900, 700, true, 'm1'],
])('fold device %s, %s, %i by %i: horizontal %s, %s', async (...given) => {
  const [isFoldDevice, orientation, width, height, horizontalMode, screenMode] = given;
  jest.spyOn(orientationService, 'getOrientation').mockResolvedValue(orientation);
  useDeviceStyleStore.setState({ isFoldDevice, horizontalMode: !horizontalMode, screenMode: 'm2' });

  const { unmount } = renderHook(useOrienationScreen);
  report({ width, height });
  await waitFor(() => expect(useDeviceStyleStore.getState()).toMatchObject({ horizontalMode, screenMode }));
  unmount();
});

it("goes by the width of a computer's window also in full screen", async () => {
  jest.replaceProperty(platformWindow, 'isComputerWindow', true);
  jest.spyOn(orientationService, 'getOrientation').mockResolvedValue('LANDSCAPE-RIGHT');
  useDeviceStyleStore.setState({ isFoldDevice: true, screenMode: 'm2' });
  renderHook(useOrienationScreen);
  report({ width: 1366, height: 560 });
  await waitFor(() => expect(useDeviceStyleStore.getState().screenMode).toBe('m1'));
});

it("goes by the window's size on an iPhone, which still names the orientation of before", async () => {
  jest.replaceProperty(system, 'IsIos', true);
  jest.spyOn(orientationService, 'getOrientation').mockResolvedValue('PORTRAIT');
  renderHook(useOrienationScreen);
  report({ width: 844, height: 390 });
  await waitFor(() => expect(useDeviceStyleStore.getState().horizontalMode).toBe(true));
});
