/*
 * Walks through the making and handling of homeowner and commissioning reports in a browser, once
 * as an owner and once as a technician on a small screen with a poor network. Each test opens the
 * app, signs in and goes to a system, where the list of reports and the wizard's entry are found.
 * Faults set through `cloud.fault` make a named operation fail or lag; calling the function it
 * returns ends the fault, while one marked `once` needs no ending. The steps build on each other,
 * so a report has to be saved before it can be read, shared or deleted.
 */
import type { Page } from '@playwright/test';
import { choose, inDialog, openSystem } from './customers';
import { expect, test } from './road';

/**
 * Screens below the open one can stay in the page, so the last match is taken as the button of the
 * top screen. Without `exact` the name would match as part of longer names, in either case of
 * letters.
 */
const next = (page: Page) => page.getByRole('button', { name: 'next', exact: true }).last().click();
/**
 * The title closes the heading after a colon, and `$` refuses a heading that goes on. It enters
 * the pattern unescaped, so a title with signs such as `(` or `?` would have to be escaped first.
 */
const step = (page: Page, title: string) =>
  expect(page.getByRole('heading', { name: new RegExp(`: ${title}$`) })).toBeVisible();

test('an owner makes a report of a system, reads it, shares it and deletes it', async ({
  page,
  road,
  world,
}) => {
  const { cloud } = world;
  await road.open();
  await road.signIn();
  await openSystem(page, 'Amelia Hart', 'Main floor');
  await expect(page.getByText('No Reports Created')).toBeVisible();
  await page.getByText('No Reports Created').scrollIntoViewIfNeeded();
  await road.picture('reports-empty');

  await choose(page, 'Homeowner Report', 'Generate Report');
  await step(page, 'Customer Information');
  await expect(page.getByLabel('Street Address')).toHaveValue('1204 Heights Blvd');
  await expect(page.getByText('Texas')).toBeVisible();
  await road.picture('report-1-customer');
  // Three blanks, not an empty field: a first name made of spaces must be refused just like none.
  await page.getByLabel('First Name').fill('   ');
  await page.getByLabel('City').fill('');
  await next(page);
  await expect(page.getByText('First name is required')).toBeVisible();
  await road.picture('report-1-refused');
  await page.getByLabel('First Name').fill('Amelia');
  await page.getByLabel('City').fill('Houston');
  await next(page);

  await step(page, 'Dealer Information');
  await expect(page.getByLabel('Dealer Name')).toHaveValue('Northwind Comfort');
  await road.picture('report-2-dealer');
  // Typed but not confirmed with "next". Leaving by the browser's back and coming forward again
  // must bring the same value back, so the draft cannot depend on that button.
  await page.getByLabel('Dealer Website').fill('northwind.example/hart');
  await page.goBack();
  await step(page, 'Customer Information');
  await next(page);
  await expect(page.getByLabel('Dealer Website')).toHaveValue('northwind.example/hart');
  await next(page);

  await step(page, 'Equipment Information');
  await expect(page.getByText('Tovrel Axo+ Smart Thermostat')).toBeVisible();
  await road.picture('report-3-equipment');
  await next(page);

  await step(page, 'Notes');
  // A locator looks its element up at each use, so this one still works after the preview has been
  // opened and closed.
  const save = page.getByRole('button', { name: 'save', exact: true });
  await save.click();
  await expect(page.getByText('Report name is required')).toBeVisible();
  await page.getByLabel('Report Name').fill('Spring check 1/2');
  // The full stop does not stay in the field. The first line is then "Charge is god", End and one
  // ArrowLeft stand between "o" and "d", and the typed "o" makes "good". Had the stop stayed, the
  // letter would land after the "d" and give "godo.".
  await page.getByLabel('Notes').pressSequentially('Charge is god.\nNext filter change in three months');
  // "Charge is go|d": a sign that notes cannot hold does not move the caret either.
  for (const key of ['Control+Home', 'End', 'ArrowLeft', ',', 'o']) await page.keyboard.press(key);
  await road.picture('report-4-notes');
  await page.getByRole('button', { name: 'Preview Report' }).click();
  await expect(page.getByLabel('Page 1')).toBeVisible();
  // `picture` waits for fonts and nothing else, so a fixed pause gives the preview time to be
  // drawn.
  await page.waitForTimeout(500);
  await road.picture('report-preview');
  await page.getByRole('button', { name: 'Back' }).last().click();

  const mend = cloud.fault({ kind: 'unreachable', operation: 'generateReport' });
  // The failed save must leave the wizard open with its entries, because the next attempt presses
  // the same button without filling anything in again.
  await save.click();
  await expect(page.getByText('Error while generating report, please try again')).toBeVisible();
  await road.picture('report-save-failed');
  mend();
  // Two quick presses must make one report. A second one would show in the count of its name
  // below.
  await save.dblclick();
  await expect(page.getByText('Report created successfully')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await expect(page.getByText('Spring check 1/2')).toHaveCount(1);
  await page.getByText('Spring check 1/2').scrollIntoViewIfNeeded();
  await road.picture('reports-made');

  const more = 'More options: Spring check 1/2';
  await choose(page, 'Report Details', more);
  await expect(page.getByText('Charge is good\n')).toBeVisible();
  await road.picture('report-details');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await choose(page, 'View Report', more);
  await expect(page.getByLabel('Page 1')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.waitForTimeout(500);

  // The wait starts before the press, as a download that begins earlier would be missed. It is
  // awaited further down.
  const download = page.waitForEvent('download');
  await choose(page, 'Share Report', more);
  // The slash cannot stand in a file name: "Spring check 1/2" turns into "Spring check 1 2".
  // Customer, system and date follow, joined by hyphens.
  expect((await download).suggestedFilename()).toMatch(
    /^Spring check 1 2-Amelia-Hart-Main floor-\d\d-\d\d-\d{4}\.pdf$/,
  );
  await expect(page.getByText('Successfully shared')).toBeVisible();

  await choose(page, 'Delete Report', more);
  await road.picture('report-deletion');
  // Although the answer to the deletion is lost, the owner must read of success and find the list
  // empty, not meet an error.
  cloud.fault({ kind: 'lostAnswer', operation: 'DeleteReport', once: true });
  await inDialog(page, 'Ok').click();
  await expect(page.getByText('Report deleted successfully')).toBeVisible();
  await expect(page.getByText('No Reports Created')).toBeVisible();
});

test('a technician reads on in a long list, on a small phone and a bad network', async ({
  page,
  road,
  world,
}) => {
  const { cloud } = world;
  await page.setViewportSize({ width: 360, height: 640 });
  await road.open();
  await road.signIn('technician@northwind.example');
  // Two faults on one operation: the delay holds the loading state long enough for its picture,
  // then the request fails. Both must be set before the system is opened.
  const slow = cloud.fault({ kind: 'delay', operation: 'getReports', milliseconds: 2500 });
  const broken = cloud.fault({ kind: 'unreachable', operation: 'getReports' });
  await openSystem(page, 'Walter Nguyen', 'Main floor');
  const heading = page.getByRole('heading', { name: 'Reports' });
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await heading.scrollIntoViewIfNeeded();
  await road.picture('reports-loading');
  await refresh.scrollIntoViewIfNeeded();
  await road.picture('reports-failed');
  // Both have to end before the refresh, or it would lag or fail again.
  slow();
  broken();
  await refresh.click();
  // The list is read downwards in two moves; each scroll waits until its entry is in the page.
  await page.getByText('Filter service').last().scrollIntoViewIfNeeded();
  await road.picture('reports-small');
  await page.getByText('New installation').scrollIntoViewIfNeeded();
  await expect(page.getByText('New installation')).toBeVisible();

  const unsigned = cloud.fault({ kind: 'error', operation: 'getReportSignedUrl' });
  await choose(page, 'Share Report', 'More options: New installation');
  await expect(page.getByText('Failed to share report')).toBeVisible();
  unsigned();
  // A network that wants a sign-in answers for the cloud.
  const signIn = {
    contentType: 'text/html',
    body: '<h1>Welcome</h1>',
    headers: { 'access-control-allow-origin': '*' },
  };
  // The page comes with status 200, so the status alone does not tell it from a report. The header
  // in `signIn` lets the app read it across origins; otherwise the browser would block it and a
  // different failure would be tested. `times: 1` leaves the real file to "View Report" below.
  await page.route('**/reports/*.pdf*', (route) => route.fulfill(signIn), { times: 1 });
  await choose(page, 'Share Report', 'More options: New installation');
  await expect(page.getByText('Failed to share report')).toBeVisible();
  await choose(page, 'View Report', 'More options: New installation');
  await expect(page.getByLabel('Page 1')).toBeVisible();
  await page.waitForTimeout(500);
  await road.picture('report-small');
  await page.getByRole('button', { name: 'Back' }).last().click();

  await choose(page, 'Commissioning Report', 'Generate Report');
  await step(page, 'Customer Information');
  await road.picture('report-1-small');
  // Going back from the first step must ask before the wizard is left. "Cancel" in that dialog
  // stays, which the following `next` relies on.
  await page.goBack();
  await expect(page.getByText(/exit the Commissioning Report generation wizard/)).toBeVisible();
  await road.picture('report-cancel');
  await inDialog(page, 'Cancel').click();
  const unread = cloud.fault({ kind: 'unreachable', operation: 'GetOrganization' });
  await next(page);
  await expect(page.getByText('Could not fetch data. Please try again.')).toBeVisible();
  await road.picture('report-2-failed');
  unread();
  // The list of reports below has a button of the same name, so the last one is the wizard's.
  await refresh.last().click();
  // Waits until the fetched data has filled the field, as the picture would otherwise show it
  // blank.
  await expect(page.getByLabel('Report Created by')).not.toHaveValue('');
  await road.picture('report-2-small');
});
