import { expect, type Page } from '@playwright/test';
import type { World } from '../dev/world';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

export async function openJobs(page: Page) {
  await page.getByRole('tab', { name: 'Tools' }).click();
  await button(page, 'Axo+ Smart').click();
  await button(page, /^Cloud Commissioning/).click();
  await button(page, 'OK').click();
  await expect(page.getByText('My jobs')).toBeVisible();
}

/** A push notice that the user presses. */
export const openNotice = (page: Page, notice: object) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('servaline:notice', { detail })), notice);

export async function openFaultNotice(page: Page, { cloud }: World) {
  const fault = cloud.state.faults.all().find(({ code }) => code === '31');
  const { customer_id: customerId, system_id: systemId, id: faultDetailId } = fault ?? {};
  await openNotice(page, { customerId, systemId, faultDetailId });
  await expect(page.getByRole('heading', { name: 'High pressure switch open' })).toBeVisible();
}
