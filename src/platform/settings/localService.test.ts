import { settings } from '.';
import { withLocalService } from './localService';

it('ends an address as those need it who continue it, and changes no other', () => {
  const [server, stream, page] = ['https://api.example', 'rtmp://live.example/app/', 'https://pay.example/'];
  const links = { YOUTUBE_URL: 'https://video.example/', X_URL: 'https://x.example/' };
  const others = { RTMP_URL: stream, XSOLLA_REDIRECT_URL: page };
  const named = { ...settings, ...links, ...others, API_BASE_URL: `${server}/`, X_URL: 'https://x.example' };
  const all = withLocalService(named, 'http://localhost:4000', 'kivo:/');
  expect(all).toMatchObject({ ...links, ...others, API_BASE_URL: server });
});
