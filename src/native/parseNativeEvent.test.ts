import { parseNativeEvent } from './parseNativeEvent';

it('reads type and details of a message', () => {
  expect(parseNativeEvent('{"n_callDetected":{"state":2}}')).toEqual({ type: 'n_callDetected', payload: { state: 2 } });
});

it.each(['', 'no JSON', 'null', '7', '{}', '{"n_pipChanged":null}', '{"n_pipChanged":true}'])(
  'gives nothing for %j',
  (text) => {
    jest.spyOn(console, 'warn').mockImplementation(() => undefined);
    expect(parseNativeEvent(text)).toBeNull();
  },
);
