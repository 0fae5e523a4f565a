import { choose, inDialog, openSystem } from './customers';
import { openNotice } from './jobs';
import { expect, test } from './road';

test('an opened push notice leads to the fault, with its system and customer beneath', async ({
  page,
  road,
  world,
  context,
}) => {
  await road.open();
  await road.signIn();
  await expect(page.getByRole('tab').first()).toBeVisible();

  // The phone that the notice wakes may find its network a moment later.
  await context.setOffline(true);
  const fault = world.cloud.state.faults.all().find(({ code }) => code === '31');
  await openNotice(page, {
    customerId: fault?.customer_id,
    systemId: fault?.system_id,
    faultDetailId: fault?.id,
  });
  await page.waitForTimeout(500);
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'High pressure switch open' })).toBeVisible();
  await expect(page.getByText('Critical Error | Code 31 | Heat Pump')).toBeVisible();
  await expect(page.getByText('Corrective Actions')).toBeVisible();
  await road.picture('fault-details');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Main floor' })).toBeVisible();
  await expect(page.getByRole('button', { name: /31 - High pressure switch open/ })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Amelia Hart' })).toBeVisible();
});

test('what is wrong with a system follows what happens in the house', async ({ page, road, world }) => {
  const { cloud } = world;
  await road.open();
  await road.signIn();
  await openSystem(page, 'Marcus Bell', 'Whole house');
  await expect(page.getByText('No Active Alerts')).toBeVisible();
  await expect(page.getByText('No Active Reminders')).toBeVisible();
  await road.picture('system-well');

  const [system] = cloud.state.systems.all().filter(({ name }) => name === 'Whole house');
  const systemId = system?.id ?? '';
  for (const code of ['31', '12', '22', 'LOC']) cloud.happen('faultRaised', { systemId, code });
  await expect(page.getByText('1 of 2')).toBeVisible();
  await road.picture('system-faults');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('2 of 2')).toBeVisible();
  await expect(page.getByRole('button', { name: /31 - High pressure/ })).toBeVisible();

  cloud.state.faults
    .where('system_id', systemId)
    .filter(({ resolved_at }) => !resolved_at)
    .forEach(({ id }) => cloud.happen('faultResolved', { id }));
  await expect(page.getByText('No Active Alerts')).toBeVisible();

  await page.getByRole('button', { name: 'View History' }).click();
  await expect(page.getByRole('heading', { name: 'Alert History' })).toBeVisible();
  await page
    .getByRole('button', { name: /31 - High pressure/ })
    .first()
    .click();
  await expect(page.getByText('Resolved', { exact: true })).toBeVisible();
  await road.picture('fault-resolved');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Alert History' })).toBeVisible();
  await road.picture('fault-history');

  // Twice the same fault: the second one changes nothing else of the system.
  cloud.happen('faultRaised', { systemId, code: '31' });
  await page.getByRole('button', { name: 'Back' }).click();
  const faults = page.getByRole('button', { name: /31 - High pressure/ });
  await expect(faults).toHaveCount(1);
  await page.getByRole('button', { name: 'View History' }).click();
  await expect(page.getByRole('heading', { name: 'Alert History' })).toBeVisible();
  cloud.happen('faultRaised', { systemId, code: '31' });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(faults).toHaveCount(2);
});

test('an owner renames a system, adds to it and deletes it', async ({ page, road, world }) => {
  const { cloud } = world;
  await road.open();
  await road.signIn();
  await openSystem(page, 'Daniel Okafor', 'Downstairs');
  // The back key closes the sheet of options, not the screen.
  const edit = page.getByText('Edit System');
  await page.getByRole('button', { name: 'More options', exact: true }).click();
  await edit.click({ trial: true });
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(edit).toBeHidden();
  await choose(page, 'Edit System');
  await page.getByLabel('System Name').fill('  Ground floor ');
  await road.picture('system-rename');
  const mend = cloud.fault({ kind: 'unreachable', operation: 'updateSystem' });
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByText('Error updating system.')).toBeVisible();
  mend();
  await page.getByText('Save', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Ground floor' })).toBeVisible();

  await choose(page, 'Thermostat Info', 'More options: Downstairs');
  await expect(page.getByText('Serial Number*')).toBeVisible();
  await road.picture('thermostat-info');
  await page.getByText('Close', { exact: true }).click();

  await page.getByRole('button', { name: 'Add Equipment' }).click();
  await page.getByLabel('Model').click();
  await page.getByRole('radio').first().click();
  await page.getByLabel('Serial Number').fill('F123456');
  // The cloud does what it is asked, but its answers are lost, and then what looks for the outcome.
  const lose = cloud.fault({ kind: 'lostAnswer', operation: 'createEquipment' });
  const part = cloud.fault({ kind: 'unreachable', operation: 'getEquipments' });
  await page.getByText('Add', { exact: true }).click();
  await expect(page.getByText('Network request failed')).toBeVisible();
  await inDialog(page, 'OK').click();
  part();
  await page.getByText('Add', { exact: true }).click();
  await expect(page.getByText('Equipment added successfully')).toBeVisible();
  lose();
  expect(cloud.state.equipment.where('serial_number', 'F123456')).toHaveLength(1);
  await expect(page.getByText('F123456')).toBeVisible();
  await page.getByText('F123456').scrollIntoViewIfNeeded();
  await road.picture('system-equipment');
  const loseAll = cloud.fault({ kind: 'lostAnswer', operation: 'deleteEquipment' });
  await choose(page, 'Delete Equipment', 'More options: Heat Pump');
  await inDialog(page, 'Delete').click();
  await expect(page.getByText('F123456')).toBeHidden();
  await expect(page.getByText('Network request failed')).toBeHidden();
  loseAll();

  await choose(page, 'Delete System');
  await inDialog(page, 'Delete').click();
  await expect(page.getByText('Deleted system successfully')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Daniel Okafor' })).toBeVisible();
  await expect(page.getByText('Ground floor')).toBeHidden();
});

test('a technician on a small phone and a bad network', async ({ page, road, world, context }) => {
  const { cloud } = world;
  await page.setViewportSize({ width: 360, height: 640 });
  // Names at the top of the list are on the screen at once.
  cloud.state.customers.update('customer-3', { last_name: 'Abbas' });
  await road.open();
  await road.signIn('technician@northwind.example');
  const slow = cloud.fault({ kind: 'delay', operation: 'getActiveSystemFaults', milliseconds: 1000 });
  const broken = cloud.fault({ kind: 'unreachable', operation: 'getActiveSystemFaults' });
  await openSystem(page, 'Priya Abbas', 'Main floor');
  await road.picture('system-loading');
  await expect(page.getByText('Failed to get faults')).toBeVisible();
  await expect(page.getByText('Change media filter')).toBeVisible();
  await road.picture('system-failed');
  broken();
  slow();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('No Active Alerts')).toBeVisible();

  await context.setOffline(true);
  await page.getByRole('button', { name: 'View History' }).click();
  await expect(page.getByText('Please make sure you have a stable internet connection')).toBeVisible();
  await road.picture('fault-history-offline');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Error fetching system details')).toBeVisible();
  await expect(page.getByText('Failed to get faults')).toBeVisible();
  await road.picture('system-offline');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'View History' }).click();
  await expect(
    page.getByRole('button', { name: / - / }).first().or(page.getByText('No Alerts found')),
  ).toBeVisible();
  await road.picture('fault-history-small');
});

test('a home that was sold can be looked at only', async ({ page, road }) => {
  await road.open();
  await road.signIn();
  // Her second home, which is the last one listed.
  await openSystem(page, 'Joan Albright', 'Whole house');
  await expect(page.getByText('This Customer May Have Sold Their Home')).toBeVisible();
  await expect(page.getByRole('button', { name: 'More options', exact: true })).toBeHidden();
  await road.picture('system-sold');
});

test('access to a thermostat is asked for, refused and granted', async ({ page, road, world }) => {
  const { cloud } = world;
  const id = 'thermostat-1-1-1';
  cloud.state.thermostats.update(id, { access_level: 'View' });
  await road.open();
  await road.signIn('technician@northwind.example');
  await openSystem(page, 'Amelia Hart', 'Main floor');
  await page.getByRole('button', { name: /Main floor.*°/ }).click();
  await expect(page.getByText('You can view this thermostat.')).toBeVisible();
  await road.picture('thermostat-view');

  await page.getByRole('button', { name: 'Request Edit Access' }).click();
  await road.picture('access-request');
  const mend = cloud.fault({ kind: 'unreachable', operation: 'sendAccessCode' });
  await inDialog(page, 'Send Code').click();
  await expect(page.getByText('Failed to Send Access Code')).toBeVisible();
  await inDialog(page, 'OK').click();
  mend();

  await page.getByRole('button', { name: 'Request Edit Access' }).click();
  await inDialog(page, 'Send Code').click();
  await page.getByLabel('Access code').fill('65432');
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await road.picture('access-code');
  await page.getByLabel('Access code').fill('654321');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Invalid Pin')).toBeVisible();
  await road.picture('access-refused');
  await inDialog(page, 'OK').click();
  cloud.fault({ kind: 'lostAnswer', operation: 'grantPermission' });
  await page.getByLabel('Access code').fill('123456');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText(/^You can view and edit this thermostat until/)).toBeVisible();
  await road.picture('access-granted');

  cloud.happen('thermostatOffline', { id });
  await expect(page.getByText('This thermostat cannot be reached.')).toBeVisible();
  await page.getByRole('button', { name: 'Contact Homeowner' }).click();
  await expect(page.getByText('Call phone')).toBeVisible();
  await page.waitForTimeout(500);
  await road.picture('thermostat-offline');
  await page.getByText('Cancel', { exact: true }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'View performance chart' }).click();
  await expect(page.getByRole('heading', { name: 'Performance Chart' })).toBeVisible();
  await road.picture('thermostat-chart');
});
