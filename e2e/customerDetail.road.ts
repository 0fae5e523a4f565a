import type { Page } from '@playwright/test';
import { expect, test } from './road';

const amelia = 'Amelia Hart';

async function openCustomer(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name }).click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
}

test('an owner looks after a customer', async ({ page, road }) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, amelia);
  await road.picture('customer');
});
