import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { HideSplash } from './types';

void preventAutoHideAsync();

export const hideSplash: HideSplash = hide;
