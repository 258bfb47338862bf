import { initialInsets } from '@/platform/insets';
import { pixelRatio } from '@/platform/system';
import { windowSize } from '@/platform/window';
import type { KivoNativeModule } from './types';

export const getSystemBarHeight: KivoNativeModule['getSystemBarHeight'] = (callback) =>
  callback(
    JSON.stringify({
      topBar: initialInsets.top * pixelRatio,
      bottomBar: initialInsets.bottom * pixelRatio,
      screenHeight: windowSize.getScreen().height * pixelRatio,
    }),
  );
