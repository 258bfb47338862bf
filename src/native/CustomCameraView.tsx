import type { HostComponent, ViewProps } from 'react-native';
import { requireNativeComponent, UIManager } from 'react-native';

const NAME = 'CustomCameraView';

/** The native studio's camera picture; missing where it isn't installed. */
export const CustomCameraView: HostComponent<ViewProps> | undefined = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<ViewProps>(NAME)
  : undefined;
