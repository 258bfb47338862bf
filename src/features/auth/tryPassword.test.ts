import { tryPassword } from './tryPassword';

/** Answers as a server does that knows this password. One that knows none can't be reached. */
const createServer = (known: string) =>
  jest.fn(async (password: string) => {
    if (password !== known) throw Object.assign(new Error(password), known && { code: 'MEM10001' });
    return 'right';
  });

it.each([
  ['Fedcba1!', 'Fed cba1! ', 'right', 2],
  ['Fed cba1!', 'Fed cba1!', 'right', 1],
  ['Fedcba1!', 'wrong', 'Error: wrong', 1],
  ['Fedcba1!', 'all wrong', 'Error: all wrong', 2],
  ['', 'Fed cba1!', 'Error: Fed cba1!', 1],
])('a server that knows "%s" and gets "%s" says "%s"', async (known, typed, answer, requests) => {
  const ask = createServer(known);
  expect(String(await tryPassword(typed, ask).catch(String))).toBe(answer);
  expect(ask).toHaveBeenCalledTimes(requests);
});
