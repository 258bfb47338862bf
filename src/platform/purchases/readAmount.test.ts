import { readAmount } from './readAmount';

it.each([
  ['฿1,290.00', 1290],
  ['1.290,00 €', 1290],
  ['USD 4.99', 4.99],
  ['1 290,5 kr', 1290.5],
  ['₩5,900', 5900],
  ['free', 0],
])('reads %s as %d', (text, amount) => expect(readAmount(text)).toBe(amount));
