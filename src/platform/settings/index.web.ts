import Constants from 'expo-constants';
import { withLocalService } from './localService';
import type { Settings } from './types';

export const settings = withLocalService(Constants.expoConfig?.extra as Settings, window.location.origin);
