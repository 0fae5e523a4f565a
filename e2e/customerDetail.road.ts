import { deleteCustomer, updateCustomer } from '../src/api/documents/customers';
import { deleteLocation, updateLocation } from '../src/api/documents/locations';
import { choose, openCustomer, openCustomers, openSystem, settled } from './customers';
import { expect, test } from './road';

test('an owner edits a customer while a colleague does too, then finds, calls and writes to them', async ({
  page,
  road,
  world,
  context,
}) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Amelia Hart');
  await road.picture('customer');
  await page.getByRole('button', { name: /^Main floor/ }).click();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await settled(page, 'Delete Customer');
  await road.picture('customer-options');
  await page.getByText('Edit Customer', { exact: true }).click();

  await page.getByLabel('Last Name').fill('Hart-Bell');
  await page.getByLabel('Phone Number').fill('713555');
  await world.cloud.runAs('admin@northwind.example', updateCustomer, {
    customer: { id: 'customer-1', first_name: 'Amy' },
  });
  await expect(page.getByLabel('First Name')).toHaveValue('Amy');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Enter a valid phone number')).toBeVisible();
  await road.picture('customer-edit-refused');

  await page.getByLabel('Phone Number').fill('7135550199');
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'updateCustomer' });
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Network request failed')).toBeVisible();
  await road.picture('customer-edit-failed');
  mend();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Amy Hart-Bell' })).toBeVisible();
  await expect(page.getByText('+1 (713) 555-0199').first()).toBeVisible();
  await road.picture('customer-edited');

  await context.route('https://www.google.com/**', (route) => route.fulfill({ body: '' }));
  const map = context.waitForEvent('page');
  await choose(page, 'Get Directions', 'More options: 1204 Heights Blvd');
  expect((await map).url()).toMatch(/destination=29\.\d+%2C-95\.\d+$/);

  // Kept from the browser, which has no app to hand them to and may then ignore the next one.
  const handedOver: string[] = [];
  await page.exposeFunction('handOver', (address: string) => handedOver.push(address));
  await page.evaluate(`navigation.addEventListener('navigate', (event) => {
    event.preventDefault();
    handOver(event.destination.url);
  })`);
  for (const [contact, address] of [
    ['Call +1 (713) 555-0199', 'tel:+17135550199'],
    ['Send Text to +1 (713) 555-0199', 'sms:+17135550199'],
    ['Send Email to amelia.hart@example.com', 'mailto:amelia.hart@example.com'],
  ] as const) {
    await page.getByRole('button', { name: contact }).click();
    await expect.poll(() => handedOver.at(-1)).toBe(address);
  }
});

test('an owner assigns the team', async ({ page, road, world }) => {
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Amelia Hart');
  const assigned = () => world.cloud.state.customers.get('customer-1')?.assigned_users;

  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Rita Moreno' })).toBeVisible();
  await road.picture('team');
  // The next change waits for one that is still being saved, also when the sheet was closed meanwhile.
  world.cloud.fault({
    kind: 'delay',
    operation: 'assignUsersToCustomer',
    milliseconds: 3000,
    once: true,
  });
  await page.getByRole('button', { name: 'Rita Moreno' }).click();
  await page.getByText('Cancel', { exact: true }).click();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('textbox').or(page.getByRole('search')).fill('jo');
  await page.getByRole('button', { name: 'Malik Jones' }).click();
  await expect(page.getByRole('button', { name: 'Delete Malik Jones' })).toBeVisible();
  await road.picture('team-assigned');
  expect(assigned()).toEqual(['user-rita', 'user-malik']);
  await page.getByRole('button', { name: 'Delete Rita Moreno' }).click();
  await expect(page.getByRole('button', { name: 'Delete Rita Moreno' })).toBeHidden();
  expect(assigned()).toEqual(['user-malik']);
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByText('Malik Jones')).toBeVisible();
  await road.picture('customer-with-team');
});

test('homes are changed and deleted, and then the customer', async ({ page, road, world }) => {
  // Names at the top of the list are on the screen at once.
  world.cloud.state.customers.update('customer-3', { last_name: 'Abbas' });
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Priya Abbas');
  const optionsOfKaty = 'More options: 905 Cottage Oak Ln';
  await page.getByRole('button', { name: optionsOfKaty }).click();
  await settled(page, 'Delete Location');
  await road.picture('location-options');
  await page.getByText('Edit Location', { exact: true }).click();
  await page.getByLabel('Address line 2').fill('Unit 4');
  await page.getByLabel('Postal Code').fill('nowhere');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Please enter a valid address.')).toBeVisible();
  await road.picture('location-refused');
  await page.getByLabel('Postal Code').fill('77494');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('905 Cottage Oak Ln,Unit 4')).toBeVisible();
  await road.picture('location-edited');
  const [home] = world.cloud.state.locations.where('customer_id', 'customer-3');
  expect(home).toMatchObject({ zip_code: '77494', latitude: expect.any(Number) });

  // The cloud deletes, but its answers are lost.
  for (const operation of ['deleteLocation', 'deleteCustomer']) {
    world.cloud.fault({ kind: 'lostAnswer', operation });
  }
  await choose(page, 'Delete Location', optionsOfKaty);
  await page.getByRole('alertdialog').getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Deleted location successfully!')).toBeVisible();
  await expect(page.getByText('905 Cottage Oak Ln,Unit 4')).toBeHidden();
  await expect(page.getByText('41 Seawall Ct,')).toBeVisible();

  await choose(page, 'Delete Customer');
  await settled(page, 'Delete');
  await road.picture('customer-deletion');
  await page.getByRole('alertdialog').getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Deleted customer successfully!')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Active Customers' })).toBeVisible();
  expect(world.cloud.state.customers.get('customer-3')).toBeUndefined();
});

test('a technician sees the team and cannot delete', async ({ page, road }) => {
  await road.open();
  await road.signIn('technician@northwind.example');
  await openCustomer(page, 'Joan Albright');
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeHidden();
  await road.picture('customer-sold-home');
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await expect(page.getByText('Edit Customer')).toBeVisible();
  await expect(page.getByText('Delete Customer')).toBeHidden();
});

test('whoever types is told when a colleague deletes what it is about', async ({ page, road, world }) => {
  const { cloud } = world;
  cloud.state.customers.update('customer-3', { last_name: 'Abbas' });
  const [katy, galveston] = cloud.state.locations.where('customer_id', 'customer-3');
  const remove = (document: string, id = '') => cloud.runAs('admin@northwind.example', document, { id });
  /** The typed text stays behind the words. */
  const read = async (words: string, field: string, typed: string) => {
    await expect(page.getByText(words)).toBeVisible();
    await expect(page.getByLabel(field)).toHaveValue(typed);
    await road.picture(`deleted-${field.replaceAll(' ', '-').toLowerCase()}`);
    await page.getByRole('alertdialog').getByText('Ok', { exact: true }).click();
    await expect(page.getByLabel(field)).toBeHidden();
  };
  await road.open();
  await road.signIn('technician@northwind.example');
  await openSystem(page, 'Priya Abbas', 'Beach house');
  await choose(page, 'Edit System');
  await page.getByLabel('System Name').fill('Boat house');
  await remove(deleteLocation, galveston?.id);
  await read('This system has been deleted.', 'System Name', 'Boat house');
  await expect(page.getByRole('heading', { name: 'Priya Abbas' })).toBeVisible();

  await choose(page, 'Edit Location', 'More options: 905 Cottage Oak Ln');
  await page.getByLabel('City').fill('Fulshear');
  await remove(deleteLocation, katy?.id);
  await read('This location has been deleted.', 'City', 'Fulshear');

  await choose(page, 'Edit Customer');
  await page.getByLabel('First Name').fill('Priyanka');
  await remove(deleteCustomer, 'customer-3');
  await read('This customer has been deleted.', 'First Name', 'Priyanka');
  await expect(page.getByRole('tab', { name: 'Active Customers' })).toBeVisible();

  cloud.state.customers.update('customer-1', { email: null });
  await page.getByRole('button', { name: 'Amelia Hart' }).click();
  await expect(page.getByText('This customer has no e-mail address')).toBeVisible();
  await road.picture('customer-incomplete');
  await page.getByRole('alertdialog').getByText('Ok', { exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Active Customers' })).toBeVisible();
});

test('a customer without a network and without a system', async ({ page, road, world }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  world.cloud.state.customers.update('customer-1', {
    first_name: 'Wilhelmina-Alexandrina',
    last_name: 'Aaltonen-Wolfeschlegelsteinhausen',
    email: 'wilhelmina.wolfeschlegelsteinhausen@example.com',
  });
  world.cloud.state.locations.where('customer_id', 'customer-1').forEach(({ id }) => {
    world.cloud.state.systems
      .where('location_id', id)
      .forEach((system) => world.cloud.state.systems.remove(system.id));
    world.cloud.state.locations.remove(id);
  });
  await road.open({ brand: 'Orvik' });
  await road.signIn('orvik.owner@northwind.example');
  await openCustomers(page);
  const row = page.getByRole('button', { name: 'Wilhelmina' });
  await expect(row).toBeVisible();

  const answer = world.cloud.fault({ kind: 'delay', operation: 'getCustomer', milliseconds: 1000 });
  const mend = world.cloud.fault({ kind: 'unreachable', operation: 'getCustomer' });
  await row.click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await road.picture('customer-loading');
  await expect(page.getByText('Network request failed')).toBeVisible();
  await road.picture('customer-failed');
  mend();
  answer();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('No system found')).toBeVisible();
  await road.picture('customer-without-system');

  const offline = world.cloud.fault({ kind: 'unreachable' });
  await page.getByRole('button', { name: 'Sync Account' }).click();
  await expect(page.getByText('Network request failed')).toBeVisible();
  await road.picture('customer-offline');

  // What was read stays on the screen when it cannot be read again.
  await page.getByRole('tab', { name: 'Settings' }).click();
  await openCustomers(page);
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await expect(page.getByText('No system found')).toBeVisible();
  await road.picture('customer-stale');
  offline();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeHidden();
});

test('what two people change of one home at the same time stays, and a deleted one is not built on', async ({
  page,
  road,
  world: { cloud },
}) => {
  const colleague = 'admin@northwind.example';
  const [home] = cloud.state.locations.where('customer_id', 'customer-1');
  await road.open();
  await road.signIn();
  await openCustomer(page, 'Amelia Hart');
  await choose(page, 'Edit Location', 'More options: 1204 Heights Blvd');
  await page.getByLabel('Address line 2').fill('Apt 4');
  const correction = { address_1: '1206 Heights Blvd', zip_code: '77009', latitude: 29.81 };
  await cloud.runAs(colleague, updateLocation, { location: { id: home?.id, ...correction } });
  await expect(page.getByLabel('Address line 1')).toHaveValue('1206 Heights Blvd');
  await road.picture('location-corrected-meanwhile');
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('1206 Heights Blvd,Apt 4')).toBeVisible();
  expect(cloud.state.locations.get(home?.id ?? '')).toMatchObject({ ...correction, address_2: 'Apt 4' });

  await page.getByRole('button', { name: 'Add System' }).click();
  const offered = page.getByRole('radio', { name: '1206 Heights Blvd' });
  await offered.click();
  await cloud.runAs(colleague, deleteLocation, { id: home?.id });
  await expect(offered).toBeHidden();
  await road.picture('wizard-location-deleted');
});
