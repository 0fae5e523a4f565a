import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';
import { writeThermostatPages } from '../config/thermostatPages';
import { letFaultsComeAndGo } from './cloud/life';
import { people } from './identity/people';
import { startWorld } from './world';

process.loadEnvFile(path.join(__dirname, '../.env.example'));

const freePort = (wanted: number) =>
  new Promise<number>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(wanted + 1)));
    probe.listen(wanted, () => probe.close(() => resolve(wanted)));
  });

async function main() {
  const world = await startWorld(process.env, true);
  letFaultsComeAndGo(world.cloud);
  writeThermostatPages(path.join(__dirname, '../public'));
  const port = await freePort(8081);
  console.log(`The app opens at http://127.0.0.1:${port}. Sign in as:`);
  for (const { email, role } of people) console.log(`  ${email}  (${role})`);
  console.log(`The phone joins and leaves the thermostat's own network at ${world.thermostat.url}`);

  const expo = spawn(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'start', '--web', '--port', String(port), ...process.argv.slice(2)],
    { stdio: 'inherit', env: world.appEnvironment },
  );
  const stop = () => expo.kill('SIGTERM');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
  process.on('exit', stop);
  expo.on('exit', async (code) => {
    await world.close();
    process.exit(code ?? 0);
  });
}

main().catch((failure) => {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
});
