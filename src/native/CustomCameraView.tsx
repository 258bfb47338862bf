import type { ComponentType, Ref } from 'react';
import type { View, ViewProps } from 'react-native';
import { requireNativeComponent, UIManager } from 'react-native';
import { PhoneCameraView } from './studio/PhoneCameraView';

const NAME = 'CustomCameraView';

/** The native studio's camera picture. */
export const CustomCameraView: ComponentType<ViewProps & { ref?: Ref<View> }> = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<ViewProps>(NAME)
  : PhoneCameraView;
