import { existsSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';

import { root, run } from './processes.mjs';

const changedAt = (path) => {
  const file = join(root, path);
  return existsSync(file) ? statSync(file).mtimeMs : 0;
};

async function must(message, command, args, options) {
  console.log(message);
  const { code, output } = await run(command, args, options);
  if (code !== 0) throw new Error(`${command} ${args.join(' ')} failed:\n${output}`);
}

/** Written by npm at the end of an installation. */
const installed = 'node_modules/.package-lock.json';

async function installPackages() {
  if (changedAt(installed) >= changedAt('package-lock.json')) return;
  const isFirst = changedAt(installed) === 0;
  await must(
    isFirst ? 'Installing packages (about a minute) …' : 'Updating packages …',
    'npm',
    [isFirst ? 'ci' : 'install', '--no-audit', '--no-fund'],
    // A production setting of the shell would leave out the tools.
    { env: { NODE_ENV: 'development' } },
  );
  const now = new Date();
  utimesSync(join(root, installed), now, now);
}

async function makeWebFonts() {
  const script = 'tools/makeWebFonts.mjs';
  const made = changedAt('public/fonts/pretendard.css');
  if (made > changedAt(script) && made > changedAt('node_modules/pretendard')) return;
  await must('Preparing the typeface for the browser …', process.execPath, [script]);
}

/** Brings a fresh or outdated clone to the point where every command works. */
export async function setUp() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    throw new Error(`Node 20.19 or newer is needed; this is ${process.version}.`);
  }
  await installPackages();
  await makeWebFonts();
}
