import { act, renderHook, waitFor } from '@testing-library/react';
import { phone } from '@/platform/browser/phone';
import { permissions } from '@/platform/permissions';
import { usePushSetting } from './usePushSetting';

it('asks once, and from then on reads what the phone says whenever the application comes or goes', async () => {
  const question = jest.spyOn(permissions, 'requestNotifications').mockResolvedValue('denied');
  const reading = jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('limited');
  const { result, unmount } = renderHook(usePushSetting);
  expect(result.current.isPushSetting).toBeUndefined();
  await waitFor(() => expect(result.current.isPushSetting).toBe(false));

  result.current.setPushSetting(true);
  expect(result.current.isPushSetting).toBe(false);

  act(() => phone.setState({ appState: 'background' }));
  act(() => phone.setState({ appState: 'active' }));
  await waitFor(() => expect(result.current.isPushSetting).toBe(true));
  expect(question).toHaveBeenCalledTimes(1);

  unmount();
  reading.mockClear();
  phone.setState({ appState: 'background' });
  expect(reading).not.toHaveBeenCalled();
});
