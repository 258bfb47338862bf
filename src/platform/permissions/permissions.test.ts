import type { PhoneSignal } from '../browser/protocol';
import { permissions } from '.';

const send = (signal: PhoneSignal) =>
  window.dispatchEvent(new MessageEvent('message', { data: signal, origin: window.location.origin }));

/** A browser that asks for its devices, and a person who answers. */
function playBrowser(states: Record<'camera' | 'microphone', PermissionState>, refusal?: string) {
  const getUserMedia = jest.fn(async () => {
    if (refusal) throw Object.assign(new Error(), { name: refusal });
    return { getTracks: () => [] };
  });
  const query = async ({ name }: { name: 'camera' | 'microphone' }) => ({ state: states[name] });
  Object.defineProperties(navigator, {
    permissions: { configurable: true, value: { query } },
    mediaDevices: { configurable: true, value: { getUserMedia } },
  });
  return getUserMedia;
}

const ask = async () =>
  Object.values(await permissions.request(['android.permission.CAMERA', 'android.permission.RECORD_AUDIO']));

it('asks the browser once for both devices, and only where it must', async () => {
  const question = playBrowser({ camera: 'prompt', microphone: 'prompt' });
  expect(await ask()).toEqual(['granted', 'granted']);
  expect(question.mock.calls).toEqual([[{ video: true, audio: true }]]);

  const noQuestion = playBrowser({ camera: 'granted', microphone: 'granted' });
  expect(await ask()).toEqual(['granted', 'granted']);
  expect(noQuestion).not.toHaveBeenCalled();
});

it.each([
  [
    'a refused microphone',
    { camera: 'granted', microphone: 'denied' },
    'NotAllowedError',
    ['granted', 'blocked'],
  ],
  ['a closed question', { camera: 'prompt', microphone: 'prompt' }, 'NotAllowedError', ['denied', 'denied']],
  ['a computer without a camera', { camera: 'prompt', microphone: 'prompt' }, 'NotFoundError', ['granted', 'granted']],
] as const)('tells %s', async (_name, states, refusal, answers) => {
  playBrowser(states, refusal);
  expect(await ask()).toEqual(answers);
});

it('gives the answers that the phone frame chooses', async () => {
  const asked = ['ios.permission.CAMERA', 'ios.permission.APP_TRACKING_TRANSPARENCY'] as const;
  send({ type: 'permission', permission: 'camera', status: 'limited' });
  send({ type: 'permission', permission: 'tracking', status: 'blocked' });
  expect(await permissions.check([...asked])).toEqual({ [asked[0]]: 'limited', [asked[1]]: 'blocked' });
});
