import type { World } from './World';

export type Currency = 'USD' | 'THB';

/** What something costs in each currency. */
export type Price = Record<Currency, number>;

const signs: Record<Currency, string> = { USD: '$', THB: '฿' };

/** Visitors from Thailand pay in baht. */
export const currencyOf = (world: World): Currency => (world.countryCode === 'TH' ? 'THB' : 'USD');

export const signOf = (currency: Currency): string => signs[currency];
