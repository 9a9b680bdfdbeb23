/*
 * Walks through an application opened with "?kit" in its address: settings, film pages, the PIN,
 * buying, signing in, TV providers and the control by arrows. The openApp fixture supplies the
 * page for a phone or the web, and further parameters such as os or tv change how it runs. The
 * helpers do the clicks that several tests share and depend on where the page stands: openSetting
 * needs the Settings button in reach, and leaveSettings needs a setting open above the settings.
 * Within a test the steps build on one another, since a sign-out, a PIN or a purchase made earlier
 * decides what the next tile does.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

/**
 * With a string, exact demands the whole name in the same case. A regular expression is matched by
 * its own pattern, and exact has no effect on it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * The tests here ask for places from 1 on, while the packshots of the home page are counted from
 * 0.
 */
const tile = (page: Page, rail: string, place: number) =>
  page.getByTestId(`rail_${rail}_asset_${place}`);

/**
 * Leaves two pages above the one it started from, the settings and the setting, which
 * leaveSettings closes again.
 */
async function openSetting(page: Page, title: string) {
  await button(page, 'Settings').click();
  await button(page, title).click();
}

/** As somebody who has just signed out. */
async function openSignIn(page: Page) {
  await openSetting(page, 'Account');
  await button(page, 'Sign out').click();
  // The question repeats the name of the button that opened it, so the search is narrowed to the
  // dialog to press the confirming one.
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await button(page, 'Sign in').click();
}

/** Leaves the setting, and the settings. */
async function leaveSettings(page: Page) {
  // Setting and settings both have a Back button in the document. The last belongs to the setting,
  // which lies on top.
  await button(page, 'Back').last().click();
  // Waits until the setting is gone. The next click names no particular button and would fail
  // while two still match.
  await expect(button(page, 'Back')).toHaveCount(1);
  await button(page, 'Back').click();
}

for (const face of ['phone', 'web'] as const) {
  // The face is part of the title because Playwright refuses two tests of the same title in one
  // file.
  test(`an application on the kit runs with its own settings and theme (${face})`, async ({
    openApp,
  }) => {
    const page = await openApp(face, '/?kit');
    await openSetting(page, 'Technical information');
    // The CMS sends two of the three, and the application brings the other.
    await expect(
      page.getByText('Scope: Profile management 5, Adult control 1, Age control 2'),
    ).toBeVisible();
    await expect(page.getByText('English', { exact: true })).toBeVisible();
    await expect(page.getByText('kit-magenta')).toBeVisible();
  });
}

test('settings that could not be had are asked for again', async ({ openApp, demo }) => {
  // Any file of the same origin will do until the rule is there.
  const page = await openApp('phone', '/metadata.json');
  // Nothing in the test lifts this rule. Its limit of four is what lets a later request through,
  // so that pressing the button can succeed.
  await demo.control('POST', 'rules', { path: '/kit/settings', status: 503, times: 4 });
  await page.goto('/?kit&device=phone');
  await button(page, 'Try again').click();
  await expect(page.getByText('On now')).toBeVisible();
});

test('a turned phone has neither pages nor dialogs beside its camera', async ({ openApp }) => {
  const page = await openApp('phone', '/?kit');
  const size = { width: 844, height: 390 };
  await page.setViewportSize(size);
  const camera = 59;
  // Gives the smaller of the gaps to the left and right edges, as the camera may be on either side
  // of a turned phone. An element at x 60 that is 200 wide has 60 on the left and 584 on the
  // right, which gives 60.
  const room = async (shown: Locator) => {
    const { x = 0, width = 0 } = (await shown.boundingBox()) ?? {};
    return Math.min(x, size.width - x - width);
  };
  const locked = tile(page, 'terms', 1);
  // The tile has to be brought into view first, since a place further along the rail would say
  // nothing about the margin.
  await locked.scrollIntoViewIfNeeded();
  expect(await room(locked)).toBeGreaterThanOrEqual(camera);
  await locked.click();
  await expect(page.getByText('Unavailable in your location')).toBeVisible();
  expect(await room(page.getByTestId('modal_close_button'))).toBeGreaterThanOrEqual(camera);
});

test('from a rail to the page of a film, into the player and back again', async ({ openApp }) => {
  const page = await openApp('web', '/?kit');
  await tile(page, 'films', 1).click();
  const heading = page.getByRole('heading', { name: 'The Clockmaker’s Silence' });
  await expect(heading).toBeVisible();
  // Other buttons of this name may lie beneath. The last in the document is the one of the page
  // opened latest.
  await button(page, 'Play').last().click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  // Not being paused merely means that playing was asked for. A time above zero shows that the
  // film really runs.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await page.goBack();
  // Waiting for the player to go before the next step back proves that one step closes the player
  // and leaves the film's page standing.
  await expect(page.locator('video')).toHaveCount(0);
  await expect(heading).toBeVisible();
  await page.goBack();
  await expect(heading).toHaveCount(0);
  await expect(page.getByText('On now')).toBeVisible();
});

test('the page of a film keeps its title beside the way back while it scrolls', async ({
  openApp,
}) => {
  const page = await openApp('phone', '/?kit');
  await page.setViewportSize({ width: 844, height: 390 });
  await tile(page, 'films', 1).click();
  const title = page.getByText('The Clockmaker’s Silence', { exact: true }).last();
  await expect(title).toBeInViewport();
  await page.getByText('Cast and crew').scrollIntoViewIfNeeded();
  // The wheel scrolls what lies under the pointer, so the pointer is first put near the middle of
  // the 844 by 390 window.
  await page.mouse.move(420, 200);
  await page.mouse.wheel(0, 400);
  // Title and button may differ in height, so their middles are compared: a box at y 10 that is 40
  // high has its middle at 30.
  const middleOf = async (shown: Locator) => {
    const { y = 0, height = 0 } = (await shown.boundingBox()) ?? {};
    return y + height / 2;
  };
  const back = await middleOf(button(page, 'Back').last());
  // The title is measured anew until it has settled, against a button measured once. Less than 4
  // pixels apart counts as beside it.
  await expect.poll(async () => Math.abs((await middleOf(title)) - back)).toBeLessThan(4);
});

test('an adult film opens with the PIN only, and its tile shows itself afterwards', async ({
  openApp,
}) => {
  const page = await openApp('phone', '/?kit');
  const film = tile(page, 'late', 1);
  await expect(film).toHaveAccessibleName('Blocked Content');
  await film.click();
  await expect(page.getByText(/marked as adult content/)).toBeVisible();
  await button(page, 'Close').click();
  // Closing the question without a PIN must not reveal the title.
  await expect(film).toHaveAccessibleName('Blocked Content');

  await film.click();
  await expect(page.getByText(/marked as adult content/)).toBeVisible();
  // Typing goes to whatever has the focus and waits for nothing, so the digits may not be sent
  // before the first box is ready.
  await expect(page.getByRole('textbox').first()).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByRole('heading', { name: 'The Velvet Room' })).toBeVisible();
  await button(page, 'Back').click();
  // The PIN was given on the way to the film, yet the tile in the rail has to show the name as
  // well.
  await expect(film).toHaveAccessibleName('The Velvet Room');
});

test('a film that is held back says why; one to buy plays once it is bought', async ({
  openApp,
}) => {
  const page = await openApp('web', '/?kit');
  await tile(page, 'terms', 1).click();
  await expect(page.getByText('Unavailable in your location')).toBeVisible();
  await page.getByTestId('blocked_modal_button_cancel').click();
  await tile(page, 'terms', 2).click();
  // Unlike the first tile, this one offers a way on, to the page of the account, which the Sign
  // out button identifies.
  await button(page, 'See my subscription').click();
  await expect(button(page, 'Sign out')).toBeVisible();
  await page.goBack();

  // The first tile leads to all of them.
  await tile(page, 'picks', 2).click();
  await button(page, 'Play').last().click();
  await button(page, 'Buy and watch').click();
  await expect(page.locator('video')).toHaveCount(1);
  await page.goBack();
  // The second time Play leads straight to the video. There is no click on the offer in between,
  // so the purchase must have been kept.
  await button(page, 'Play').last().click();
  await expect(page.locator('video')).toHaveCount(1);
});

test('the way back out of a question leads out of its page, and from signing in to the PIN', async ({
  openApp,
}) => {
  const page = await openApp('web', '/?kit');
  await tile(page, 'picks', 2).click();
  await button(page, 'Play').last().click();
  await expect(button(page, 'Buy and watch')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Buy and watch')).toHaveCount(0);

  await openSetting(page, 'Account');
  // The same steps as in openSignIn, but stopping before Sign in, because here signing in has to
  // start from the blocked tile.
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await leaveSettings(page);
  await tile(page, 'late', 1).click();
  await page.getByTestId('blocked_modal_button_confirm').click();
  await page.getByLabel('Username or email address').fill('viewer');
  await page.getByLabel('Password').fill('viewer-pass');
  await page.keyboard.press('Enter');
  // After signing in, the viewer is asked for the PIN without pressing the tile again, so what was
  // wanted has outlived the sign-in.
  await expect(page.getByTestId('text-input-0')).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByRole('heading', { name: 'The Velvet Room' })).toBeVisible();
});

test('the browser leads back from signing in to its setting, to the settings and out of them', async ({
  openApp,
}) => {
  const page = await openApp('web', '/?kit');
  await openSignIn(page);
  await expect(page.getByLabel('Password')).toBeVisible();
  await page.goBack();
  await expect(page.getByLabel('Password')).toHaveCount(0);
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.goBack();
  // Hidden is also fulfilled by a button that is still in the document but not shown, whereas a
  // count of zero asks for it to be gone.
  await expect(button(page, 'Sign in')).toBeHidden();
  await expect(button(page, 'Account')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Account')).toHaveCount(0);
  await expect(page.getByText('On now')).toBeVisible();
});

test('a sign-in that ends late leaves the page alone that the viewer has opened since', async ({
  openApp,
  demo,
}) => {
  const page = await openApp('web', '/?kit');
  await openSignIn(page);
  await page.getByLabel('Username or email address').fill('viewer');
  await page.getByLabel('Password').fill('viewer-pass');
  // Slows the sign-in by three seconds, which is the time the test has to leave the settings and
  // open a film before the answer comes.
  await demo.control('POST', 'rules', { path: '/kit/sign-in', delayMs: 3000 });
  // Listening starts before Enter is pressed, so that the answer cannot slip by. Requests to the
  // same address by another method don't count.
  const answer = page.waitForResponse(
    (response) => response.url().endsWith('/sign-in') && response.request().method() === 'POST',
  );
  await page.keyboard.press('Enter');
  await button(page, 'Back').last().click();
  await leaveSettings(page);
  await tile(page, 'films', 1).click();
  const heading = page.getByRole('heading', { name: 'The Clockmaker’s Silence' });
  await expect(heading).toBeVisible();
  // From here on the late answer has arrived, and a step back caused by it would take the film's
  // page away.
  await answer;
  // Long enough for a step back to show.
  await page.waitForTimeout(500);
  await expect(heading).toBeVisible();
});

test('a pay-TV provider lets its customers watch, but for what they have not ordered', async ({
  openApp,
}) => {
  const page = await openApp('web', '/?kit');
  await openSetting(page, 'Features of the application');
  // The feature is switched before a film of the provider's rail is opened.
  await page.getByRole('switch', { name: 'TV providers' }).click();
  await leaveSettings(page);

  await tile(page, 'provider', 2).click();
  await button(page, 'Play').last().click();
  await page.getByTestId('blocked_modal_button_confirm').click();
  await button(page, 'Meridian').click();
  // It has not refused anybody before it answers.
  expect(await page.getByRole('alert').count()).toBe(0);
  // Back on the page of the film.
  await button(page, 'Play').last().click();
  await expect(page.locator('video')).toHaveCount(1);
  await page.goBack();
  // Two steps back, out of the player and then off the film's page, to reach the rail again.
  await page.goBack();

  await tile(page, 'provider', 3).click();
  await button(page, 'Play').last().click();
  // The sign-in from before still holds, and even so this film is refused, with the message shown
  // in place of the video.
  await expect(page.getByText('Z100: This film is not in your package.')).toBeVisible();
});

test("an iPhone's viewer who has left the page of a provider may choose another one", async ({
  openApp,
}) => {
  const page = await openApp('phone', '/?kit&os=ios');
  await openSetting(page, 'Features of the application');
  await page.getByRole('switch', { name: 'TV providers' }).click();
  await leaveSettings(page);
  await tile(page, 'provider', 2).click();
  // Goes from the film's page to that of a provider and waits for its heading. It needs the
  // question to come up anew, so it also shows that an abandoned choice blocks nothing.
  const choose = async (name: string) => {
    await button(page, 'Play').last().click();
    await page.getByTestId('blocked_modal_button_confirm').click();
    await button(page, name).click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
  };
  await choose('Meridian');
  // Leaves the first provider without signing in there, which has to lead back to the film's page,
  // where choose begins.
  await button(page, 'Back').last().click();
  await choose('Northline');
  await button(page, 'Sign in').click();
  await button(page, 'Play').last().click();
  await expect(page.locator('video')).toHaveCount(1);
});

test('as a television it is led by the arrows, Enter and Escape alone', async ({ openApp }) => {
  const page = await openApp('web', '/?kit&tv');
  await expect(page.getByText('On now')).toBeVisible();
  const press = (key: string) => page.keyboard.press(key);
  await press('ArrowDown');
  // Key presses don't wait for the page, so the focus is confirmed before more of them are sent.
  await expect(button(page, 'Home')).toBeFocused();
  await press('ArrowDown');
  await press('ArrowRight');
  await press('Enter');
  await expect(page.getByRole('heading', { name: 'Dinner for Eleven' })).toBeVisible();
  await expect(button(page, 'Trailer')).toBeVisible();
  await press('Escape');
  await expect(button(page, 'Trailer')).toHaveCount(0);
  // Where the viewer left the page.
  await press('ArrowRight');
  // One press to the right from the tile that opened the film arrives here, which it would not if
  // the focus had been lost on the way back.
  await expect(button(page, 'More info')).toBeFocused();

  await button(page, 'TV guide').focus();
  await press('Enter');
  await press('ArrowDown');
  await press('ArrowDown');
  await press('Enter');
  await expect(button(page, '+Y')).toBeFocused();

  await openSetting(page, 'Parental controls');
  const isProtected = page.getByRole('switch', { name: 'PIN protection' });
  await expect(isProtected).toBeChecked();
  await isProtected.focus();
  await press('Enter');
  await expect(isProtected).not.toBeChecked();
});
