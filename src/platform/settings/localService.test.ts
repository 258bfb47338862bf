import { withLocalService } from './localService';
import type { Settings } from './types';

it('takes the slash off an address that others continue, and off no other', () => {
  const [server, stream, page] = ['https://api.example', 'rtmp://live.example/app/', 'https://pay.example/'];
  const named = { API_BASE_URL: `${server}/`, RTMP_URL: stream, XSOLLA_REDIRECT_URL: page } as Settings;
  const settings = withLocalService(named, 'http://localhost:4000', 'kivo:/');
  expect(settings).toMatchObject({ API_BASE_URL: server, RTMP_URL: stream, XSOLLA_REDIRECT_URL: page });
});
