import { expect, type Page, test } from '@playwright/test';

const openSamples = (page: Page, name: string, face = '') =>
  page.goto(`/?gallery=${encodeURIComponent(name)}${face && `&device=${face}`}`);

test('everything that can be pressed is reached by keyboard and has a name', async ({ page }) => {
  // Every section is found by a blank, and opened.
  await openSamples(page, ' ');
  await expect(page.getByRole('button', { name: 'Open on the theme background' })).toBeVisible();
  const faults = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('button, a, input, [role=button], [role=checkbox]')]
      // Of the PIN boxes the one to fill next takes the focus.
      .filter(
        (control) => !control.matches(':disabled, [aria-disabled=true], [data-testid^=pin_input_]'),
      )
      .filter(
        (control) =>
          control.tabIndex < 0 || !(control.getAttribute('aria-label') || control.textContent),
      )
      .map((control) => control.outerHTML.slice(0, 300)),
  );
  expect(faults).toEqual([]);
});

test('one press on the caret opens once, and a disabled button stays shut', async ({ page }) => {
  await openSamples(page, 'disabled');
  const dropdown = page.getByRole('button', { name: 'Všetky stanice' });
  const pressCaret = async (button: typeof dropdown) => {
    const box = await button.boundingBox();
    if (!box) throw new Error('The button is not drawn');
    await page.mouse.click(box.x + box.width - 15, box.y + box.height / 2);
  };
  await pressCaret(dropdown.first());
  await expect(dropdown.first()).toHaveAttribute('aria-expanded', 'true');
  await pressCaret(dropdown.last());
  await expect(page.getByText('Pressed 0 times')).toBeVisible();
});

test('a PIN typed fast is taken whole and never shown', async ({ page }) => {
  await openSamples(page, 'parental pin', 'phone');
  const boxes = page.getByTestId(/^pin_input_/);
  await expect(boxes.first()).toHaveAttribute('type', 'password');
  await boxes.first().click();
  await page.keyboard.type('1234');
  await expect(page.getByRole('button', { name: 'Odomknuté' })).toBeVisible();
});

for (const face of ['', 'phone']) {
  test(`a menu is used by keyboard alone (${face || 'web'})`, async ({ page }) => {
    await openSamples(page, 'dropdown picker', face);
    const trigger = page.getByRole('button', { name: 'Všetky' }).first();
    await trigger.focus();
    await page.keyboard.press('Enter');
    await page.getByRole('menuitem', { name: 'Športové' }).focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('menu')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Športové' })).toBeVisible();
  });
}
