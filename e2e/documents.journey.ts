/*
 * Follows documents from the profile to the opened or saved file, and counts the calls behind
 * them. A file that was fetched once is used again for saving, a failed fetch is named and can be
 * repeated, and a person without the right never causes a call for a link. The second journey also
 * loses the connection and expects the list to come by itself when it is back.
 */
import { button, callsTo, expect, forgive, goOffline, journey, signIn, tab, unanswered } from './journey';

journey.use({ guardsTaps: true });

journey('a document is viewed, saved, and opened again without another download', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await tab(page, 'Profile').click();
  await button(page, /All your essential documents/).click();
  await button(page, /^My Salary Documents/).click();
  const [download, document] = [button(page, /^Download Salary: Payslip/).first(), button(page, /^Salary: Payslip/).first()];

  // Fails one fetch of the file itself, after its link was given. The next press gets through
  // without the fault being cleared.
  sandbox.control.addFault({ path: '/files/signed/*', status: 500 });
  await document.click();
  await expect(page.getByText("Sorry, we couldn't download the document right now.")).toBeVisible();
  await button(page, 'Ok').click();
  forgive(problems, /status of 500/);

  // Starts to wait before the press. A page that opens at once would otherwise be missed, and the
  // wait would run out.
  const opened = page.context().waitForEvent('page');
  await document.dblclick();
  await opened;
  // The double click must count as one viewing, not two.
  await expect.poll(() => callsTo(sandbox, /\/view$/)).toHaveLength(1);

  await download.click();
  await expect(page.getByText('File Already Downloaded!')).toBeVisible();
  await expect(page.getByText(/^Go to : Downloads\/Payslip[A-Z][a-z]+\d+\.pdf/)).toBeVisible();
  await button(page, 'Ok').click();
  // Two calls for the try that failed, a link and the file, and two for the one that worked. The
  // press on the download button adds none, which would otherwise make more than four.
  expect(callsTo(sandbox, /download-link|signed/)).toHaveLength(4);

  await page.reload();
  await expect(button(page, /^My Certificates Documents/)).toBeVisible();
});

journey('documents that could not be loaded are not missing, and whoever may not have them gets none', async ({ page, sandbox, problems }) => {
  sandbox.control.setMissingRights(['EMPLOYEE_DOCUMENT:DOWNLOAD']);
  await signIn(page, 'Neha Das');
  await button(page, 'Select Language & Continue').click();
  sandbox.control.addFault({ path: '/ess/*', status: 500 });
  await tab(page, 'Profile').click();
  await button(page, /All your essential documents/).click();
  await expect(page.getByRole('alert')).toContainText('Our server is feeling a little down.');
  await button(page, 'Try again').click();
  await button(page, /^My Certificates Documents/).click();
  await button(page, /^Download/).click();
  await expect(page.getByText('Sorry! You do not have permission to access this file!')).toBeVisible();
  await button(page, 'Ok').click();
  // The refusal comes before any call: not even a link was asked for.
  expect(callsTo(sandbox, /download-link/)).toHaveLength(0);

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  // Goes offline after leaving the documents, so that opening them anew has to ask the services
  // without a connection.
  await goOffline(page);
  await button(page, /All your essential documents/).click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed after the connection returns, so the list has to load on its own.
  await expect(button(page, /^My Certificates Documents/)).toBeVisible();
  // Joins both expected kinds of problem into one pattern. `source` gives the text of the
  // expression without its slashes, so it can be put into a new one.
  forgive(problems, new RegExp(`status of 500|${unanswered.source}`));
});
