import { renderHook, waitFor } from '@testing-library/react';
import type { Orientation } from '@/platform/orientation/types';
import { orientationService } from '@/platform/orientation';
import type { Size } from '@/platform/window/types';
import { windowSize } from '@/platform/window';
import type { ScreenMode } from '@/stores/useDeviceStyleStore';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useOrienationScreen } from './useOrienationScreen';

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
  let report: (size: Size) => void = () => undefined;
  jest.spyOn(windowSize, 'addListener').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  jest.spyOn(orientationService, 'getOrientation').mockResolvedValue(orientation);
  useDeviceStyleStore.setState({ isFoldDevice, horizontalMode: !horizontalMode, screenMode: 'm2' });

  const { unmount } = renderHook(useOrienationScreen);
  report({ width, height });
  await waitFor(() => expect(useDeviceStyleStore.getState()).toMatchObject({ horizontalMode, screenMode }));
  unmount();
});
