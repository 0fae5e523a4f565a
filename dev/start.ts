import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { writeBrowserFiles } from '../config/browserFiles';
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

/**
 * The navigation's warning of screens that have the name of the tab they are in. The tabs and their first screens share
 * it on purpose: whoever asks for the name from within the tab comes back to its start.
 */
const sharedTabNames =
  /^.*Found screens with the same name nested inside one another\. Check:\n(?:\n(\w+), \1 > \1,?)+\n\n.*\n/gm;

/** The whole app, bundled: whoever opens it then does not wait, and errors come before the address. */
async function bundle(address: string): Promise<void> {
  const page = await fetch(address).then(
    (answer) => answer.text(),
    () => undefined,
  );
  if (page === undefined) {
    await setTimeout(300);
    return bundle(address);
  }
  const script = /<script src="([^"]+)"/.exec(page)?.[1];
  const answer = await fetch(new URL(script?.replaceAll('&amp;', '&') ?? '', address));
  if (!answer.ok) throw new Error('The app could not be bundled.');
}

async function main() {
  console.log('The app is being built...');
  const world = await startWorld(process.env, true);
  letFaultsComeAndGo(world.cloud);
  writeBrowserFiles();
  const port = await freePort(8081);

  const expo = spawn(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'start', '--web', '--port', String(port), ...process.argv.slice(2)],
    { stdio: ['inherit', 'pipe', 'pipe'], env: { FORCE_COLOR: '1', ...world.appEnvironment } },
  );
  const stop = () => expo.kill('SIGTERM');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
  process.on('exit', stop);

  // What the bundler says of itself is of interest only when it fails.
  let preamble: string | undefined = '';
  const show = (chunk: Buffer) => {
    // Each screen is bundled when it is first fetched; that would push the address out of sight.
    const text = String(chunk)
      .replace(/^.*Bundled .* modules?\).*\n/gm, '')
      .replace(sharedTabNames, '');
    if (preamble === undefined) process.stdout.write(text);
    else preamble += text;
  };
  const showPreamble = () => {
    if (preamble) process.stdout.write(preamble);
    preamble = undefined;
  };
  expo.stdout.on('data', show);
  expo.stderr.on('data', show);
  expo.on('exit', async (code) => {
    showPreamble();
    await world.close();
    process.exit(code ?? 0);
  });

  const address = `http://127.0.0.1:${port}`;
  await bundle(address).catch(showPreamble);
  preamble = undefined;
  console.log(`The phone joins and leaves the thermostat's own network at ${world.thermostat.url}`);
  console.log(`The app opens at ${address}\nSign in as:`);
  for (const { email, role } of people) console.log(`  ${email}  (${role})`);
  console.log('A thermostat to add to a job: QRX_204520, or with any other number');
}

main().catch((failure) => {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
});
