import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootParams } from './params';

/** The one navigation container. Code outside the screens asks it for the focused route and whether it is ready. */
export const navigationRef = createNavigationContainerRef<RootParams>();
