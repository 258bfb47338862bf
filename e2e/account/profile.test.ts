import type { Page } from '@playwright/test';
import { nicknameFreeAt } from '@service/records/toAccount';
import { readFileSync } from 'node:fs';
import { openScene } from '../mount/openScene';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

const icon = readFileSync('src/assets/icon.png');

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openProfile(page: Page, member: string) {
  await openMyTab(page, member);
  await press(page, 'Edit Profile');
}

test('a further channel gets an id that is free, then a nickname, and is the current one at once', async ({
  page,
  service,
}) => {
  await openScene(page, 'route', { route: 'channel-create', as: 'tom' });
  await press(page, 'Open channel-create');
  const id = page.getByPlaceholder('Channel ID');
  const nickname = page.getByPlaceholder('Nickname');

  await id.fill('bobsgarage');
  await press(page, 'Save');
  const refusal = page.getByRole('alert');
  await expect(refusal).toBeVisible();
  await id.blur();
  await expect(refusal).toBeVisible();
  await expect(nickname).toBeHidden();
  await id.click();
  await press(page, 'Clear');
  await expect(refusal).toBeHidden();

  await id.fill('Ab12');
  await press(page, 'Save');
  await expect(nickname).toBeFocused();
  await nickname.fill('Tom_Two');
  service.control.clearRequests();
  const creation = page.waitForRequest('**/member/channel');
  await press(page, 'Save');
  expect((await creation).postDataJSON()).toEqual({ channelId: 'ab12', nickname: 'Tom_Two' });
  await expect(page.getByText('You have changed to Tom_Two.')).toBeVisible();
  const sent = service.control.requests().map(({ path }) => path);
  expect(sent.slice(0, 3)).toEqual(['/channel/check-nickname', '/channel/check-channelid', '/member/channel']);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('@ab12')).toBeVisible();
});

test('a picture that may be one becomes that of every avatar at once', async ({ page, service }) => {
  service.control.setProvider({ email: 'ann@kivo.test', platform: 'google' });
  await openProfile(page, 'ann');
  const choose = async (mimeType: string) => {
    await press(page, 'Edit picture');
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Choose from my photos');
    await (await chooser).setFiles({ name: 'me', mimeType, buffer: icon });
  };

  await choose('image/gif');
  await expect(page.getByText('You can only upload images under 5MB in JPG, JPEG, or PNG.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();

  await press(page, 'Edit picture');
  await press(page, 'Take a photo');
  await expect(page.getByRole('dialog', { name: 'Camera' }).locator('video')).toHaveJSProperty('readyState', 4);
  await press(page, 'Take the photo');
  await expect(page.getByRole('button', { name: 'Save' })).toBeEnabled();
  await choose('image/png');
  await press(page, 'Save');
  await expect.poll(() => service.world.channels.get('ann')!.picture).toContain('/uploads/');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await expect(page.getByRole('textbox', { name: 'Channel Nickname' })).not.toBeEditable();
  await expect(page.getByText(/can be changed again from/)).toBeHidden();
  const kept = await page.evaluate(() => JSON.parse(localStorage.getItem('user-store')!).state.lastLoginPlatform);
  expect(kept).toBe('google');

  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Home' }).click();
  const avatar = page.getByRole('button', { name: service.world.channels.get('ann')!.nickname, exact: true }).first();
  await expect(avatar.locator('img[src*="/uploads/"]')).toBeVisible();
});

test('no picture is chosen while the browser gives noise in place of what is drawn', async ({ page }) => {
  await openProfile(page, 'tom');
  const changeColours = (change: number) =>
    page.evaluate((by) => {
      const data = [0, 128, 255, 255].map((part) => Math.abs(part - by));
      CanvasRenderingContext2D.prototype.getImageData = () => ({ data }) as never;
    }, change);

  await changeColours(100);
  for (const source of ['Take a photo', 'Choose from my photos']) {
    await press(page, 'Edit picture');
    await press(page, source);
    await expect(page.getByText('Not supported on your current device.')).toBeVisible();
    await press(page, 'OK');
  }

  await changeColours(2);
  await press(page, 'Edit picture');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from my photos');
  await chooser;
});

test('a nickname is saved alone, names the day of the next change, and a removed picture goes out as "null"', async ({
  page,
  service,
}) => {
  await openProfile(page, 'tom');
  const nickname = page.getByRole('textbox', { name: 'Channel Nickname' });
  const save = async () => {
    const saving = page.waitForResponse((response) => response.request().method() === 'PATCH');
    await press(page, 'Save');
    await saving;
    return service.control.requests({ path: '/channel/info' }).findLast(({ method }) => method === 'PATCH')!.body;
  };
  await nickname.fill('To!');
  await expect(page.getByRole('alert')).toHaveText('Only letters, numbers and symbols(-, _) are allowed');
  await nickname.fill('Ann');
  await save();
  await expect(page.getByRole('alert')).toHaveText('The nickname you entered is not available for use.');
  await nickname.fill('Tomtom');
  expect(await save()).toEqual({ nickname: 'Tomtom' });
  const freeAt = new Date(nicknameFreeAt(service.world.channels.get('tom')!));
  await expect(page.getByText(`changed again from ${freeAt.getMonth() + 1}/${freeAt.getDate()}.`)).toBeVisible();
  await expect(nickname).toHaveAttribute('placeholder', 'Tomtom');

  await press(page, 'Edit picture');
  await press(page, 'Delete Image');
  expect(await save()).toEqual({ file: 'null' });
  await press(page, 'Edit picture');
  await expect(page.getByRole('button', { name: 'Choose from my photos' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete Image' })).toBeHidden();
});
