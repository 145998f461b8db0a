/** `npm run measure`: how heavy and how quick the app is, beside an app of the same SDK with one screen. */
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

import { accounts } from '../backend/accounts';
import { launchBrowser } from '../e2e/support/browser';
import { serveExport } from '../e2e/support/serveExport';
import { startApp } from '../e2e/support/startApp';
import { exportApp, exportFolder } from './lib/exportApp.mjs';
import { firstLoadBytes, firstLoadScripts, inKilobytes } from './lib/firstLoad.mjs';
import { packageSizes } from './lib/packageSizes.mjs';
import { endAllOnExit } from './lib/processes.mjs';
import { exportBareApp } from './measure/bareApp';
import { median, timeToChangeTab, timeToUsableScreen, timeToFirstPaint } from './measure/timing';

const root = join(__dirname, '..');
const rounds = 5;
const listedPackages = 25;
/** The splash's film and its fade, which every start waits for. */
const splashMs = 2500;

type Start = { paint: number; usable: number };

async function startBareApp(browser: Browser, folder: string): Promise<Start> {
  const served = await serveExport(folder);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(served.url);
  const usable = await timeToUsableScreen(page);
  const paint = await timeToFirstPaint(page);
  await page.close();
  served.close();
  return { paint, usable };
}

async function startOurApp(browser: Browser, folder: string): Promise<Start> {
  const app = await startApp(browser, folder);
  const usable = await timeToUsableScreen(app.page);
  const paint = await timeToFirstPaint(app.page);
  await app.close();
  return { paint, usable };
}

/** Every tab is opened twice, as its first opening also builds its screen. */
async function changeTabs(browser: Browser, folder: string) {
  const account = accounts.find(({ userState }) => userState === 'active');
  const { page, close } = await startApp(browser, folder, { account });
  // The main tabs come last on the page, behind those within a screen.
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await tabs.first().waitFor();
  await timeToUsableScreen(page);
  const [open, ...others] = await tabs.all();
  if (!open || others.length === 0) throw new Error('The app shows no tabs to change.');
  const first: number[] = [];
  const again: number[] = [];
  for (const times of [first, again]) {
    for (const tab of others) times.push(await timeToChangeTab(tab));
  }
  await close();
  return { first: median(first), again: median(again) };
}

const inMs = (value: number) => `${Math.round(value)} ms`;

function printRow(title: string, ours: string, bare: string) {
  console.log(`${title.padEnd(44)}${ours.padStart(12)}${bare.padStart(12)}`);
}

async function main() {
  console.log('Building both apps …');
  const { code, output } = await exportApp('web', { args: ['--source-maps', 'external'] });
  if (code !== 0) throw new Error(output);
  const ours = exportFolder('web');
  const bare = await exportBareApp(root);

  const browser = await launchBrowser();
  const ourStarts: Start[] = [];
  const bareStarts: Start[] = [];
  // In turns, so that a busy moment of the machine meets both.
  for (let round = 0; round < rounds; round += 1) {
    ourStarts.push(await startOurApp(browser, ours));
    bareStarts.push(await startBareApp(browser, bare));
  }
  const tabs = await changeTabs(browser, ours);
  await browser.close();

  const middle = (starts: Start[], kind: keyof Start) =>
    inMs(median(starts.map((start) => start[kind])));

  console.log();
  printRow('', 'this app', 'bare app');
  printRow(
    'First-load JavaScript, packed',
    inKilobytes(firstLoadBytes(ours)),
    inKilobytes(firstLoadBytes(bare)),
  );
  printRow('First paint', middle(ourStarts, 'paint'), middle(bareStarts, 'paint'));
  printRow('First usable screen', middle(ourStarts, 'usable'), middle(bareStarts, 'usable'));
  const besideSplash = median(ourStarts.map(({ usable }) => usable)) - splashMs;
  printRow('… apart from the splash itself', inMs(besideSplash), '–');
  printRow('Changing to a tab for the first time', inMs(tabs.first), '–');
  printRow('Changing to a tab again', inMs(tabs.again), '–');

  console.log('\nLargest parts of the first load, each packed alone:');
  const bareSizes = new Map(
    packageSizes(firstLoadScripts(bare)).map(({ name, packedBytes }) => [name, packedBytes]),
  );
  for (const { name, packedBytes } of packageSizes(firstLoadScripts(ours)).slice(
    0,
    listedPackages,
  )) {
    const bareBytes = bareSizes.get(name);
    printRow(name, inKilobytes(packedBytes), bareBytes ? inKilobytes(bareBytes) : '–');
  }
}

endAllOnExit();
main().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
