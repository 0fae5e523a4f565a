import type { Locator, Page } from '@playwright/test';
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

/** The options rise over the screen: a press before they have come to rest would miss them. */
export async function settled(page: Page, option: string): Promise<Locator> {
  const text = page.getByText(option, { exact: true }).last();
  let place = '';
  const rests = async () => {
    const before = place;
    place = JSON.stringify(await text.boundingBox());
    return place === before;
  };
  await expect.poll(rests, { intervals: [100] }).toBe(true);
  return text;
}

/** Chooses from the sheet that a button opens. */
export async function choose(page: Page, option: string, of = 'More options') {
  await page.getByRole('button', { name: of, exact: true }).last().click();
  await (await settled(page, option)).click();
}

export const inDialog = (page: Page, text: string) =>
  page.getByRole('alertdialog').getByText(text, { exact: true });
