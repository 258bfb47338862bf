import { renderHook } from '@testing-library/react';
import { useLateHandle } from './useLateHandle';

it('keeps the last call until there is somebody to take it', () => {
  const handle = { open: jest.fn(), close: jest.fn() };
  const { result } = renderHook(() => useLateHandle('open', 'close'));
  const { ref, current } = result.current;
  current.close();
  current.open();
  ref(handle);
  expect([handle.open.mock.calls.length, handle.close.mock.calls.length]).toEqual([1, 0]);
  // React may take a ref away and hand it over again. That must not repeat the call.
  ref(null);
  ref(handle);
  current.close();
  expect([handle.open.mock.calls.length, handle.close.mock.calls.length]).toEqual([1, 1]);
});
