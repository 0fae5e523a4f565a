import { expect, test } from './road';

test('an opened push notice leads to the fault, with its system and customer beneath', async ({
  page,
  road,
  world,
}) => {
  await road.open();
  await road.signIn();
  await expect(page.getByRole('tab').first()).toBeVisible();

  const fault = world.cloud.state.faults.all().find(({ code }) => code === '31');
  await page.evaluate((notice) => dispatchEvent(new CustomEvent('servaline:notice', { detail: notice })), {
    customerId: fault?.customer_id,
    systemId: fault?.system_id,
    faultDetailId: fault?.id,
  });
  await expect(page.getByRole('heading', { name: 'High pressure switch open' })).toBeVisible();
  await expect(page.getByText('Critical Error | Code 31 | Heat Pump')).toBeVisible();
  await expect(page.getByText('Corrective Actions')).toBeVisible();
  await road.picture('fault-details');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^31 - High pressure switch open/ })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Amelia Hart' })).toBeVisible();
});
