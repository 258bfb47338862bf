import type { Page } from '@playwright/test';
import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

const getBox = (page: Page) => page.getByRole('textbox');

async function openEmoticons(page: Page) {
  await page.getByLabel('Emoticons').click();
  await page.getByText('Subscription').click();
}

/** An emoticon that was used before stands on the first page too. The last one found is on the page of its kind. */
const pressEmoticon = (page: Page, name: string) => page.locator(`button img[src*=${name}]`).last().click();

test.beforeEach(async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openScene(page, 'chatInput');
  await getBox(page).click();
});

// Firefox before version 136 can't edit a plain text alone.
for (const browser of ['new', 'old']) {
  test(`a text is sent as it was typed, with emoticons among the words (${browser})`, async ({ page }) => {
    if (browser === 'old') {
      await page.addInitScript(() => {
        const { setAttribute } = Element.prototype;
        Element.prototype.setAttribute = function (name, value) {
          setAttribute.call(this, name, value === 'plaintext-only' ? 'unknown' : value);
        };
      });
      await openScene(page, 'chatInput');
      await getBox(page).click();
    }
    const { keyboard } = page;
    await keyboard.type('R&B  <3 ');
    await page.evaluate(() => {
      const html = new Blob(['<b>bold</b> <img src="x.png">'], { type: 'text/html' });
      const text = new Blob(['bold\nmove'], { type: 'text/plain' });
      return navigator.clipboard.write([new ClipboardItem({ 'text/html': html, 'text/plain': text })]);
    });
    await keyboard.press('Control+v');
    await keyboard.press('Shift+Enter');
    await keyboard.type('!');
    for (const _ of 'move\n!') await keyboard.press('ArrowLeft');
    await openEmoticons(page);
    await pressEmoticon(page, 'heart');
    await pressEmoticon(page, 'clap');
    await keyboard.type('😀');
    await keyboard.press('Control+z');
    await keyboard.press('Control+z');
    await keyboard.press('Control+Shift+z');
    await keyboard.type('a ');
    await keyboard.press('Enter');
    await expect(page.getByText('R&B  <3 bold {:heart:}{:clap:}a move !')).toBeVisible();

    await keyboard.type('next');
    await page.getByLabel('Send').click();
    await expect(page.getByText('next')).toBeVisible();
    await expect(getBox(page)).toBeFocused();
    await expect(getBox(page)).toHaveText('');

    await pressEmoticon(page, 'heart');
    await page.getByLabel('Send').click();
    await expect(page.getByText('{:heart:}', { exact: true })).toBeVisible();
  });
}

test('the 201st character and everything longer are refused without moving the cursor', async ({ page }) => {
  const { keyboard } = page;
  await keyboard.insertText('a'.repeat(190));
  const places = await Promise.all(['Send', 'Emoticons'].map((name) => page.getByLabel(name).boundingBox()));
  expect(places[0]!.y).toBe(places[1]!.y);
  for (const _ of 'aaa') await keyboard.press('ArrowLeft');
  await openEmoticons(page);
  await pressEmoticon(page, 'smile');
  await page.evaluate(() => navigator.clipboard.writeText('too long'));
  await keyboard.press('Control+v');
  await keyboard.type('xy');
  await pressEmoticon(page, 'smile');
  await keyboard.press('Backspace');
  await keyboard.type('z');
  await keyboard.press('Enter');
  await expect(page.getByText(`${'a'.repeat(187)}{:smile:}zaaa`)).toBeVisible();
});

test('an emoticon on a new last line is in sight, and a pressed emoji among the recent ones', async ({ page }) => {
  await page.keyboard.insertText('\n'.repeat(9));
  await openEmoticons(page);
  const emoticons = getBox(page).locator('img');
  const [first, last] = [emoticons.first(), emoticons.last()];
  do await pressEmoticon(page, 'smile');
  while ((await last.boundingBox())!.y === (await first.boundingBox())!.y);
  await expect(last).toBeInViewport({ ratio: 1 });

  const emoji = page.getByLabel('😃');
  await page.getByText('Default').click();
  await emoji.click();
  await expect(getBox(page)).toContainText('😃');
  await page.getByText('Recent', { exact: true }).click();
  await expect(emoji).toHaveCount(2);
});

test('a click sets the cursor while the emoticons are open', async ({ page }) => {
  await page.keyboard.type('world');
  await openEmoticons(page);
  await getBox(page).click({ position: { x: 13, y: 22 } });
  await page.keyboard.type('hello ');
  await expect(getBox(page)).toHaveText('hello world');
  await expect(page.getByText('Subscription')).toBeVisible();
});

test('an unfinished word is sent whole, and a text that is not taken stays', async ({ page, context }) => {
  const { keyboard } = page;
  const cdp = await context.newCDPSession(page);
  const compose = async (...steps: string[]) => {
    for (const text of steps) await cdp.send('Input.imeSetComposition', { text, selectionStart: 1, selectionEnd: 1 });
  };
  await compose('ㅎ', '하', '한');
  // So Safari tells of the return key that ends a word.
  await getBox(page).dispatchEvent('keydown', { key: 'Enter', keyCode: 229 });
  await expect(getBox(page)).toHaveText('한');
  await page.getByLabel('Send').click();
  await expect(page.getByText('한')).toBeVisible();
  await expect(getBox(page)).toHaveText('');

  await page.getByText('Connected').click();
  await getBox(page).click();
  await keyboard.insertText('a'.repeat(199));
  await compose('ㄱ', '그', '글');
  await cdp.send('Input.insertText', { text: '글' });
  await compose('ㅎ', '하');
  await cdp.send('Input.insertText', { text: '하' });
  await keyboard.press('Enter');
  await expect(getBox(page)).toHaveText(`${'a'.repeat(199)}글`);

  await keyboard.press('Control+a');
  await keyboard.type('  ');
  await expect(page.getByLabel('Send')).toBeDisabled();
});

test('texts sent on a dead line come back in their order, and none of them to the next member', async ({ page }) => {
  const { keyboard } = page;
  const send = async (text: string) => {
    await keyboard.insertText(text);
    await keyboard.press('Enter');
    await expect(getBox(page)).toHaveText('');
  };
  await page.getByText('Let the line die').click();
  await getBox(page).click();
  await send('one');
  await send('two');
  await keyboard.insertText(`three${'.'.repeat(180)}`);
  await page.getByText('Lose the line').click();
  await expect(getBox(page)).toHaveText(/^one\s*two\s*three\.+$/);

  await page.getByText('Change hands').click();
  await expect(getBox(page)).toHaveText('');
  await expect(page.getByLabel('Send')).toBeHidden();
});

for (const phone of ['device=android', 'device=android&bar=buttons', 'device=ios']) {
  test(`keyboard and emoticons take turns under an input that stands still (${phone})`, async ({ page }) => {
    await page.setViewportSize({ width: 1000, height: 900 });
    await page.goto(`/phone?scene=chatInput&${phone}`);
    await page.getByText('High', { exact: true }).click();
    const app = page.frameLocator('iframe');
    await app.getByRole('textbox').click();
    await expect(page.getByTitle('Space')).toBeVisible();
    const { y, height } = (await app.getByRole('textbox').boundingBox())!;
    expect(y + height).toBeLessThan((await page.getByText('1', { exact: true }).boundingBox())!.y);

    const watch = page.locator('iframe').evaluate(async (frame: HTMLIFrameElement) => {
      const places = new Set<number>();
      const end = performance.now() + 1800;
      while (performance.now() < end) {
        await new Promise(requestAnimationFrame);
        places.add(Math.round(frame.contentDocument!.querySelector('[role=textbox]')!.getBoundingClientRect().top));
      }
      return [...places];
    });
    await app.getByLabel('Emoticons').click();
    await expect(app.getByText('Subscription')).toBeVisible();
    await expect(page.getByTitle('Space')).toBeHidden();
    await app.getByLabel('Keyboard').click();
    await expect(page.getByTitle('Space')).toBeVisible();
    await page.getByText('k', { exact: true }).click();
    await expect(app.getByRole('textbox')).toHaveText('k');
    expect(await watch).toHaveLength(1);
  });
}
