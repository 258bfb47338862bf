import { useEffect, useState } from 'react';
import { setThemeLayout } from '@/design/theme';
import { needUpdate } from '@/hooks/needUpdate';
import { KivoNativeModule } from '@/native/KivoNativeModule';
import { parseRecord } from '@/native/parseNativeEvent';
import { DeviceInfo } from '@/platform/device';
import { IsAndroid, IsAndroidTenDown, pixelRatio } from '@/platform/system';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

/** Releases before 1.0.7 draw under the system's bars on an older Android. */
const isUnderBars = IsAndroidTenDown && needUpdate({ currentVersion: DeviceInfo.appVersion, latestVersion: '1.0.7' });

const toLayoutUnits = (pixels: unknown) => Math.round((Number(pixels) || 0) / pixelRatio);

/** Reads the heights of Android's bars for the theme. Gives the padding that keeps the application clear of them. */
export function useSystemBars() {
  const [padding, setPadding] = useState({ paddingTop: 0, paddingBottom: 0 });
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);

  useEffect(() => {
    KivoNativeModule.getSystemBarHeight((text) => {
      const heights = text && parseRecord(text);
      if (!heights || !IsAndroid) return;
      const [aosSystemTop, aosSystemBottom] = [toLayoutUnits(heights.topBar), toLayoutUnits(heights.bottomBar)];
      setThemeLayout({ aosSystemTop, aosSystemBottom, aosScreenHeight: toLayoutUnits(heights.screenHeight) });
      if (isUnderBars) setPadding({ paddingTop: aosSystemTop, paddingBottom: aosSystemBottom });
    });
  }, []);

  return horizontalMode ? undefined : padding;
}
