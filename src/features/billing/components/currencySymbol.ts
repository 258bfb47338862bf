const baht = ['th', 'TH', 'thb', 'THB'];

/** The sign before a price, by the code of the currency. */
export const currencySymbol = (code: string): string => (baht.includes(code) ? '฿' : '$');

/** The same by the code of the buyer's country. */
export const countrySymbol = currencySymbol;
