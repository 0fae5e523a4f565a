import type { Page } from '@playwright/test';
import { expect } from './road';

export const openCustomers = (page: Page) =>
  page.getByRole('tab', { name: 'Customers', exact: true }).click();

export async function openCustomer(page: Page, name: string) {
  await openCustomers(page);
  await page.getByRole('button', { name }).click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
}
