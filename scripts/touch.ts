/** Tells how long the browser build is busy after a tap, on a slow phone: `npm run touch`, or `npm run touch 5` for five runs. */
import { chromium, type Browser, type Page } from '@playwright/test';
import path from 'node:path';
import { serveApp } from '../dev/appServer';
import { startWorld } from '../dev/world';
import exportApp, { exportedApp } from '../e2e/exportApp';

type Tap = [name: string, role: 'tab' | 'button' | 'text', label: string | RegExp];

const back = (from: string): Tap => [`back from ${from}`, 'button', /^(Back|Close)$/];

/** Leads back to where it begins, as it is gone twice. */
const walk: Tap[] = [
  ['Settings tab', 'tab', 'Settings'],
  ['account profile', 'button', /^Account Profile/],
  back('the account profile'),
  ['Locations tab', 'tab', 'Locations'],
  ['Customers tab', 'tab', 'Customers'],
  ['a customer', 'button', /^Amelia Hart/],
  ['a system', 'button', /^Main floor/],
  ['its chart', 'button', 'View performance chart'],
  back('the chart'),
  ['its thermostat', 'button', /^Main floor/],
  back('the thermostat'),
  back('the system'),
  back('the customer'),
  ['Tools tab', 'tab', 'Tools'],
  ['a device', 'button', 'Axo+ Smart'],
  ['profile library', 'button', /^System Profiles/],
  ["a profile's options", 'button', /^More options: Bungalow/],
  ['its settings', 'text', 'Edit Profile'],
  back('its settings'),
  back('the library'),
  ['Cloud Commissioning', 'button', /^Cloud Commissioning/],
  ['job list', 'button', 'OK'],
  back('the job list'),
  back('the device'),
  ['Dashboard tab', 'tab', 'Dashboard'],
];

const SLOWER = 4;
/** The app fetches in this time, in milliseconds, what it has put off at its start. */
const UNTIL_QUIET = 15_000;
const AFTER_TAP = 2_000;

const median = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  args: { name?: string };
  /** What the processor spent on it, in microseconds: other work on this machine hardly counts. */
  tdur?: number;
}

/** Gives the longest task in milliseconds. For megabytes of profiles it is too long: the test browser copies each answer. */
async function tap(browser: Browser, page: Page, [, role, label]: Tap): Promise<number> {
  const found =
    role === 'text' ? page.getByText(label, { exact: true }) : page.getByRole(role, { name: label });
  const target = found.filter({ visible: true }).last();
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  // A look into the page would count as a task of its own: there is none until the app has come to rest.
  await browser.startTracing(page, { categories: ['-*', 'disabled-by-default-devtools.timeline'] });
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.waitForTimeout(AFTER_TAP);
  const trace = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const threads = trace.traceEvents.filter(({ args }) => args.name === 'CrRendererMain');
  const tasks = trace.traceEvents.filter(
    ({ name, pid, tid }) =>
      name === 'RunTask' && threads.some((thread) => thread.pid === pid && thread.tid === tid),
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}

async function run(browser: Browser, url: string): Promise<number[][]> {
  const page = await browser.newPage({
    viewport: { width: 414, height: 736 },
    hasTouch: true,
    locale: 'en-US',
  });
  await page.goto(url);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.locator('button[value="owner@northwind.example"]').click();
  await page.getByRole('tab').first().waitFor();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.waitForTimeout(UNTIL_QUIET);

  const rounds: number[][] = [];
  for (const round of [0, 1]) {
    rounds[round] = [];
    for (const each of walk) rounds[round].push(await tap(browser, page, each));
  }
  await page.context().close();
  return rounds;
}

async function main(): Promise<void> {
  process.loadEnvFile(path.join(__dirname, '../.env.example'));
  exportApp();
  const world = await startWorld();
  const { users } = world.cloud.state;
  // The slides about new features would take the taps.
  for (const { id } of users.all()) users.update(id, { seenUpdates: ['android', 'ios'] });
  const app = await serveApp(exportedApp, world.settings);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

  const runs: number[][][] = [];
  const wanted = Number(process.argv[2] ?? 3);
  while (runs.length < wanted) runs.push(await run(browser, app.url));

  console.log('Longest task in ms: the first time, the second time');
  walk.forEach(([name], index) => {
    const times = [0, 1].map((round) => median(runs.map((rounds) => rounds[round]?.[index] ?? 0)));
    console.log(name.padEnd(30), ...times.map((time) => String(Math.round(time)).padStart(5)));
  });
  process.exit();
}

void main();
