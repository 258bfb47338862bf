import Constants from 'expo-constants';
import { withLocalService } from './localService';
import type { Settings } from './types';

const { origin } = window.location;

export const settings = withLocalService(Constants.expoConfig?.extra as Settings, origin, origin);

export const paymentReturn = settings.XSOLLA_REDIRECT_URL;
