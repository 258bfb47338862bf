import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('a search sends the trimmed words and closes the keyboard; blanks do neither', async ({ page }) => {
  await openScene(page, 'headers');
  const input = page.getByPlaceholder('Search');
  await input.fill('   ');
  await input.press('Enter');
  await expect(input).toBeFocused();
  await input.fill('  chess ');
  await input.press('Enter');
  await expect(input).not.toBeFocused();
  await expect(page.getByText('Searches:')).toHaveText('Searches: chess');
});
