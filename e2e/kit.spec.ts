import { expect, test } from './support/test.ts';

for (const face of ['phone', 'web'] as const) {
  test(`an application on the kit starts with its own settings and theme (${face})`, async ({
    openApp,
  }) => {
    const page = await openApp(face, '/?kit');
    await expect(page.getByRole('heading', { name: 'Kit TV' })).toBeVisible();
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
  await demo.control('POST', 'rules', { path: '/kit/settings', status: 503, times: 4 });
  await page.goto('/?kit&device=phone');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Kit TV' })).toBeVisible();
});
