import type { Page } from '@playwright/test';
import thai from '@/i18n/texts/th-TH.json';
import chinese from '@/i18n/texts/zh-TW.json';
import type { RunningService } from '@service/server';
import { sendSignal } from '../sendSignal';
import { expect, test } from '../test';

/** The headers of the start's last request, which asks for the categories. */
async function headersAfterStart({ control }: RunningService) {
  await expect.poll(() => control.requests({ path: '/category' })).toHaveLength(1);
  return control.requests({ path: '/category' })[0]?.headers;
}

const stored = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('locale-store') ?? '{}').state);

test('the first start asks the phone for the language and the network for the region, later ones keep them', async ({
  page,
  context,
  service,
}) => {
  service.control.setCountry({ countryCode: 'TH' });
  service.control.setVersionPolicy({ isActive: false });
  await page.goto('/?locale=th-TH');
  await expect(page.getByText(thai.common.appUpdateMsg)).toBeVisible();
  expect(await headersAfterStart(service)).toMatchObject({
    lang: 'th-TH',
    'region-code': 'TH',
    'client-id': expect.stringMatching(/\w{8}/),
  });

  await page.evaluate((state) => {
    state.uiLanguageList['th-TH'].value = false;
    state.uiLanguageList['zh-TW'].value = true;
    localStorage.setItem('locale-store', JSON.stringify({ state, version: 0 }));
  }, await stored(page));
  service.control.clearRequests();
  await page.reload();
  await expect(page.getByText(chinese.common.appUpdateMsg)).toBeVisible();
  expect(await headersAfterStart(service)).toMatchObject({ lang: 'zh-TW', 'region-code': 'TH' });

  // A version that may no longer run stays closed, also when its notice has led to the store.
  const { androidLink } = service.world.versionPolicy;
  const store = context.waitForEvent('request', (request) => request.url() === androidLink);
  await page.getByRole('alertdialog').getByRole('button').click();
  await store;
  await expect(page.getByRole('tab', { name: 'Live' }).click({ trial: true, timeout: 1000 })).rejects.toThrow();
});

test('a start without geo-IP and with unreadable choices goes by the phone alone', async ({ page, service }) => {
  // The application asks for the place twice: for the region and for the chat.
  service.control.refuse({ path: '/common/geoip/info', code: 'API9999', times: 2 });
  await page.addInitScript(() => localStorage.setItem('locale-store', '{"state":'));
  await page.goto('/?locale=zh-TW');
  expect(await headersAfterStart(service)).toMatchObject({ lang: 'zh-TW', 'region-code': 'GC' });
  expect((await stored(page)).regionList.GC.value).toBe(true);
});

test('a press on a push opens the live stream that it tells of, and starts the application for that', async ({
  page,
  service,
}) => {
  const started = { data: { code: '1', params: '{"channelName":"Ann","broadTitle":"Hello"}', sender: 'ann' } };
  await page.goto('/');
  await headersAfterStart(service);
  await sendSignal(page, { type: 'push', message: started });
  await page.getByRole('button', { name: "Start Live Stream Ann's Hello" }).click();
  await expect(page.getByText('Welcome to the chat!')).toBeVisible();

  await page.evaluate(() => {
    const kept = { data: { code: '1', params: '{}', sender: 'bob' } };
    localStorage.setItem('pushActionId-1', JSON.stringify(kept));
    sessionStorage.setItem('phone.launchNotification', JSON.stringify({ id: 'pushActionId-1', data: {} }));
  });
  await page.reload();
  await expect.poll(() => service.relay.clients('bob')).toHaveLength(1);
  expect(await page.evaluate(() => localStorage.getItem('pushActionId-1'))).toBeNull();
});

test('an address opens its page above Home, and the sign-in above a live view', async ({ page, service }) => {
  const open = (url: string) => sendSignal(page, { type: 'url', url });
  const pages = () =>
    service.control.requests({ path: '/log/page/view' }).map(({ body }) => (body as { pageType: string }).pageType);
  const liveView = page.getByText('Welcome to the chat!');

  await page.goto('/channel-detail/ann');
  await headersAfterStart(service);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: /Ramen from scratch/ }).click();
  await liveView.click({ trial: true });
  await open('kivo://auth');
  await expect.poll(pages).toEqual(['/home', '/live/ann', '/auth']);
  await expect(liveView.click({ trial: true, timeout: 1000 })).rejects.toThrow();
  await page.keyboard.press('Escape');
  await liveView.click({ trial: true });
});
