import { isReturn } from './useGemPaymentCheck';

const home = 'kivo://payment/redirect';

it.each([
  [`${home}?invoice_id=1`, home, true],
  [home, home, true],
  [`https://pay.example/?back=${home}`, home, false],
  [`${home}ed`, home, false],
  ['https://pay.example/', '', false],
])('%s returns to "%s": %s', (url, address, isBack) => expect(isReturn(url, address)).toBe(isBack));
