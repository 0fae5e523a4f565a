import { type Page, test as base, expect } from '@playwright/test';
import path from 'node:path';
import type { BuildSettings } from '../config/settings';
import { serveApp } from '../dev/appServer';
import { type World, startWorld } from '../dev/world';
import { exportedApp } from './exportApp';

export { expect };

interface Road {
  /** Opens the app of a brand, in a world of this road's own. */
  open(settings?: Partial<BuildSettings>): Promise<void>;
  /** Presses "Sign in" and signs in on the provider's page. */
  signIn(email?: string): Promise<void>;
  /** Leaves a picture of the screen once it has come to rest. */
  picture(name: string): Promise<void>;
}

export const test = base.extend<{ road: Road; world: World }>({
  world: async ({}, use) => {
    process.loadEnvFile(path.join(__dirname, '../.env.example'));
    const world = await startWorld();
    seeAllNews(world);
    await use(world);
    await world.close();
  },
  road: async ({ page, world }, use) => {
    const servers: { close(): Promise<void> }[] = [];
    await use({
      open: async (settings = {}) => {
        const server = await serveApp(exportedApp, { ...world.settings, ...settings });
        servers.push(server);
        await page.goto(server.url);
      },
      signIn: async (email = 'owner@northwind.example') => {
        await page.getByRole('button', { name: 'Sign in' }).click();
        await page.locator(`button[value="${email}"]`).click();
      },
      picture: (name) => picture(page, name),
    });
    await Promise.all(servers.map((server) => server.close()));
  },
});

/** The slides about new features would open over whatever a road is about. */
function seeAllNews({ cloud: { state } }: World) {
  for (const { id } of state.users.all()) state.users.update(id, { seenUpdates: ['android', 'ios'] });
}

async function picture(page: Page, name: string) {
  await page.evaluate(() => document.fonts.ready);
  await page.screenshot({ path: path.join(__dirname, 'pictures', `${name}.png`), animations: 'disabled' });
}
