/*
 * Tries single controls on the sample pages that "?gallery=" and a name open, apart from any
 * sign-in or back end rules. It uses Playwright's plain test, not the fixtures of the other specs,
 * and a test begins by loading its own sample. Much is judged by measured boxes, focus and visible
 * text. What moves or fades is awaited first or measured repeatedly, since a single measurement in
 * mid-animation would be wrong.
 */
import { expect, type Page, test } from '@playwright/test';

/**
 * The names contain spaces, so they are encoded: 'Kit date' becomes Kit%20date.
 */
const openSamples = (page: Page, name: string) =>
  page.goto(`/?gallery=${encodeURIComponent(name)}`);

test('a date is typed or chosen in a dialog, and may be left as it is', async ({ page }) => {
  await openSamples(page, 'Kit date');
  // Found by its form, not its value, so the same locator still fits after another date has been
  // chosen.
  const date = page.getByText(/^\d+\/\d+\/\d+$/).first();
  const before = await date.innerText();
  const field = page.locator('input[type=date]');

  await date.click();
  await field.fill('2027-02-28');
  // Browsers' modals don't hear the key before they have faded in.
  await expect(async () => {
    // Key and check are repeated together until the field is gone. The short timeout makes a try
    // that came too early end after a tenth of a second.
    await page.keyboard.press('Escape');
    await expect(field).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await expect(date).toHaveText(before);

  await date.click();
  await field.fill('2027-02-28');
  await page.getByText('Done').click();
  // The field takes 2027-02-28, and the sample shows it with the month first and the year in two
  // digits.
  await expect(date).toHaveText('2/28/27');
});

test('keys reach the button again that has opened a dialog', async ({ page }) => {
  await openSamples(page, 'Kit dialog');
  const opener = page.getByRole('button', { name: 'Open with 5 buttons' });
  await opener.press('Enter');
  const choice = page.getByRole('button', { name: 'Later' });
  await choice.press('Enter');
  await expect(choice).toHaveCount(0);
  await expect(opener).toBeFocused();
  // Going one step away and back shows that the closed dialog no longer holds the focus.
  await page.keyboard.press('Tab');
  await expect(opener).not.toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(opener).toBeFocused();
});

test('a slider moves by keys and by the mouse', async ({ page }) => {
  await openSamples(page, 'Kit slider');
  const slider = page.getByRole('slider', { name: 'Volume' });
  await slider.press('ArrowRight');
  await expect(page.getByText('Volume 45')).toBeVisible();
  const { width, height } = (await slider.boundingBox()) ?? { width: 0, height: 0 };
  // Three quarters of the width has to give 75, so the track stands for 0 to 100: at a width of
  // 400 the click lands at x 300.
  await slider.click({ position: { x: width * 0.75, y: height / 2 } });
  await expect(page.getByText('Volume 75')).toBeVisible();
});

test('a menu stands beside its button and keeps within the window', async ({ page }) => {
  await page.setViewportSize({ width: 500, height: 420 });
  await openSamples(page, 'Kit picker');
  const button = page.getByTestId('dropdown-picker-test-id').filter({ hasText: 'Language 1' });
  await button.click();
  const menu = page.getByTestId('dropdown-menu-test-id');
  // The box is measured just once below, so the menu must have finished fading in.
  await expect(menu).toHaveCSS('opacity', '1');
  const place = await menu.boundingBox();
  const buttonPlace = await button.boundingBox();
  if (!place || !buttonPlace) throw new Error('Nothing drawn');
  // One pixel of overlap is allowed for rounding. For a button at y 100 that is 40 high, a menu
  // below starts at 139 or later and one above ends at 101 or earlier.
  const isBelow = place.y >= buttonPlace.y + buttonPlace.height - 1;
  const isAbove = place.y + place.height <= buttonPlace.y + 1;
  expect(isBelow || isAbove).toBe(true);
  expect(place.y).toBeGreaterThanOrEqual(0);
  expect(place.y + place.height).toBeLessThanOrEqual(420);

  await menu.getByText('Language 20').click();
  await expect(menu).toHaveCount(0);
  // The button is found by its place here, because its text no longer contains 'Language 1' after
  // the choice.
  await expect(page.getByTestId('dropdown-picker-test-id').nth(2)).toHaveText('Language 20');
});

/** Of the phone that the browser plays. */
const BARS = { top: 50, bottom: 48 };

// The height of the window is what differs between the two tests, and side tells them apart in the
// title.
for (const { side, height } of [
  { side: 'below', height: 844 },
  { side: 'above', height: 500 },
]) {
  test(`a long menu ${side} its button ends at the system's bars`, async ({ page }) => {
    await page.setViewportSize({ width: 390, height });
    await page.goto('/?gallery=Kit%20picker&device=phone');
    const button = page.getByTestId('dropdown-picker-test-id').filter({ hasText: 'Language 1' });
    await button.click();
    const menu = page.getByTestId('dropdown-menu-test-id');
    await expect(menu).toHaveCSS('opacity', '1');
    const { y = 0, height: length = 0 } = (await menu.boundingBox()) ?? {};
    expect(y).toBeGreaterThanOrEqual(BARS.top);
    // In the window of 844 the menu has to end at 796 or higher up, in the one of 500 at 452.
    expect(y + length).toBeLessThanOrEqual(height - BARS.bottom);
  });
}

test('the name of a genre keeps within its tile', async ({ page }) => {
  await openSamples(page, 'Kit rails');
  const name = page.getByText('Documentaries and reports');
  // Runs in the page and compares the text with the nearest button around it. Without such a
  // button the result is undefined, which also fails the check for true.
  const isWithin = () =>
    name.evaluate((text) => {
      const tile = text.closest('[role=button]')?.getBoundingClientRect();
      const { left, right } = text.getBoundingClientRect();
      return tile && left > tile.left && right < tile.right;
    });
  await expect.poll(isWithin).toBe(true);
});

test('the focus ring of a tab is whole', async ({ page }) => {
  await openSamples(page, 'Kit tab bar');
  const tab = page.getByRole('button', { name: 'Episodes' }).first();
  const room = await tab.evaluate((button) => {
    const place = button.getBoundingClientRect();
    let frame = button.parentElement;
    // Climbs to the nearest ancestor that doesn't let its content overflow, since that is the one
    // that would cut off the ring. The smallest gap to its left, top and bottom edges counts: a
    // tab at 20 in a frame that starts at 16 has 4 on the left.
    while (frame && getComputedStyle(frame).overflowX === 'visible') frame = frame.parentElement;
    const edge = frame?.getBoundingClientRect();
    return (
      edge && Math.min(place.left - edge.left, place.top - edge.top, edge.bottom - place.bottom)
    );
  });
  expect(room).toBeGreaterThanOrEqual(4);
});

test('a long text is cut, opens and closes', async ({ page }) => {
  // The width is fixed because it decides how the text wraps, and with it the heights below.
  await page.setViewportSize({ width: 400, height: 800 });
  await openSamples(page, 'Kit expandable');
  const text = page.getByText(/^Najneob/).first();
  const getHeight = async () => (await text.boundingBox())?.height;
  await expect.poll(getHeight).toBe(72);
  await page.getByText('Read more').click();
  await expect.poll(getHeight).toBeGreaterThan(72);
  await page.getByText('Show less').click();
  await expect.poll(getHeight).toBe(72);
});

test('a detail slides in over its list and is dragged away', async ({ page }) => {
  await openSamples(page, 'Kit master');
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await expect(back).toBeHidden();
  await page.getByText('Playback').click();
  // The whole button has to be in view, so the detail has finished sliding in before the drag
  // begins.
  await expect(back).toBeInViewport({ ratio: 1 });
  await page.mouse.move(40, 400);
  await page.mouse.down();
  // The drag goes 30 pixels first and then 180 more, in small steps, so that the page sees a
  // movement and not one jump.
  await page.mouse.move(70, 400, { steps: 4 });
  await page.mouse.move(250, 400, { steps: 4 });
  await page.mouse.up();
  await expect(back).toBeHidden();
});

test('a rail of 300 channels turns by its arrows and scrolls to its last tile and back', async ({
  page,
}) => {
  await openSamples(page, 'Kit rail of 300 channels');
  const rail = page.getByTestId('channels');
  const tile = (place: number) => page.getByTestId(`channels_asset_${place}`);
  await expect(tile(1)).toBeInViewport();
  await rail.getByTestId('single_row_next_slide_button').click();
  await expect(tile(1)).not.toBeInViewport();
  // The one that was cut off stands first now.
  await expect(tile(9)).toBeInViewport({ ratio: 1 });

  await tile(9).hover();
  // Far more than the rail is long, so it stops at its end. The wheel needs the pointer over the
  // rail, hence the hover before.
  await page.mouse.wheel(60_000, 0);
  await expect(tile(300)).toBeInViewport({ ratio: 0.9 });
  // The first tile is not just out of sight but out of the document, so a tile far from the view
  // isn't kept there.
  await expect(tile(1)).toHaveCount(0);
  await page.mouse.wheel(-60_000, 0);
  await expect(tile(1)).toBeInViewport({ ratio: 1 });
});

test('keys lead on through a long rail, however quickly they come', async ({ page }) => {
  await openSamples(page, 'Kit rail of 300 channels');
  const tile = (place: number) => page.getByTestId(`channels_asset_${place}`);
  await tile(1).focus();
  // The presses are sent without waiting for one another. From tile 1, thirty steps lead to tile
  // 31, and a single lost one would show.
  await Promise.all(Array.from({ length: 30 }, () => page.keyboard.press('Tab')));
  await expect(tile(31)).toBeFocused();
  await expect(tile(31)).toBeInViewport();
  await Promise.all(Array.from({ length: 30 }, () => page.keyboard.press('Shift+Tab')));
  await expect(tile(1)).toBeFocused();

  // Also after the view has left the tile behind.
  await tile(2).hover();
  await page.mouse.wheel(60_000, 0);
  await expect(tile(300)).toBeInViewport({ ratio: 0.9 });
  // The tile with the focus stays in the document however far the view has moved, unlike in the
  // test before, where it had no focus. Without it, Tab would have no place to go on from.
  await expect(tile(1)).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(tile(2)).toBeFocused();
  // The view has come back from the far end, and the neighbour after the focused tile is drawn
  // too, so the next Tab finds it.
  await expect(tile(3)).toBeInViewport();
});
