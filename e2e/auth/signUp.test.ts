import { openScene } from '../mount/openScene';
import { sendSignal } from '../sendSignal';
import { openSignIn, signIn } from '../signIn';
import { expect, test } from '../test';
import { fillInBirth, goOn, nameChannel, openSignUp, proveAddress, signUpToChannel } from './signUpSteps';

const expired = 'Session expired. Please try again';

test('who wants to follow and signs up lands on Home as a new member, and follows nobody, also later', async ({
  page,
  service,
}) => {
  await openScene(page, 'requests');
  await page.getByRole('button', { name: 'Follows: 0' }).click();
  await signUpToChannel(page, service, 'nina@kivo.test');

  service.control.clearRequests();
  // Phones add a blank to a word that they have suggested.
  await nameChannel(page, 'AbCd', 'Nina ');
  await expect(page.getByText('You are now signed in.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Follows: 0' })).toBeVisible();

  const paths = service.control.requests().map(({ path }) => path);
  expect(paths.filter((path) => /check-|sign-up/.test(path))).toEqual([
    '/channel/check-channelid',
    '/channel/check-nickname',
    '/channel/check-channelid',
    '/member/auth/sign-up',
  ]);
  expect(service.control.requests({ path: '/member/auth/sign-up' })).toMatchObject([
    { body: { birthday: '2000-2-29', email: 'nina@kivo.test', channelId: 'abcd', nickname: 'Nina', isTermsAccepted: true } },
  ]);

  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Sign In' }).click();
  // The sign-up has left out the blank, which nobody sees.
  await signIn(page, 'nina@kivo.test', 'Fed cba1!');
  await expect(page.getByRole('tab', { name: 'My', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Follows: 0' })).toBeVisible();
});

test('a sign-up whose answer is lost ends as one that was answered', async ({ page, service }) => {
  await page.goto('/auth');
  await signUpToChannel(page, service, 'nina@kivo.test');
  service.control.loseAnswer({ path: '/member/auth/sign-up' });
  service.control.slow({ path: '/channel/check-channelid', milliseconds: 500 });
  await page.getByPlaceholder('Channel ID').fill('nina');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('progressbar')).toBeVisible();
  // What is typed while the server looks at the id isn't part of it.
  await page.keyboard.type('xyz');
  await page.getByPlaceholder('Nickname').fill('Nina');
  await goOn(page);
  await expect(page.getByText('You are now signed in.')).toBeVisible();
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('@nina', { exact: true })).toBeVisible();
});

test('the age limit ends on the sixteenth birthday, and a day must exist', async ({ page }) => {
  await page.clock.install({ time: new Date(2026, 2, 14, 9) });
  await page.goto('/auth');
  await openSignUp(page);
  const tooYoung = page.getByText('You are not eligible to use this service due to age restrictions.');
  const wrong = page.getByText('Please check your date of birth again.');
  const next = page.getByRole('button', { name: 'Continue', exact: true });

  await fillInBirth(page, new Date(2010, 2, 15));
  await expect(tooYoung).toBeVisible();
  const [terms] = await Promise.all([page.waitForEvent('popup'), page.getByText('Terms of Service').click()]);
  await expect(terms).toHaveURL(/terms/);
  await terms.close();
  await page.getByText("I agree to KIVO's").click({ position: { x: 10, y: 10 } });
  await expect(next).toBeDisabled();

  const day = page.getByRole('textbox').nth(2);
  await day.fill('14');
  await day.blur();
  await expect(tooYoung).toBeHidden();
  await expect(next).toBeEnabled();

  await page.getByRole('textbox').nth(1).fill('02');
  // The last digit closes the keyboard.
  await day.fill('31');
  await expect(day).not.toBeFocused();
  await expect(wrong).toBeVisible();
  await expect(next).toBeDisabled();
});

test('a code counts down, the next one waits half a minute, and the sign-up twenty', async ({ page, service }) => {
  await page.clock.install();
  await page.goto('/auth');
  await openSignUp(page);
  await fillInBirth(page, '2000-01-02');
  await page.getByRole('checkbox').click();
  await goOn(page);

  const email = 'nina@kivo.test';
  const mails = () => service.control.mails({ email });
  const retry = page.getByRole('button', { name: 'Retry' });
  await page.getByPlaceholder('Enter email').fill('ann@kivo.test');
  await page.keyboard.press('Enter');
  await expect(page.getByText('This e-mail address is already in use.')).toBeVisible();
  await page.getByPlaceholder('Enter email').fill(email);
  await page.getByPlaceholder('Verification Code').fill('123456');
  await goOn(page);
  await expect(page.getByText('This verification code has already expired.')).toBeVisible();

  service.control.slow({ path: '/member/verification/*', milliseconds: 500 });
  await page.getByRole('button', { name: 'Verify' }).dblclick();
  await expect(page.getByText(/^04:5\d$/)).toBeVisible();
  await expect(page.getByPlaceholder('Verification Code')).toBeFocused();
  expect(mails()).toHaveLength(1);

  await page.clock.fastForward(10_000);
  await expect(page.getByText(/^04:4\d$/)).toBeVisible();
  await retry.click();
  await expect(page.getByText('Please retry after 30 seconds.')).toBeVisible();
  await page.clock.fastForward(21_000);
  await retry.click();
  await expect(page.getByText(/^04:5\d$/)).toBeVisible();
  await expect(page.getByText('Please retry after 30 seconds.')).toBeHidden();
  expect(mails()).toHaveLength(2);

  // A return key that is held asks once: with five wrong codes the address would be locked.
  const code = page.getByPlaceholder('Verification Code');
  await code.fill('000000');
  await page.keyboard.down('Enter');
  await expect(page.locator('body')).toMatchAriaSnapshot(`
    - textbox "Verification Code"
    - alert: The code is wrong.
  `);
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');

  // The address that is typed while the server checks the code was not checked itself, and must not be taken.
  await code.fill(mails().at(-1)!.code);
  await page.keyboard.type('7');
  await goOn(page);
  await page.getByPlaceholder('Enter email').fill('someone@kivo.test');
  await page.getByPlaceholder('Enter password').fill('nina-1!X');
  expect(service.control.requests({ path: '/member/verification/check/sign-up' })).toHaveLength(2);
  await expect(page.getByRole('button', { name: 'Continue', exact: true })).toBeDisabled();
  await expect(page.getByRole('alert')).toHaveText('Excluding Email');
  await page.getByPlaceholder('Enter password').fill('Fed cba1!');

  await page.clock.fastForward('20:00');
  await goOn(page);
  await expect(page.getByText(expired)).toBeVisible();
  await expect(page.getByPlaceholder('Enter password')).toHaveValue('Fedcba1!');
});

test('a sign-up that lost its beginning to a look at the sign-in starts again instead of being sent', async ({
  page,
  service,
}) => {
  await page.goto('/auth');
  await openSignUp(page);
  await fillInBirth(page, '2000-01-02');
  await page.getByRole('checkbox').click();
  await goOn(page);
  await page.getByRole('button', { name: 'Already have an account?' }).click();
  await expect(page.getByRole('button', { name: 'Sign up with email' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Sign up with email' })).toHaveCount(0);
  await proveAddress(page, service, 'nina@kivo.test');
  await goOn(page);
  await page.getByPlaceholder('Enter password').fill('Fedcba1!');
  await page.keyboard.press('Enter');
  await expect(page.getByPlaceholder('Channel ID')).toBeFocused();
  await nameChannel(page, 'nina', 'Nina');
  await expect(page.getByText(expired)).toBeVisible();
  expect(service.control.requests({ path: '/member/auth/sign-up' })).toHaveLength(0);

  await goOn(page);
  await expect(page.getByPlaceholder('Enter email')).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`a form that finds too little room above the keyboard scrolls (${os})`, async ({ page }) => {
    await page.setViewportSize({ width: 400, height: 640 });
    await page.goto(`/auth?os=${os}`);
    await openSignIn(page);
    await sendSignal(page, { type: 'phone', change: { keyboardHeight: 320 } });
    const getEnd = async () => {
      const { y, height } = (await page.getByText('Find Password').boundingBox())!;
      return y + height;
    };
    await page.getByPlaceholder('Enter password').click();
    expect(await getEnd()).toBeGreaterThan(320);
    await page.mouse.wheel(0, 600);
    await expect.poll(getEnd).toBeLessThan(320);
  });
}
