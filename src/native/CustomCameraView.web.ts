import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

export const CustomCameraView: ComponentType<ViewProps> | undefined = undefined;
