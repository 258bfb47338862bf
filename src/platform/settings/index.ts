import Constants from 'expo-constants';
import { withLocalService } from './localService';
import type { Settings } from './types';

/** A phone reaches the developer's machine through `adb reverse tcp:4000 tcp:4000`, or is the machine's own simulator. */
export const settings = withLocalService(Constants.expoConfig?.extra as Settings, 'http://localhost:4000');
