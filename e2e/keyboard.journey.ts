/*
 * Works the app by keys, and checks that a field stays in sight in a window of half the height.
 * The script places the focus and real key presses do the rest, through tabs, tiles, a sheet and a
 * radio inside it.
 */
import { button, expect, journey, signIn, tab } from './journey';

journey('tabs, tiles and choices follow the keyboard, and a sheet gives the focus back', async ({ page }) => {
  const { keyboard } = page;
  await signIn(page, 'Asha Rao');
  await tab(page, 'Profile').focus();
  await keyboard.press('Space');
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Home').focus();
  await keyboard.press('Enter');

  await button(page, 'Attendance').first().focus();
  await keyboard.press('Enter');
  const opener = button(page, 'change North Gate');
  await opener.focus();
  await keyboard.press('Enter');
  const sheet = page.getByRole('dialog');
  const site = sheet.getByRole('radio', { name: 'North Annexe' });
  // Has to be read before the next step moves the focus: on opening, the sheet itself holds it,
  // not one of its choices.
  await expect(sheet).toBeFocused();
  await site.focus();
  await keyboard.press('Space');
  await expect(site).toBeChecked();

  await keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();
});

journey('what is typed into stays in sight when the keyboard takes half of the window', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await page.goto('/home/help');
  for (const name of [/^Leaves/, 'Apply leaves', 'Contact us']) await button(page, name).click();
  const { width, height } = page.viewportSize()!;
  const field = page.getByRole('textbox').last();
  await field.click();
  await page.setViewportSize({ width, height: height / 2 });
  // Ratio 1 asks for the whole field, so one that is cut by the lower edge fails.
  await expect(field).toBeInViewport({ ratio: 1 });
});
