import {
  ADD_JOB_THERMOSTAT,
  COMPLETE_VERIFY_CHARGE,
  DELETE_JOB,
  GET_JOB_REPORT_SIGNED_URL,
  JOB_THERMOSTAT_RUN_TEST,
  JOB_THERMOSTAT_VERIFY_CHARGE,
  LIST_JOBS,
  LIST_JOB_TASKS,
  ON_JOB_THERMOSTAT_REMOTE_ACCESS,
  ON_RUN_CHARGE,
  REQUEST_REMOTE_ACCESS,
  VERIFY_THERMOSTAT_STATUS,
} from '../../src/api/documents';
import { type RunningCloud, startCloud } from '.';
import { clientOf } from './testClient';

let cloud: RunningCloud;
const { ask, connect } = clientOf(() => cloud);

beforeAll(async () => {
  cloud = await startCloud();
});
beforeEach(() => {
  cloud.reset();
  cloud.clock.run(0);
});
afterAll(() => cloud.close());

const pass = (seconds: number) => cloud.clock.advance(seconds * 1000);
async function add(certificate_id: string): Promise<string> {
  const input = { job_id: 'job-1', certificate_id, is_zone_board: false, is_zone_1: false };
  const { data } = await ask(ADD_JOB_THERMOSTAT, { input }, 'installer');
  return data.addJobThermostat?.id ?? '';
}
const verify = async (job_thermostat_id: string) => {
  const { data } = await ask(VERIFY_THERMOSTAT_STATUS, { job_thermostat_id, step: 'system_test' });
  return data.verifyThermostatStatus;
};
const taskOf = async (id: string) =>
  (await ask(LIST_JOB_TASKS, { job_id: 'job-1' })).data.listJobTasks?.find((task) => task.id === id);

test('a thermostat goes the courses that its identifier names', async () => {
  const id = await add('QRX_LATE_DECLINES_SEARCHES_7');
  expect(await verify(id)).toMatchObject({ is_thermostat_online: false });
  pass(25);
  expect(await verify(id)).toMatchObject({ is_thermostat_online: true, is_thermostat_remote_access: false });

  const live = connect();
  await live.next();
  live.start('a', ON_JOB_THERMOSTAT_REMOTE_ACCESS, { id });
  await live.next();
  const answers = [];
  for (const _ of ['first', 'second']) {
    await ask(REQUEST_REMOTE_ACCESS, { job_thermostat_id: id });
    await ask(REQUEST_REMOTE_ACCESS, { job_thermostat_id: id });
    pass(8);
    for (const _push of ['asked', 'answered']) {
      const { payload } = (await live.next()) as { payload: { data: Record<string, unknown> } };
      answers.push(payload.data.onJobThermostatUpdateRemote);
    }
  }
  live.close();
  expect(answers).toMatchObject(
    ['Waiting', 'NoAccess', 'Waiting', 'FullAccess'].map((status) => ({ remote_access_status: status })),
  );

  expect(await verify(id)).toMatchObject({ is_equipment_ready: false, equipments: [] });
  pass(12);
  expect(await verify(id)).toMatchObject({ is_equipment_ready: false, equipments: [{ type: 'Outdoor' }] });
  pass(12);
  expect(await verify(id)).toMatchObject({ is_equipment_ready: true, equipment_tonnage: 3 });
});

test('a test that failed is repeated, and an accepted charge gives the reports', async () => {
  const id = await add('QRX_READY_FAILS_8');
  const runTest = () => ask(JOB_THERMOSTAT_RUN_TEST, { input: { job_thermostat_id: id, weight: '8' } });
  const verifyCharge = () =>
    ask(JOB_THERMOSTAT_VERIFY_CHARGE, { input: { job_thermostat_id: id, skip_status: false } });

  expect((await verifyCharge()).errors?.[0]?.message).toBe('System test required for startup.');
  for (const status of ['failed', 'completed']) {
    const [first, second] = [await runTest(), await runTest()];
    expect(second.data.jobThermostatRunTest?.id).toBe(first.data.jobThermostatRunTest?.id);
    pass(45);
    expect((await taskOf(id))?.system_tests?.[0]).toMatchObject({ weight: '8', status: { name: status } });
  }

  await verifyCharge();
  pass(30);
  expect((await taskOf(id))?.run_charges?.[0]).toMatchObject({
    status: { name: 'stopped' },
    message: 'System Test Failed',
  });

  const charge = (await verifyCharge()).data.jobThermostatVerifyCharge?.id ?? '';
  const live = connect();
  await live.next();
  live.start('a', ON_RUN_CHARGE, { id: charge });
  await live.next();
  pass(3);
  expect(await live.next()).toMatchObject({ payload: { data: { onRunCharge: { charge_status: 1 } } } });
  live.close();
  pass(30);
  const input = { id: charge, job_thermostat_id: id, verify_charge_status: 'complete' as const };
  expect((await ask(COMPLETE_VERIFY_CHARGE, { input })).data.completeVerifyCharge).toMatchObject({
    charge_status: 6,
    current_sub_cool: 11,
    status: { name: 'completed' },
  });
  const again = await ask(COMPLETE_VERIFY_CHARGE, { input });
  expect(again.errors?.[0]?.message).toBe('Sorry, Charge verification not running for this thermostat.');

  const reports = (await taskOf(id))?.job_reports ?? [];
  expect(reports.map(({ type }) => type)).toEqual(['dealer_report', 'home_owner']);
  const signed = await ask(GET_JOB_REPORT_SIGNED_URL, { job_reportId: reports[0]?.id ?? '' });
  const address = signed.data.getReportSignedUrl ?? '';
  expect(address).toMatch(/CommissioningReport-.+\.pdf/);
  expect(await (await fetch(address)).text()).toMatch(/^%PDF/);
});

test('a job holds a thermostat once, and belongs to its organisation', async () => {
  expect(await add('QRX_204519')).not.toBe('');
  expect(await add('QRX_204519')).toBe('');
  expect((await ask(LIST_JOBS, {}, 'neighbour')).data.listJobs?.items).toEqual([]);
  expect((await ask(DELETE_JOB, { id: 'job-1' }, 'neighbour')).errors).toHaveLength(1);
  expect((await ask(LIST_JOBS, {})).data.listJobs?.items).toHaveLength(3);
});
