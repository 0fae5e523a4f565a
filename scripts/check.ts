import { type ChildProcess, spawn } from 'node:child_process';
import path from 'node:path';

process.loadEnvFile(path.join(__dirname, '../.env.example'));

/** Groups run one after the other; the checks of one group run side by side. */
const groups: Record<string, string>[] = [
  {
    lint: 'eslint --quiet .',
    format: 'prettier --check --log-level warn .',
    types: 'tsc --noEmit',
    'unused code': 'knip',
    'native projects': 'tsx scripts/checkNativeProjects.ts',
  },
  { 'unit tests': 'jest --silent --reporters=summary' },
  {
    'Android bundle': 'expo export --platform android --output-dir dist/android',
    'iOS bundle': 'expo export --platform ios --output-dir dist/ios',
  },
  { 'browser roads': 'playwright test --quiet --reporter=dot' },
];

/** The screen that a unit test fails on, by its texts alone; `npx jest FILE` draws it whole. */
const withoutScreens = (output: string): string =>
  output.replace(/^ +\x1b\[36m<.*\n(?:.+\n)*/gm, (screen) => {
    const texts = [...screen.matchAll(/\x1b\[0m(.+)\x1b\[0m/g)].map(([, text]) => text);
    return `    On the screen: ${texts.join(' | ')}\n`;
  });

/** Jest gives a worker half a second to free its memory, which takes a busy machine longer. */
const slowWorker = /^A worker process has failed to exit gracefully.*\n/m;

const running = new Set<ChildProcess>();
process.on('exit', () => running.forEach((child) => child.kill()));
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(1));

function run(name: string, command: string): Promise<boolean> {
  return new Promise((resolve) => {
    const started = Date.now();
    const child = spawn('npx', command.split(' '), { stdio: ['ignore', 'pipe', 'pipe'] });
    running.add(child);
    let output = '';
    child.stdout.on('data', (chunk) => (output += chunk));
    child.stderr.on('data', (chunk) => (output += chunk));
    child.on('close', (code) => {
      running.delete(child);
      const seconds = Math.round((Date.now() - started) / 1000);
      const summary = output.match(/^(Tests:.*| +\d+ passed.*)$/m)?.[0].trim() ?? '';
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s) ${summary}`);
      if (code !== 0) console.log(withoutScreens(output.replace(slowWorker, '')));
      resolve(code === 0);
    });
  });
}

async function main() {
  const results: boolean[] = [];
  for (const group of groups) {
    results.push(...(await Promise.all(Object.entries(group).map(([name, command]) => run(name, command)))));
  }
  const passed = results.filter(Boolean).length;
  console.log(`${passed} passed, ${results.length - passed} failed`);
  process.exit(passed === results.length ? 0 : 1);
}

void main();
