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
