import type { Locator, Page } from '@playwright/test';
import { openChannel } from '../channel/openChannel';
import { startAs } from '../signIn';
import { expect, test } from '../test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** The room that a scroll bar takes beside something that scrolls. */
const getBarWidth = (content: Locator) =>
  content.evaluate((element) => {
    const page = document.documentElement;
    const scrolls = ({ scrollHeight, clientHeight }: Element) => scrollHeight > clientHeight;
    let view = element as HTMLElement;
    while (view !== page && !(scrolls(view) && getComputedStyle(view).overflowY === 'auto')) view = view.parentElement!;
    if (!scrolls(view)) throw new Error('Nothing scrolls here.');
    return (view === page ? window.innerWidth : view.offsetWidth) - view.clientWidth;
  });

test('nothing that scrolls in the phone has a scroll bar', async ({ page, service }) => {
  service.control.setGems({ email: 'tom@kivo.test', gems: 100 });
  await page.setViewportSize({ width: 360, height: 560 });
  await startAs(page, 'tom');
  await page.getByRole('tab', { name: 'My' }).click();
  await press(page, 'Get Gems');
  expect(await getBarWidth(page.getByText('5000 Gems'))).toBe(0);
  await press(page, 'Information');
  expect(await getBarWidth(page.frameLocator('iframe').getByText('Here they cost nothing.'))).toBe(0);

  await openChannel(page, 'bob');
  await page.getByRole('tab', { name: 'Chat' }).click();
  await press(page, 'Emoticons');
  await page.getByText('Default', { exact: true }).click();
  expect(await getBarWidth(page.getByText('😀').last())).toBe(0);
  await press(page, 'Gift gems');
  await page.getByRole('switch', { name: 'Gift Message' }).click();
  expect(await getBarWidth(page.getByText('Your Gems'))).toBe(0);
});
