import { spawnSync } from 'node:child_process';

test('every document fits the cloud, and the generated types fit the documents', () => {
  const check = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/generate-types.ts', '--check']);
  expect(String(check.stderr)).toBe('');
  expect(check.status).toBe(0);
}, 30_000);
