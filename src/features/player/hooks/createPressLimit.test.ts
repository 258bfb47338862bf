import { createPressLimit } from './createPressLimit';

const press = (times: number[]) => times.map(createPressLimit({ presses: 3, within: 1000, pause: 600 }));

it.each([
  ['the third press in a second closes for a while', [0, 10, 20, 30, 619, 620, 630], [true, true, true, false, false, true, true]],
  ['slow presses never close', [0, 600, 1200, 1800, 2400, 3000], [true, true, true, true, true, true]],
])('%s', (_name, times, expected) => expect(press(times)).toEqual(expected));
