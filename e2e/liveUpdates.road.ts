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

test('live updates come back after each way in which the cloud refuses them', async ({
  page,
  road,
  world: { cloud },
}) => {
  await road.open();
  await road.signIn();
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name: 'Amelia Hart' }).click();
  await expect.poll(() => cloud.subscriptionCount).toBeGreaterThan(8);
  await page.waitForTimeout(1000);
  const all = cloud.subscriptionCount;
  const areLost = () => expect.poll(() => cloud.subscriptionCount, { intervals: [20] }).toBe(0);
  const areBack = () => expect.poll(() => cloud.subscriptionCount).toBe(all);

  for (const fault of [
    { kind: 'error', errorType: 'Unauthorized' },
    { kind: 'unauthorized', errorType: 'Unauthorized' },
    { kind: 'error', errorType: 'LimitExceededError' },
  ] as const) {
    const operation = fault.kind === 'error' ? 'onCustomerUpdate' : 'connection';
    cloud.fault({ ...fault, operation, once: true });
    cloud.fault({ kind: 'dropSocket' });
    await areLost();
    await areBack();
  }
});
