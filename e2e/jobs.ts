import { expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

export async function openJobs(page: Page) {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await button(page, 'Axo+ Smart').click();
  await button(page, /^Cloud Commissioning/).click();
  await button(page, 'OK').click();
  await expect(page.getByText('My jobs')).toBeVisible();
}
