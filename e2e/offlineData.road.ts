import { button, openNotice } from './jobs';
import { expect, test } from './road';

test('what was stored a moment before a reload is there after it', async ({ page, road, world }) => {
  await road.open();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  // The tools open as soon as the phone holds the equipment, and the page reloads in the same moment.
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (sessionStorage.getItem('reloaded') || !document.body?.textContent.includes('Select a device'))
        return;
      sessionStorage.setItem('reloaded', 'yes');
      location.reload();
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await road.signIn();
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.waitForFunction(() => sessionStorage.getItem('reloaded'));
  world.cloud.fault({ kind: 'error', operation: 'getEquipmentModels' });
  await page.getByRole('tab', { name: 'Tools' }).click();
  await expect(page.getByText('Select a device')).toBeVisible();
});

test('a new profile waits for all that it is made from, and says so', async ({ page, road, world }) => {
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'GetEquipmentSettings' });
  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Axo+ Smart' }).click();
  await page.getByRole('button', { name: /^System Profiles/ }).click();
  const press = (name: string) => button(page, name).click();
  await press('Add');
  for (const side of ['outdoor unit', 'indoor unit']) {
    await page.getByRole('combobox', { name: side }).click();
    await page.getByRole('radio').filter({ visible: true }).first().click();
    await press('Select');
  }
  await press('Continue');
  await expect(page.getByText('Profiles Not On This Phone Yet')).toBeVisible();
  await road.picture('offline-data-awaited');
  await press('OK');
  mend();
  await press('Continue');
  await expect(page.getByText('New Profile', { exact: true })).toBeVisible();
});

test('so does a standard profile that a thermostat is to get', async ({ page, road, world }) => {
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'GetEquipmentSettings' });
  await road.open();
  await road.signIn('installer@northwind.example');
  await expect(page.getByText('Select a device to configure:')).toBeVisible();
  await openNotice(page, { jobId: 'job-1' });
  await button(page, 'apply system profile').click();
  await expect(page.getByText('find installed equipment')).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, /Standard/).click();
  await expect(page.getByText('Profiles Not On This Phone Yet')).toBeVisible();
  await road.picture('offline-data-awaited-for-job');
  await button(page, 'OK').click();
  mend();
  await button(page, /Standard/).click();
  await expect(page.getByRole('button', { name: 'Send to Thermostat' })).toBeVisible();
});
