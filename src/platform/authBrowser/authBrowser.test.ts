import { openAuthSessionAsync } from 'expo-web-browser';
import type { VisitAuthPage } from './types';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn(async () => ({ type: 'dismiss' })) }));

/** The phone's side, where tests otherwise get the browser's. */
const { visitAuthPage } = jest.requireActual<{ visitAuthPage: VisitAuthPage }>('./index.ts');

const returnAddress = 'kivo://signed-in';

async function openLink(url: string) {
  window.dispatchEvent(new MessageEvent('message', { data: { type: 'url', url }, origin: window.location.origin }));
  await Promise.resolve();
}

it('goes on listening for the page of the latest visit after a return without its answer', async () => {
  const heard: (string | undefined)[] = [];
  const onReturn = jest.fn();
  const visit = async (state: string) => {
    const isAnswer = (url: string) => url.endsWith(state);
    const address = Promise.resolve('https://provider.example');
    void visitAuthPage({ address, returnAddress, isAnswer, onReturn }).then((url) => heard.push(url));
    await new Promise(process.nextTick);
  };
  await visit('first');
  await visit('second');
  expect([jest.mocked(openAuthSessionAsync).mock.calls.length, onReturn.mock.calls.length]).toEqual([2, 2]);

  const answer = `${returnAddress}?state=second`;
  const links = [`${returnAddress}?state=first`, 'kivo://channel-detail/second', answer, answer];
  for (const link of links) await openLink(link);
  expect(heard).toEqual([answer]);
});
