import type { JobTask } from '@/store/jobRecords';
import { hasReport, stepRows } from './steps';

const run = (name: string) => [{ id: '1', status: { name } }];
const texts = (task: Partial<JobTask>) => stepRows(task).map(({ text }) => text);

it('says how far each step is, also for a thermostat without any run', () => {
  const profile = [{ id: '1', name: 'Quiet nights', status: { name: 'completed' } }];
  const task = { apply_profiles: profile, system_tests: run('running'), run_charges: run('failed') };
  expect(texts(task)).toEqual(['profile : Quiet nights', 'system test running', 'verify charge failed']);
  const skipped = [{ id: '1', status: { name: 'completed' }, skip_status: true }];
  expect(texts({ system_tests: skipped, run_charges: skipped }).slice(1)).toEqual([
    'system test skipped',
    'verify charge skipped',
  ]);
  expect(texts({})).toEqual(['apply system profile', 'run system test', 'verify charge']);
  expect(texts({ apply_profiles: run('failed'), system_tests: run('paused') })).toEqual([
    'apply system profile',
    'run system test',
    'verify charge',
  ]);
});

it.each<[string, Partial<JobTask>, number]>([
  ['the only thermostat', { is_zone_board: false, is_zone_1: false }, 3],
  ['the one of zone 1', { is_zone_board: true, is_zone_1: true }, 3],
  ['another zone', { is_zone_board: true, is_zone_1: false }, 1],
  ['a furnace on its own', { is_standalone_furnace_supported: true }, 1],
])('offers the tests and their report to what can be tested: %s', (_, task, rows) => {
  expect(stepRows(task)).toHaveLength(rows);
  expect(hasReport({ ...task, job_reports: [{ id: '1' }] })).toBe(rows === 3);
});
