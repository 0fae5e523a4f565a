import type { Page } from '@playwright/test';
import { expect } from './road';

export const openCustomers = (page: Page) =>
  page.getByRole('tab', { name: 'Customers', exact: true }).click();

export async function openCustomer(page: Page, name: string) {
  await openCustomers(page);
  await page.getByRole('button', { name }).click();
  await expect(page.getByText('Assigned Techs')).toBeVisible();
}

export async function openSystem(page: Page, customer: string, system: string) {
  await openCustomer(page, customer);
  await page
    .getByRole('button', { name: new RegExp(`^${system}`) })
    .last()
    .click();
  await expect(page.getByRole('heading', { name: system })).toBeVisible();
}

/** Chooses from the sheet that a button opens. Its options can be pressed once they have risen. */
export async function choose(page: Page, option: string, of = 'More options') {
  await page.getByRole('button', { name: of, exact: true }).last().click();
  await page.waitForTimeout(500);
  await page.getByText(option, { exact: true }).last().click();
}

export const inDialog = (page: Page, text: string) =>
  page.getByRole('alertdialog').getByText(text, { exact: true });
