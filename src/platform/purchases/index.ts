import { endConnection, initConnection } from 'expo-iap';
import type { Purchases } from './types';

export const purchases: Purchases = { open: () => initConnection(), close: () => endConnection() };
