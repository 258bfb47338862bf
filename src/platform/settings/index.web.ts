import Constants from 'expo-constants';
import { withLocalService } from './localService';
import type { Settings } from './types';

const { origin } = window.location;

export const settings = withLocalService(Constants.expoConfig?.extra as Settings, origin, origin);

/** Where the pay station returns to. Only a page of this site can tell of it. */
export const paymentReturn = `${origin}/payment/redirect`;
