/**
 * Starts a phone's bundle in Node, with native code that does nothing: it loads every screen's code and
 * draws the first one. `node tools/phoneStart/start.mjs android`, after the bundle has been exported.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';

import { exportFolder } from '../lib/exportApp.mjs';
import { root } from '../lib/processes.mjs';
import { compile } from './compile.mjs';
import { fakePhone } from './fakePhone.mjs';
import { nativeNames } from './nativeNames.mjs';

const [, , platform] = process.argv;
/** On the first screen of somebody without an account. */
const greeting = '시작하기';
const patience = 20_000;

const folder = join(exportFolder(platform), '_expo/static/js', platform);
const bundle = join(folder, readdirSync(folder).find((file) => file.endsWith('.js')) ?? '');
const { getConfig } = createRequire(join(root, 'package.json'))('expo/config');

const faults = [];
const names = nativeNames(platform);
const phone = fakePhone({
  isDefined: (name) => names.has(name),
  appConfig: getConfig(root, { isPublicConfig: true }).exp,
  onFault: (message, stack) =>
    faults.push(
      [
        message,
        ...stack.map(({ methodName, lineNumber }) => `    ${methodName}:${lineNumber}`),
      ].join('\n'),
    ),
});
process.on('uncaughtException', (error) => faults.push(error.stack));
process.on('unhandledRejection', (error) => faults.push(error?.stack ?? error));

const textsOf = ({ props, children }) => [props.text, ...children.flatMap(textsOf)].filter(Boolean);
const texts = () => phone.drawn.root.flatMap(textsOf);
const isGreeting = () => texts().includes(greeting);

async function start() {
  const { code, output } = await compile(bundle);
  if (code !== 0) throw new Error(output);
  vm.runInContext(readFileSync(bundle, 'utf8'), vm.createContext(phone.scope));
  if (faults.length === 0) phone.start();
  const end = Date.now() + patience;
  while (faults.length === 0 && !isGreeting() && Date.now() < end) await sleep(100);
  if (faults.length === 0 && !isGreeting())
    throw new Error(`Instead of "${greeting}" the app shows: ${texts().join(' ')}`);
}

await start().catch((error) => faults.push(error.stack));
if (faults.length > 0) console.error(faults.slice(0, 5).join('\n\n'));
process.exit(faults.length > 0 ? 1 : 0);
