/*
 * Drives the editor of favourite channels: marking them, ordering them, saving, copying the order
 * to another device, and leaving with edits that are not saved. The tests go through the screen as
 * a viewer would, while demo.control makes a save fail or wait, or lists the requests that were
 * made. What was really stored is checked from another place, such as the guide, a second page or
 * the same page after a reload. The screen holds its edits until they are saved or given up, so
 * the order of leaving, answering and returning matters in these tests.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

const SAVE = '/television/saveCustomChMap';

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

const mark = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).filter({ visible: true });

const handle = (page: Page, name: string) => page.getByRole('button', { name: `Move ${name}` });

async function middleOf(part: Locator) {
  // boundingBox gives null for an element that is not visible. The test for undefined then throws
  // instead of sending the mouse to NaN, and still accepts 0 as a real coordinate.
  const { x, y, width, height } = (await part.boundingBox()) ?? {};
  if (x === undefined || y === undefined) throw new Error('It is not on the screen');
  return { x: x + (width ?? 0) / 2, y: y + (height ?? 0) / 2 };
}

/** Channels as the viewer sees them from top to bottom, each with its position. */
const expectOrder = (page: Page, order: string[]) =>
  expect
    .poll(async () => {
      // The handle and the number in a row have test ids that begin like that of the row, so they
      // are excluded by their endings.
      const rows = await visible(page, 'channel_order')
        .last()
        .locator('[data-testid^=channel_]:not([data-testid$=_drag], [data-testid$=_position])')
        .all();
      const places = await Promise.all(
        rows.map(async (row) => ({ y: (await middleOf(row)).y, text: await row.innerText() })),
      );
      // Sorted by the place on the screen, because a row being dragged need not have moved in the
      // document. Line breaks between number and name become one space, as in "001 News".
      return places.sort((a, b) => a.y - b.y).map(({ text }) => text.replace(/\s+/g, ' '));
    })
    .toEqual(order);

/**
 * Needs an edit beforehand: without one the button is disabled and the click would wait in vain.
 */
async function save(page: Page) {
  await visible(page, 'save_button').click();
  await page.getByTestId('confirm_button').click();
}

test('a phone comes back to the guide, which shows the new favourite', async ({ start, demo }) => {
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  await visible(page, 'filter_button').click();
  await page.getByTestId('filter_favorites_edit').click();
  await page.getByText('Sport', { exact: true }).filter({ visible: true }).click();
  await mark(page, 'Sport').click();

  // The rule is spent after one request, so the second save below succeeds without a DELETE. In
  // between, the mark must still be set, or there would be nothing left to save.
  await demo.control('POST', 'rules', { path: SAVE, status: 400, times: 1 });
  await save(page);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(mark(page, 'Sport')).toBeChecked();
  await save(page);
  await expect(page).toHaveURL(/TvGuide/);
  await expect(page.getByRole('img', { name: 'Sport' }).first()).toBeVisible();
});

test('who goes back to the guide while it is saved stays there', async ({ start, demo }) => {
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  await visible(page, 'filter_button').click();
  await page.getByTestId('filter_favorites_edit').click();
  await page.getByText('Sport', { exact: true }).filter({ visible: true }).click();
  await mark(page, 'Sport').click();
  // Three seconds leave room for both steps back, through the packages to the guide, while the
  // save is still under way.
  await demo.control('POST', 'rules', { path: SAVE, delayMs: 3000, times: 1 });
  await save(page);
  await page.goBack();
  await expect(visible(page, 'package_0')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/TvGuide/);
  await expect(page.getByRole('img', { name: 'Sport' }).first()).toBeVisible();
  // Asked a second time on purpose: the new favourite in the guide shows that the save has come
  // through, and its end must not have led the viewer elsewhere.
  await expect(page).toHaveURL(/TvGuide/);
});

test('who comes back to the list edits it as another device has left it', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/settings/FavoriteSettings');
  await expect(mark(page, 'Blank')).not.toBeChecked();
  await page.getByTestId('menu_item_home').click();
  await expect(page).toHaveURL(/home/);

  const other = await page.context().newPage();
  // The second page is not opened by start, so it gets the port from the first one, by a script
  // that runs before those of the page.
  const port = await page.evaluate(() => Reflect.get(globalThis, '__demoPort'));
  await other.addInitScript((value) => Object.assign(globalThis, { __demoPort: value }), port);
  await other.goto('/settings/FavoriteSettings');
  await mark(other, 'Blank').click();
  await save(other);
  // Waits until the save is done; the first page would otherwise go back too early and might read
  // the old list.
  await expect(visible(other, 'save_button')).toBeDisabled();

  await page.goBack();
  await expect(mark(page, 'Blank')).toBeChecked();
});

test('the order changes by mouse, keyboard and typed position', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/settings/FavoriteSettings');
  await visible(page, 'device_picker').click();
  await expect(page.getByText('Phone in the kitchen')).toBeVisible();
  // A point above the save button lies outside the open list of devices, and a click there has to
  // close it.
  const { x, y } = await middleOf(visible(page, 'save_button'));
  await page.mouse.click(x, y - 100);
  await expect(page.getByText('Phone in the kitchen')).toBeHidden();

  await visible(page, 'favorite_actions').press('Enter');
  await expect(page.getByRole('menuitem', { name: 'Copy to another device' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(visible(page, 'favorite_actions')).toBeFocused();
  await page.keyboard.press('Enter');
  await page.getByRole('menuitem', { name: 'Copy to another device' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Copy to another device' })).toBeVisible();
  await page.keyboard.press('Escape');
  // The focus returns to the button that opened the menu, even though a dialog came in between.
  await expect(visible(page, 'favorite_actions')).toBeFocused();

  await page.getByRole('tab', { name: 'CHANNEL ORDER' }).click();
  await expectOrder(page, ['001 News', '002 First', '003 Film']);

  const from = await middleOf(handle(page, 'News'));
  const to = await middleOf(handle(page, 'Film'));
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // Moves in five steps, so that the rows get moves on the way. The new order and its numbers are
  // expected before the button is released.
  await page.mouse.move(to.x, to.y, { steps: 5 });
  await expectOrder(page, ['001 First', '002 Film', '003 News']);
  await page.mouse.up();

  await handle(page, 'First').focus();
  // Space picks the row up, the arrow moves it and Escape puts it back, so the order stays. In the
  // next loop a second space drops it instead: First goes from 1 to 2, and Film takes its place.
  for (const key of [' ', 'ArrowDown', 'Escape']) await page.keyboard.press(key);
  await expectOrder(page, ['001 First', '002 Film', '003 News']);
  for (const key of [' ', 'ArrowDown', ' ']) await page.keyboard.press(key);
  await expectOrder(page, ['001 Film', '002 First', '003 News']);
  await expect(handle(page, 'First')).toBeFocused();

  // The button is named after the channel and its position. With 1 typed for News, Film goes from
  // 1 to 2 and First from 2 to 3.
  await page.getByRole('button', { name: 'News: 3' }).click();
  await page.getByTestId('position_input').fill('1');
  await page.keyboard.press('Enter');
  await expectOrder(page, ['001 News', '002 Film', '003 First']);

  await save(page);
  await expect(visible(page, 'save_button')).toBeDisabled();
  // The reload drops what the page has in memory, so the order has to come from what was saved.
  await page.reload();
  await page.getByRole('tab', { name: 'CHANNEL ORDER' }).click();
  await expectOrder(page, ['001 News', '002 Film', '003 First']);

  // A dialog goes with the page that it asks about, and so does a menu.
  await page.getByTestId('menu_item_home').click();
  // Locators look for nothing until they are used, so the openers can be named here while the home
  // page is still shown.
  for (const [tab, opener, part] of [
    ['CHANNEL ORDER', page.getByRole('button', { name: 'News: 1' }), 'position_input'],
    ['CHOOSE CHANNELS', visible(page, 'category_picker'), 'dropdown-menu-test-id'],
  ] as const) {
    await page.getByTestId('menu_item_settings').click();
    await page.getByRole('tab', { name: tab }).click();
    await opener.click();
    await expect(page.getByTestId(part)).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL(/home$/);
    await expect(page.getByTestId(part)).toHaveCount(0);
  }
});

test.describe('whoever leaves with edits is asked about them', () => {
  const question = (page: Page) => page.getByRole('heading', { name: 'Save the changes?' });
  const dontSave = (page: Page) => page.getByRole('button', { name: "Don't save" });

  test('on a phone by the way back and by the menu, but not between the pages of the editor', async ({
    start,
  }) => {
    const page = await start('phone', { login: 'viewer' }, '/home/FavoriteSettings');
    const openPackage = () =>
      page.getByText('Sport', { exact: true }).filter({ visible: true }).click();
    const openEditor = async () => {
      await visible(page, 'main_menu').click();
      await page.getByRole('button', { name: 'Settings', exact: true }).click();
      await page.getByText('Favourite channels', { exact: true }).click();
    };
    await openPackage();
    await mark(page, 'Sport').click();
    await visible(page, 'back_button').click();
    await visible(page, 'favorite_actions').click();
    await page.getByRole('menuitem', { name: 'Copy to another device' }).click();
    await expect(page.getByRole('heading', { name: 'Copy to another device' })).toBeVisible();
    await visible(page, 'close_button').click();
    await expect(visible(page, 'save_button')).toBeEnabled();
    // A count of zero is met at once if nothing is there yet, so this stands after the save
    // button, which shows that the edit has outlived the dialog.
    await expect(question(page)).toHaveCount(0);

    await visible(page, 'back_button').click();
    await expect(question(page)).toBeVisible();
    // The address is already that of home, with a query, while the question waits for its answer.
    await expect(page).toHaveURL(/home\?/);
    await dontSave(page).click();
    await expect(question(page)).toHaveCount(0);

    await openEditor();
    await openPackage();
    await expect(mark(page, 'Sport')).not.toBeChecked();
    await mark(page, 'Sport').click();
    await visible(page, 'back_button').click();
    await page.keyboard.press('Escape');
    await expect(question(page)).toBeVisible();
    // It needs an answer.
    await page.keyboard.press('Escape');
    // Works only if the second Escape has left the question open. Confirming saves the mark, which
    // the editor shows when it is opened again.
    await page.getByTestId('confirm_button').click();
    await openEditor();
    await openPackage();
    await expect(mark(page, 'Sport')).toBeChecked();
  });

  test('beside the menu of the settings, again after a save that failed', async ({
    start,
    demo,
  }) => {
    const page = await start('tablet', { login: 'viewer' }, '/settings/FavoriteSettings');
    await mark(page, 'Blank').click();
    await page.getByText('Language', { exact: true }).click();
    await expect(question(page)).toBeVisible();
    // One failure: after its message the question has to come back with the edits kept, and the
    // second confirmation gets through.
    await demo.control('POST', 'rules', { path: SAVE, status: 400, times: 1 });
    await page.getByTestId('confirm_button').click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(question(page)).toBeVisible();
    await page.getByTestId('confirm_button').click();
    await expect(question(page)).toHaveCount(0);
    await page.getByText('Favourite channels', { exact: true }).click();
    await expect(mark(page, 'Blank')).toBeChecked();
    await expect(visible(page, 'save_button')).toBeDisabled();
  });

  test('in a browser also before a reload; the way back leads to them', async ({ start }) => {
    const page = await start('web', { login: 'viewer' }, '/settings/FavoriteSettings');
    await mark(page, 'Blank').click();
    // The wait for the dialog begins before the reload that brings it up. The click above matters
    // too, as browsers ask before an unload only once the user has acted on the page.
    const asked = page.waitForEvent('dialog');
    // The timeout lets evaluate return first; a reload within the call would break it off.
    await page.evaluate(() => void setTimeout(() => location.reload()));
    const dialog = await asked;
    expect(dialog.type()).toBe('beforeunload');
    await dialog.dismiss();
    await expect(mark(page, 'Blank')).toBeChecked();

    await page.getByTestId('menu_item_home').click();
    await expect(question(page)).toBeVisible();
    // Going back with the question open leads to the editor with its edits, and going forward asks
    // once more.
    await page.goBack();
    await expect(question(page)).toHaveCount(0);
    await expect(mark(page, 'Blank')).toBeChecked();
    await page.goForward();
    await dontSave(page).click();
    await page.reload();
    await page.goBack();
    await expect(mark(page, 'Blank')).not.toBeChecked();
  });
});

test.describe('by finger', () => {
  test.use({ hasTouch: true });

  test('a long press drags, anything shorter scrolls; a box gets the order of another', async ({
    start,
    demo,
  }) => {
    const page = await start('phone', { login: 'iptv' }, '/home/FavoriteSettings');
    await visible(page, 'device_picker').click();
    await page.getByText('Tavelo Box').click();
    const list = visible(page, 'channel_order').last();
    await expect(handle(page, 'First')).toBeVisible();
    // Playwright's own touchscreen can only tap, so the fingers are sent through the DevTools
    // protocol, which needs a Chromium browser.
    const client = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
      client.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x, y }],
      });
    const { x, y } = await middleOf(handle(page, 'First'));
    const moveTo = async (start: number, end: number) => {
      for (let step = 1; step <= 10; step += 1) {
        // Ten equal steps at a fixed x: a way of 120 pixels goes on by 12 at a time.
        await touch('touchMove', x, start + ((end - start) * step) / 10);
      }
    };

    await touch('touchStart', x, y);
    // The finger rests until the handle reports itself pressed. Moving earlier would scroll the
    // list, as the second touch does, which moves on without waiting.
    await expect(handle(page, 'First')).toHaveAttribute('aria-pressed', 'true');
    await moveTo(y, y + 120);
    await touch('touchEnd');
    await expect(page.getByRole('button', { name: 'First: 3' })).toBeVisible();

    await touch('touchStart', x, y + 200);
    await moveTo(y + 200, y);
    await touch('touchEnd');
    await expect.poll(() => list.evaluate((element) => element.scrollTop)).toBeGreaterThan(0);
    // Nothing else has moved.
    await expect(page.getByRole('button', { name: 'Sport: 5' })).toBeVisible();

    await visible(page, 'favorite_actions').click();
    await page.getByRole('menuitem', { name: 'Copy to another device' }).click();
    await page.getByRole('button', { name: 'Bedroom Box' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    const requests = (await demo.control('GET', 'requests')) as { path: string; query: object }[];
    // Exactly one save is expected, with the order as it was dragged but not saved here: First,
    // number 1, now stands third, hence 2,3,1 at the start.
    expect(requests.filter(({ path }) => path === SAVE).map(({ query }) => query)).toEqual([
      { id: '4', order: '2,3,1,4,5,6,7,9,10,11', toDefault: 'false' },
    ]);

    // The copy saved nothing here.
    await visible(page, 'device_picker').click();
    await page.getByText('Bedroom Box').click();
    await page.getByTestId('cancel_button').last().click();
    await expect(page.getByRole('button', { name: 'First: 3' })).toBeVisible();
    await expect(visible(page, 'save_button')).toBeDisabled();
  });
});
