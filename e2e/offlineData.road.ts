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

test('an edit that waits outlives an update of the app with other offline tables', async ({
  page,
  road,
  world: { cloud },
}) => {
  const mend = cloud.fault({ kind: 'unreachable', operation: 'UpdateSystemProfile' });
  const openLibrary = async () => {
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByRole('button', { name: 'Axo+ Smart' }).click();
    await page.getByRole('button', { name: /^System Profiles/ }).click();
  };
  await road.open();
  await road.signIn();
  await openLibrary();
  await page.getByRole('button', { name: 'More options: Bungalow, quiet nights', exact: true }).click();
  await page.getByText('Edit Profile').click({ delay: 400 });
  await button(page, 'Continue').click();
  await page.getByPlaceholder('Name').filter({ visible: true }).fill('Written in a cellar');
  await button(page, /^Save$/).click();
  await expect(page.getByText('Written in a cellar', { exact: true })).toBeVisible();

  // As if an older version had written the file.
  await page.evaluate(async () => {
    const store = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('servaline-files');
      request.onsuccess = () => resolve(request.result);
    });
    const statements = ['BEGIN', 'ALTER TABLE "SystemProfile" ADD COLUMN "older" TEXT', 'COMMIT'];
    const transaction = store.transaction('files', 'readwrite');
    const change = statements.map((sql) => ({ sql, runs: [[]] }));
    transaction.objectStore('files').put(change, ['fldx', Date.now(), 0]);
    await new Promise((resolve) => (transaction.oncomplete = resolve));
  });
  await page.reload();
  await openLibrary();
  await expect(page.getByText('Written in a cellar', { exact: true })).toBeVisible();
  mend();
  await page.reload();
  await openLibrary();
  const names = () => cloud.state.systemProfiles.all().map(({ name }) => name);
  await expect.poll(names).toContain('Written in a cellar');
});
