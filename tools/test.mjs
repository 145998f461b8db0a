/**
 * `npm test`: everything that a change must pass. It ends at the first fault; `npm test -- --all` runs
 * on and shows them all.
 */
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { ensureChromium } from './lib/chromium.mjs';
import { exportApp, exportFolder } from './lib/exportApp.mjs';
import { firstLoadBytes, inKilobytes } from './lib/firstLoad.mjs';
import { generateNativeProjects } from './lib/nativeProject.mjs';
import { endAll, endAllOnExit, giveUp, root, run } from './lib/processes.mjs';
import { runSteps } from './lib/runSteps.mjs';
import { setUp } from './lib/setUp.mjs';

/** What the browser may have to load before the first screen. Raise it only with a reason. */
const firstLoadLimit = 600 * 1024;

const reports = join(root, '.cache/reports');

const command = (name, args) => () => run(name, args);

async function unitTests() {
  const report = join(reports, 'unit.json');
  const result = await run('jest', ['--ci', '--maxWorkers=3', '--json', '--outputFile', report]);
  if (result.code !== 0) return result;
  const { numPassedTests } = JSON.parse(readFileSync(report, 'utf8'));
  return { ...result, passed: numPassedTests };
}

async function journeys() {
  const result = await run('tsx', ['e2e/run.ts', '--export', exportFolder('web')]);
  const [, passed] = /^(\d+) passed, \d+ failed$/m.exec(result.output) ?? [];
  return { ...result, passed: Number(passed) };
}

async function firstLoadSize() {
  const bytes = firstLoadBytes(exportFolder('web'));
  const output = `${inKilobytes(bytes)} of at most ${inKilobytes(firstLoadLimit)}, packed`;
  return { code: bytes > firstLoadLimit ? 1 : 0, output, note: output };
}

const types = (platform) => ({
  name: `types for ${platform}`,
  gigabytes: 1.5,
  run: command('tsc', ['--noEmit', '-p', `tsconfig.${platform}.json`]),
});

const bundle = (platform) => ({
  name: `${platform} bundle`,
  cores: 3,
  gigabytes: 3,
  run: () => exportApp(platform),
});

/** Phones' bundles stay readable JavaScript here, so that Node can start them. */
const phoneBundle = (platform) => ({
  ...bundle(platform),
  run: () => exportApp(platform, { args: ['--no-bytecode', '--no-minify'] }),
});

const phoneStart = (platform) => ({
  name: `${platform} start`,
  needs: [`${platform} bundle`],
  gigabytes: 1.5,
  run: command(process.execPath, ['tools/phoneStart/start.mjs', platform]),
});

const nativeProject = (platform) => ({
  name: `native project for ${platform}`,
  run: () => generateNativeProjects(platform),
});

const steps = [
  bundle('web'),
  bundle('gallery'),
  { name: 'format', run: command('prettier', ['--check', '.']) },
  { name: 'texts', run: command('tsx', ['tools/checkTexts.ts']) },
  { name: 'unused code and packages', run: command('knip', ['--no-progress']) },
  types('android'),
  types('ios'),
  types('web'),
  { name: 'lint', gigabytes: 2, run: command('eslint', ['.', '--max-warnings', '0']) },
  { name: 'first-load JavaScript', needs: ['web bundle'], run: firstLoadSize },
  {
    name: 'browser journeys',
    needs: ['web bundle', 'gallery bundle'],
    cores: 4,
    gigabytes: 2,
    run: journeys,
  },
  { name: 'unit tests', cores: 3, gigabytes: 3, run: unitTests },
  phoneBundle('android'),
  phoneBundle('ios'),
  phoneStart('android'),
  phoneStart('ios'),
  nativeProject('android'),
  nativeProject('ios'),
];

function report({ step, result, seconds }) {
  const hasPassed = result.code === 0;
  const details = [
    result.passed !== undefined && `${result.passed} passed`,
    result.note,
    `${Math.round(seconds)} s`,
  ];
  console.log(`${hasPassed ? '✓' : '✗'} ${step.name}: ${details.filter(Boolean).join(', ')}`);
  if (hasPassed) passed += result.passed ?? 1;
  else {
    failed += 1;
    console.log(`\n${result.output.trim()}\n`);
  }
}

let passed = 0;
let failed = 0;
const start = Date.now();

endAllOnExit();
await setUp().then(ensureChromium).catch(giveUp);
mkdirSync(reports, { recursive: true });
await runSteps(steps, { onDone: report, isThorough: process.argv.includes('--all') });
endAll('SIGTERM');
console.log(`\nAfter ${Math.round((Date.now() - start) / 1000)} s:`);
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
