/**
 * Walks the journeys against the exported page, several at a time:
 * `tsx e2e/run.ts [--export folder] [--gallery folder] [text in the journey's name …]`.
 */
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import type { Browser } from 'playwright-core';

import { launchBrowser } from './support/browser';
import { journeys } from './support/journey';
import type { Journey } from './support/journey';
import { closeInTime, startApp } from './support/startApp';
import type { AppOptions, RunningApp } from './support/startApp';

const root = join(__dirname, '..');
const pictures = join(root, '.cache/journeys');
/** Ends a journey that goes round in circles. Each of its steps has a limit of its own, and tells more. */
const limitMs = 240_000;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    export: { type: 'string', default: join(root, '.cache/export/web') },
    gallery: { type: 'string', default: join(root, '.cache/export/gallery') },
    workers: {
      type: 'string',
      default: String(Math.max(1, Math.floor(availableParallelism() / 2))),
    },
  },
});

const fileName = (name: string) => name.replace(/[^\p{L}\p{N}]+/gu, '-');

function needExport(folder: string, command: string) {
  if (existsSync(join(folder, 'metadata.json'))) return;
  throw new Error(`No page in ${folder}. Export it: ${command}`);
}

async function within<T>(task: Promise<T>, ms: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Not done after ${ms / 1000} s`)), ms);
  });
  try {
    return await Promise.race([task, limit]);
  } finally {
    clearTimeout(timer);
  }
}

/** Keeps how the pages looked when the journey failed; answers where. */
async function takePictures(name: string, apps: RunningApp[]): Promise<string[]> {
  mkdirSync(pictures, { recursive: true });
  const taken = await Promise.all(
    apps.map(async ({ page }, index) => {
      const path = join(pictures, `${fileName(name)}-${index + 1}.png`);
      const picture = await page.screenshot({ timeout: 5000 }).catch(() => undefined);
      if (!picture) return [];
      writeFileSync(path, picture);
      return [path];
    }),
  );
  return taken.flat();
}

/** What went wrong; nothing when the journey arrived. */
async function walk(browser: Browser, { name, walk }: Journey): Promise<string | undefined> {
  const apps: RunningApp[] = [];
  const open = async (folder: string, options?: AppOptions) => {
    const app = await startApp(browser, folder, options);
    apps.push(app);
    return app;
  };
  const tools: Parameters<typeof walk>[0] = {
    startApp: (options) => open(values.export, options),
    openGallery: async (path) => {
      needExport(
        values.gallery,
        'APP_ENTRY=gallery npx expo export -p web --output-dir .cache/export/gallery',
      );
      return open(values.gallery, { path: `/${path}` });
    },
  };
  const faults: string[] = [];
  try {
    await within(walk(tools), limitMs);
  } catch (error) {
    faults.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
  }
  faults.push(...apps.flatMap((app) => app.faults.map((fault) => `The page reported: ${fault}`)));
  if (faults.length > 0) {
    faults.push(...(await takePictures(name, apps)).map((path) => `Picture: ${path}`));
  }
  await Promise.all(apps.map((app) => app.close()));
  return faults.length > 0 ? faults.join('\n') : undefined;
}

/** Walks so many at a time; answers those that failed. */
async function walkAll(browser: Browser, chosen: readonly Journey[], workers: number) {
  const waiting = [...chosen];
  const failed: Journey[] = [];
  async function work() {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const start = Date.now();
      const fault = await walk(browser, next);
      const seconds = ((Date.now() - start) / 1000).toFixed(1);
      console.log(`${fault ? '✗' : '✓'} ${next.name} (${seconds} s)`);
      if (!fault) continue;
      console.log(fault.replace(/^/gm, '    '));
      failed.push(next);
    }
  }
  await Promise.all(Array.from({ length: workers }, work));
  return failed;
}

async function main() {
  for (const file of readdirSync(__dirname)) {
    if (file.endsWith('.journey.ts')) await import(join(__dirname, file));
  }
  const chosen = journeys.filter(
    ({ name }) => positionals.length === 0 || positionals.some((text) => name.includes(text)),
  );
  if (chosen.length === 0) throw new Error('No journey has such a name.');
  needExport(values.export, 'npx expo export -p web --output-dir .cache/export/web');
  rmSync(pictures, { recursive: true, force: true });

  const browser = await launchBrowser();
  const workers = Number(values.workers);
  const failed = await walkAll(browser, chosen, workers);
  // A busy computer can spoil a journey once: the second try has more of it. The first fault stays in the log.
  const failedAgain = await walkAll(
    browser,
    failed,
    Math.min(workers, Math.ceil(failed.length / 5)),
  );
  await closeInTime(browser);
  console.log(`${chosen.length - failedAgain.length} passed, ${failedAgain.length} failed`);
  process.exit(failedAgain.length > 0 ? 1 : 0);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
