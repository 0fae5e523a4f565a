import { expect, test } from './road';

test('what was stored a moment before a reload is there after it', async ({ page, road, world }) => {
  await road.open();
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  // The tabs open as soon as the phone holds the equipment, and the page reloads in the same moment.
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (sessionStorage.getItem('reloaded') || !document.querySelector('[role=tab]')) return;
      sessionStorage.setItem('reloaded', 'yes');
      location.reload();
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await road.signIn();
  await page.waitForFunction(() => sessionStorage.getItem('reloaded'));
  world.cloud.fault({ kind: 'error', operation: 'getEquipmentModels' });
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible();
});
