/*
 * Leaves pages open past midnight, or brings one back a day later, and checks that they follow the
 * date without being opened anew. The clock is set before signing in and then moved on by `time`.
 */
import { comeBack, journey } from './attendance';
import { button, expect, signIn, tab, webPage } from './journey';

// Day 3 is Saturday, 13 February 2027, so midnight begins a new week on Sunday the 14th. Day 18 is
// 28 February; the payslip shows the month before the current one and so goes from January to
// February.
for (const { name, screen, day, before, after } of [
  { name: 'logs', screen: 'home/Logs', day: 3, before: '07 Feb 2027 - 13 Feb 2027', after: '14 Feb 2027 - 20 Feb 2027' },
  { name: 'shifts', screen: 'home/Roster', day: 3, before: '07 February 2027', after: '14 February 2027' },
  { name: 'payslip', screen: 'home/Payroll', day: 18, before: 'Jan 2027', after: 'Feb 2027' },
  { name: 'dates of a new resignation', screen: 'profile/SeparationRequest', day: 3, before: '13-Feb-2027', after: '14-Feb-2027' },
])
  journey(`the ${name} of an open page go on to the next day, week or month at midnight`, async ({ page, time }) => {
    await time.startAt('23:50', day);
    await signIn(page, 'Asha Rao');
    await page.goto(`/${screen}`);
    await expect(page.getByText(before, { exact: true })).toBeVisible();
    // From 23:50 this leads to 00:05 of the next day.
    await time.pass({ minutes: 15 });
    await expect(page.getByText(after, { exact: true })).toBeVisible();
    await expect(page.getByText(before, { exact: true })).toHaveCount(0);
  });

journey('the people of a day that ends stay on the page, with the figures of a past day', async ({ page, time }) => {
  await time.startAt('23:50');
  await signIn(page, 'Ravi Menon');
  await tab(page, 'Team').click();
  await button(page, /^North Gate/i).click();
  await button(page, /^No Show [1-9]/).click();
  await time.pass({ minutes: 15 });
  // Who was a No Show while the day lasted counts as Absent once it is over.
  await tab(page, /^Absent [1-9]/).click();
  await expect(button(page, /^Asha Rao/i)).toBeVisible();
});

journey("the firm's home page, brought back the next day, tells of no shift that somebody has forgotten to end", async ({ page, time }) => {
  await time.startAt('22:05');
  await signIn(page, 'Imran Sheikh');
  // The time is stored in UTC: 16:30 and five and a half hours make the 10:00 pm expected below.
  await page.evaluate(() => localStorage.setItem('app:loginTime', '2027-02-10 16:30:00'));
  await page.reload();
  const started = webPage(page).getByText('10 Feb 2027, 10:00 pm');
  await expect(started).toBeVisible();
  await time.pass({ hours: 24 });
  await comeBack(page);
  await expect(started).toHaveCount(0);
});
