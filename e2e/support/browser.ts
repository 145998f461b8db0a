import { chromium } from 'playwright-core';
import type { Browser } from 'playwright-core';

import { ensureChromium } from '../../tools/lib/chromium.mjs';

export async function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: await ensureChromium(),
    args: [
      '--disable-gpu',
      '--disable-background-networking',
      // Journeys that film themselves allow the camera first.
      '--use-fake-device-for-media-stream',
    ],
    // Chromium refuses to start as root with its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
