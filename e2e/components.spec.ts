/*
 * Checks single components on the app's gallery of samples, without the demo process or a login.
 * Each test opens the samples that a search text finds, optionally for another device, and then
 * uses them by keyboard, mouse or history. Results are read from roles, ARIA attributes, focus and
 * measured boxes, so the tests depend on what a user or a screen reader gets. The samples' own
 * texts, such as a count of presses, tell what a component reported.
 */
import { expect, type Locator, type Page, test } from '@playwright/test';

/**
 * With an empty face the `&&` yields '' and the device is left out. 'parental pin' and 'phone'
 * give `/?gallery=parental%20pin&device=phone`.
 */
const openSamples = (page: Page, name: string, face = '') =>
  page.goto(`/?gallery=${encodeURIComponent(name)}${face && `&device=${face}`}`);

/** Words that go on in the next line without a break between them. */
const findBrokenWords = (page: Page) =>
  page.evaluate(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const broken: string[] = [];
    while (texts.nextNode()) {
      const text = texts.currentNode;
      // The key of a text that only the back end has.
      if (/^[A-Z_.]+$/.test(text.textContent ?? '')) continue;
      // `\p{L}` covers accented letters, so 'Vybrať' is one word. A hyphen ends a word, so a break
      // after it is not reported.
      for (const { 0: word, index } of (text.textContent ?? '').matchAll(/\p{L}+/gu)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        // A range has a rectangle for each line it touches. Rounding keeps tiny differences from
        // counting: tops of 100.2 and 100.4 are one line, 100 and 120 are two.
        const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
        if (lines.size > 1) broken.push(word);
      }
    }
    return broken;
  });

test('everything that can be pressed is reached by keyboard and has a name', async ({ page }) => {
  // Every section is found by a blank, and opened.
  await openSamples(page, ' ');
  // `evaluate` does not wait, so the samples have to be drawn first; an empty page would pass with
  // no faults.
  await expect(page.getByRole('button', { name: 'Open on the theme background' })).toBeVisible();
  // Collects controls that Tab cannot reach or that have neither a label nor text. An input has no
  // text content, so it needs an `aria-label` here. The start of the markup is returned so that a
  // failure shows which control it was.
  const faults = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('button, a, input, [role=button], [role=checkbox]')]
      // Of the PIN boxes the one to fill next takes the focus. What is hidden has another way.
      .filter(
        (control) =>
          !control.matches(':disabled, [aria-disabled=true], [data-testid^=pin_input_]') &&
          !control.closest('[aria-hidden=true]'),
      )
      .filter(
        (control) =>
          control.tabIndex < 0 || !(control.getAttribute('aria-label') || control.textContent),
      )
      .map((control) => control.outerHTML.slice(0, 300)),
  );
  expect(faults).toEqual([]);
  // Without it screen readers read the name of the file.
  await expect(page.locator('img:not([alt])')).toHaveCount(0);
  expect(await findBrokenWords(page)).toEqual([]);
});

test('the space key presses whatever is no link', async ({ page }) => {
  await openSamples(page, ' ');
  const box = page.getByRole('checkbox', { name: 'Vybrať všetko' });
  const isVisible = page.getByRole('switch', { name: 'Heslo' });
  for (const control of [box, isVisible]) {
    // The state is read first and its opposite expected, so the samples may start either way.
    const before = await control.getAttribute('aria-checked');
    await control.press('Space');
    await expect(control).toHaveAttribute('aria-checked', before === 'true' ? 'false' : 'true');
  }
  const option = page.getByRole('radio', { checked: false }).first();
  // The name is kept because the locator looks for an unchecked option at each use: once this one
  // is chosen, `option` would mean another.
  const name = await option.innerText();
  await option.press('Space');
  await expect(page.getByRole('radio', { name })).toBeChecked();
});

test('the list of episodes opens at the current one and closes on Escape', async ({ page }) => {
  await openSamples(page, 'episodes');
  const header = page.getByRole('button', { name: /^380\. epizóda/ }).first();
  await header.press('Enter');
  await expect(header).toHaveAttribute('aria-expanded', 'true');
  // The focus has to move from the header into the list, to the entry marked as current.
  await expect(page.locator(':focus')).toHaveText(/^380\. epizóda/);
  await expect(page.locator(':focus')).toHaveAttribute('aria-current', 'true');
  await page.keyboard.press('Escape');
  await expect(header).toHaveAttribute('aria-expanded', 'false');
});

test('a dialog covers the page, with paragraphs apart and buttons of one width', async ({
  page,
}) => {
  await openSamples(page, 'confirmation dialog', 'phone');
  const dialog = page.getByRole('dialog').first();
  // `boundingBox` gives null for a part that is not visible; throwing here keeps the sums below
  // from running on null.
  const boxOf = async (part: Locator) => {
    const box = await part.boundingBox();
    if (!box) throw new Error('A part of the dialog is not drawn');
    return box;
  };
  const first = await boxOf(dialog.getByText(/^Dostupné miesto/));
  const second = await boxOf(dialog.getByText('Druhý odsek.'));
  // From the bottom of the first paragraph to the top of the second: with y 100, height 40 and y
  // 154 the gap is 14, within the 12 to 16 allowed.
  const gap = second.y - first.y - first.height;
  expect(gap).toBeGreaterThanOrEqual(12);
  expect(gap).toBeLessThanOrEqual(16);
  const confirm = await boxOf(dialog.getByTestId('confirm_button'));
  const cancel = await boxOf(dialog.getByTestId('cancel_button'));
  // The same left edge and width, so the buttons fill one column.
  expect([cancel.x, cancel.width]).toEqual([confirm.x, confirm.width]);
  // Without a share of the page below in it.
  await expect(dialog).toHaveCSS('background-color', 'rgb(0, 0, 0)');
});

test('one press on the caret opens once, and a disabled button stays shut', async ({ page }) => {
  await openSamples(page, 'disabled');
  const dropdown = page.getByRole('button', { name: 'Všetky stanice' });
  // Clicks 15 pixels from the right edge at half height: a button at x 100, 200 wide, is hit at x
  // 285. The mouse is used directly because a locator's click would wait for a disabled button to
  // be enabled.
  const pressCaret = async (button: typeof dropdown) => {
    const box = await button.boundingBox();
    if (!box) throw new Error('The button is not drawn');
    await page.mouse.click(box.x + box.width - 15, box.y + box.height / 2);
  };
  await pressCaret(dropdown.first());
  // If one press counted twice, the list would open and close again, and this would read 'false'.
  await expect(dropdown.first()).toHaveAttribute('aria-expanded', 'true');
  await pressCaret(dropdown.last());
  await expect(page.getByText('Pressed 0 times')).toBeVisible();
});

test('a PIN typed fast is taken whole and never shown', async ({ page }) => {
  await openSamples(page, 'parental pin', 'phone');
  const boxes = page.getByTestId(/^pin_input_/);
  await expect(boxes.first()).toHaveAttribute('type', 'password');
  await boxes.first().click();
  // Typed without a pause, so the focus has to move to the next box before the next digit arrives.
  await page.keyboard.type('1234');
  await expect(page.getByRole('button', { name: 'Odomknuté' })).toBeVisible();
});

// The empty face stands for the web layout, as the title of the test shows.
for (const face of ['', 'phone']) {
  test(`a menu is used by keyboard alone, also in a low window (${face || 'web'})`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 800, height: 300 });
    await openSamples(page, 'dropdown picker', face);
    const trigger = page.getByRole('button', { name: 'Všetky' }).first();
    await trigger.press('Enter');
    const menu = page.getByRole('menu');
    await expect(menu.locator('[aria-current]')).toHaveText('Všetky');
    // In a window 300 pixels high the last entry may lie outside, so focusing it has to scroll the
    // menu until it is wholly in view.
    await page.getByRole('menuitem').last().focus();
    await expect(page.getByRole('menuitem').last()).toBeInViewport({ ratio: 1 });
    await page.getByRole('menuitem', { name: 'Športové' }).press('Space');
    await expect(menu).toBeHidden();
    // The trigger takes the name of the chosen entry, which shows that the choice arrived.
    await expect(page.getByRole('button', { name: 'Športové' })).toBeVisible();
  });
}

test('the PIN dialog of the kit takes fast digits, and the back button closes it', async ({
  page,
}) => {
  await openSamples(page, 'Kit PIN');
  const open = page.getByRole('button', { name: 'Enter the PIN' });
  const dialog = page.getByRole('dialog', { name: 'Enter PIN' });
  await open.click();
  await expect(dialog.getByTestId('text-input-0')).toBeFocused();
  // Going back has to close the dialog and stay on the page; the sample's text below would be gone
  // otherwise.
  await page.goBack();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Closed Locked')).toBeVisible();

  await open.click();
  await expect(dialog.getByTestId('text-input-0')).toBeFocused();
  await page.keyboard.type('1243');
  await expect(dialog.getByText('Incorrect PIN')).toBeVisible();
  // After a refusal the first box has the focus again, so the right PIN can be typed without a
  // click.
  await expect(dialog.getByTestId('text-input-0')).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByText('Accepted Open for a minute')).toBeVisible();
  await expect(dialog).toBeHidden();
});
