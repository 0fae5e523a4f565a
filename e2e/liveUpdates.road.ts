import { updateCustomer } from '../src/api/documents/customers';
import { expect, test } from './road';

test('a customer on screen catches up with what changed while the connection was lost', async ({
  context,
  page,
  road,
  world,
}) => {
  const rename = (first_name: string) =>
    world.cloud.runAs('admin@northwind.example', updateCustomer, {
      customer: { id: 'customer-1', first_name },
    });
  const shows = (first_name: string) =>
    expect(page.getByRole('heading', { name: `${first_name} Hart` })).toBeVisible();

  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name: 'Amelia Hart' }).click();
  await shows('Amelia');
  await expect.poll(() => world.cloud.subscriptionCount).toBeGreaterThan(8);

  world.cloud.fault({ kind: 'dropSocket' });
  await rename('Dropped');
  await shows('Dropped');

  await context.setOffline(true);
  world.cloud.fault({ kind: 'dropSocket' });
  await rename('Offline');
  await page.waitForTimeout(3000);
  await context.setOffline(false);
  await shows('Offline');
});
