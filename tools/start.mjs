/** `npm start`: the local server and the app in the browser, until Ctrl+C. */
import { existsSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { openBrowser } from './lib/openBrowser.mjs';
import { freePort } from './lib/ports.mjs';
import { endAll, endAllOnExit, root, start } from './lib/processes.mjs';
import { setUp } from './lib/setUp.mjs';

const wantedPorts = { backend: 4010, app: 8081 };

function readSettings() {
  // The first file that names a setting wins, and the shell's own come before all files.
  for (const name of ['.env.local', '.env']) {
    const file = join(root, name);
    if (existsSync(file)) process.loadEnvFile(file);
  }
}

/** The local server and the app have to agree on it. */
const developerCode = () => process.env.DEVELOPER_CODE || '0000';

/** Lead the app to the local server, unless the settings name another one. */
const localSettings = (backendUrl) => ({
  BASE_URL: backendUrl,
  BASE_URL_JP: backendUrl,
  GEO_URL: backendUrl,
  WEB_URL: backendUrl,
  WEB_API_URL: backendUrl,
  PAYMENT_WEB_URL: backendUrl,
  LIQUID_APPLICANT_SCRIPT_URL: `${backendUrl}/identity-check/script.js`,
  LIQUID_APPLICANT_API_URL: `${backendUrl}/identity-check/applicants`,
  // Its chat knows the local server's members alone.
  ...(!process.env.BASE_URL && { CHAT_SERVICE_URL: backendUrl }),
  IS_LOCAL: 'true',
  BUILD_ENV: 'dev',
  UPDATE_CHANNEL: 'development',
  DEVELOPER_CODE: developerCode(),
  SMS_SENDER_NUMBER: '02-0000-0000',
});

async function choosePort(name, setting) {
  const wanted = Number(process.env[setting] || wantedPorts[name]);
  const port = await freePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is in use: the ${name} takes ${port}.`);
  return port;
}

/** Passes on what a program prints, line by line, so that two programs don't mix within a line. */
function print(child, isWorthReading = () => true) {
  for (const stream of [child.stdout, child.stderr]) {
    createInterface({ input: stream }).on('line', (line) => {
      if (isWorthReading(line)) console.log(line);
    });
  }
}

function endWith(child, name) {
  child.once('error', (error) => fail(`The ${name} could not be started: ${error.message}`));
  child.once('exit', (code) => fail(`The ${name} has ended (${code ?? 'stopped'}).`));
}

let isEnding = false;

function fail(message) {
  if (isEnding) return;
  isEnding = true;
  console.error(message);
  endAll('SIGTERM');
  process.exitCode = 1;
  setTimeout(() => process.exit(), 500);
}

/** Remarks of packages about themselves, which tell nobody how the app is doing. */
const isAboutTheApp = (line) =>
  !/\[expo-iap\]|React Native DevTools|expo install --check|versions endpoint|^Dependency validation/.test(
    line,
  );

async function answers(url) {
  try {
    return (await fetch(url)).ok;
  } catch {
    return false;
  }
}

async function waitFor(url) {
  while (!(await answers(url))) await sleep(200);
}

/** Has the bundler build what the page loads, so that the address below opens at once. */
async function buildPage(url) {
  const page = await (await fetch(url)).text();
  const sources = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)];
  for (const [, source] of sources) await (await fetch(new URL(source, url))).arrayBuffer();
}

async function main() {
  await setUp();
  readSettings();

  const backendPort = await choosePort('backend', 'BACKEND_PORT');
  const backendUrl = `http://127.0.0.1:${backendPort}`;
  const backend = start('tsx', ['backend/main.ts'], {
    env: { PORT: String(backendPort), DEVELOPER_CODE: developerCode() },
  });
  print(backend);
  endWith(backend, 'local server');
  await waitFor(`${backendUrl}/api/version`);

  const appPort = await choosePort('app', 'APP_PORT');
  const appUrl = `http://localhost:${appPort}`;
  const app = start('expo', ['start', '--web', '--port', String(appPort)], {
    env: {
      ...Object.fromEntries(
        Object.entries(localSettings(backendUrl)).filter(([name]) => !process.env[name]),
      ),
      // The bundler does not watch the files when this is set.
      CI: undefined,
    },
  });
  print(app, isAboutTheApp);
  endWith(app, 'app');
  await waitFor(appUrl);
  console.log('Building the app; the first time takes up to a minute …');
  await buildPage(appUrl);
  console.log(`\nThe app: ${appUrl}\nCtrl+C ends it.\n`);
  openBrowser(appUrl);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => (isEnding = true));
endAllOnExit();
main().catch((error) => fail(error.message));
