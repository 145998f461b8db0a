import { setTimeout as sleep } from 'node:timers/promises';

import type { Browser, BrowserContext, Page } from 'playwright-core';

import type { Account } from '../../backend/accounts';
import { startBackend } from '../../backend/server';
import type { Backend, BackendOptions } from '../../backend/server';
import { toE164 } from '../../backend/world/phone';
import { personByPhone } from '../../backend/world/world';
import { serveExport } from './serveExport';

export type AppOptions = {
  /** Where the geo look-up finds the device. */
  market?: 'KR' | 'JP';
  /** Language of the device; that of the market when not given. */
  locale?: string;
  /** Opens the app with the stored session of this account. */
  account?: Account;
  /** Address within the app that the browser opens. */
  path?: string;
  width?: number;
  height?: number;
  backend?: BackendOptions;
  /** Changes the server before the app asks it anything. */
  prepare?: (backend: Backend) => void;
  /** Another device in the world of an app that is open already; that one's server goes on as it is. */
  beside?: RunningApp;
};

export type RunningApp = {
  page: Page;
  context: BrowserContext;
  backend: Backend;
  url: string;
  /** Faults that the page has reported so far; a journey that ends with one has failed. */
  faults: string[];
  close: () => Promise<void>;
};

/** The code that every phone step of a journey takes. */
export const smsCode = '1234';

/** The browser writes this by itself at every refusal of the server, also at those that a journey wants. */
const isRefusal = (text: string) => text.startsWith('Failed to load resource');

/** The entries that a signed-in device has stored, as the browser's storage names them. */
function storedSession(backend: Backend, account: Account): Record<string, string> {
  const person = personByPhone(backend.world, toE164(account.phone, account.market));
  if (!person) throw new Error(`No account has the number ${account.phone}`);
  const { accessToken, refreshToken } = backend.sessions.start(person.id);
  return {
    'mirvo-secure.accessToken': accessToken,
    'mirvo-secure.refreshToken': refreshToken,
    'mirvo.country': account.market,
    'mirvo.userId': String(person.id),
    'mirvo.userState': person.userState,
  };
}

/**
 * Runs in the page. No Japanese account of the local server has anything Korean to show, so each such
 * text comes from the app, or from a page that it opens.
 */
function reportKorean() {
  const attributes = ['aria-label', 'placeholder', 'alt', 'value'];
  const reported = new Set<string>();
  const report = (text: string | null) => {
    if (!text || !/[가-힣]/.test(text) || reported.has(text)) return;
    reported.add(text);
    console.error(`Korean on a Japanese screen: ${text}`);
  };
  const check = (node: Node) => {
    if (node instanceof Text) {
      if (!node.parentElement?.closest('script, style, noscript, title')) report(node.data);
      return;
    }
    if (node instanceof Element) attributes.forEach((name) => report(node.getAttribute(name)));
    node.childNodes.forEach(check);
  };
  new MutationObserver((changes) =>
    changes.forEach(({ type, target, addedNodes }) =>
      type === 'childList' ? addedNodes.forEach(check) : check(target),
    ),
  ).observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: attributes,
  });
}

/**
 * Opens the app anew, on a device that holds nothing but the session of this account and the entries to
 * keep. The app is left first: one that is still running reloads itself when it meets another user's session.
 */
export async function openAs(
  { page, url, backend }: RunningApp,
  account: Account,
  path = '/',
  kept: string[] = [],
): Promise<void> {
  await page.goto(`${url}/metadata.json`);
  await page.evaluate(
    ([session, names]) => {
      const held = names.map((name) => [name, localStorage.getItem(name) ?? ''] as const);
      localStorage.clear();
      for (const [name, value] of [...Object.entries(session), ...held])
        localStorage.setItem(name, value);
    },
    [storedSession(backend, account), kept] as const,
  );
  await page.goto(url + path);
}

/**
 * Chromium sometimes never answers that a context is closed, as after a page has opened a window of its
 * own. What the journey has shown holds all the same.
 */
export async function closeInTime(target: { close: () => Promise<void> }): Promise<void> {
  await Promise.race([target.close(), sleep(5000)]);
}

type Servers = Pick<RunningApp, 'backend' | 'url' | 'close'>;

async function startServers(
  exportFolder: string,
  market: 'KR' | 'JP',
  options?: BackendOptions,
): Promise<Servers> {
  const backend = await startBackend({ smsCode, controls: true, ...options });
  backend.controls.geoCountry = market;
  const served = await serveExport(exportFolder, {
    BASE_URL: backend.url,
    BASE_URL_JP: backend.url,
    GEO_URL: backend.url,
    WEB_URL: backend.url,
    WEB_API_URL: backend.url,
    PAYMENT_WEB_URL: backend.url,
    LIQUID_APPLICANT_SCRIPT_URL: `${backend.url}/identity-check/script.js`,
    LIQUID_APPLICANT_API_URL: `${backend.url}/identity-check/applicants`,
    CHAT_SERVICE_URL: backend.url,
    IS_LOCAL: 'true',
    BUILD_ENV: 'dev',
    SMS_SENDER_NUMBER: '02-0000-0000',
  });
  const close = async () => {
    served.close();
    await backend.close();
  };
  return { backend, url: served.url, close };
}

/** Opens the exported app on a phone-sized page, with a server and a world of its own. */
export async function startApp(
  browser: Browser,
  exportFolder: string,
  {
    account,
    market = account?.market ?? 'KR',
    locale = market === 'JP' ? 'ja-JP' : 'ko-KR',
    path = '/',
    width = 390,
    height = 844,
    backend: backendOptions,
    prepare,
    beside,
  }: AppOptions = {},
): Promise<RunningApp> {
  const { backend, url, ...servers } =
    beside ?? (await startServers(exportFolder, market, backendOptions));
  prepare?.(backend);
  const context = await browser.newContext({
    viewport: { width, height },
    hasTouch: true,
    locale,
    timezoneId: market === 'JP' ? 'Asia/Tokyo' : 'Asia/Seoul',
  });
  context.setDefaultTimeout(20_000);
  // The compiler of these files wraps named functions in this helper, also those that run in the page.
  await context.addInitScript('globalThis.__name = (value) => value');
  if ((account?.market ?? market) === 'JP') await context.addInitScript(reportKorean);
  if (account) {
    await context.addInitScript(
      (entries) => {
        // Only at the first opening: a reload continues with what the app has stored meanwhile.
        // And never for the pages in its frames, which are other people's.
        if (window !== window.top || localStorage.length > 0) return;
        for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
      },
      storedSession(backend, account),
    );
  }

  const page = await context.newPage();
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
  page.on('console', (message) => {
    const text = message.text();
    if (message.type() === 'error' && !isRefusal(text)) faults.push(text);
  });
  const close = async () => {
    await closeInTime(context);
    if (!beside) await servers.close();
  };
  try {
    await page.goto(url + path, { timeout: 30_000 });
  } catch (error) {
    // Nobody else knows of these servers, and they would keep the run from ending.
    await close();
    throw error;
  }
  return { page, context, backend, url, faults, close };
}
