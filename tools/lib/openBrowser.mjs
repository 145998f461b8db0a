import { spawn } from 'node:child_process';

/** Shows a page in the user's own browser, where somebody sits in front of this terminal. */
export function openBrowser(url) {
  if (!process.stdout.isTTY || process.env.CI) return;
  const opener = process.platform === 'darwin' ? 'open' : 'xdg-open';
  const child = spawn(opener, [url], { detached: true, stdio: 'ignore' });
  // Without such a program the printed address has to do.
  child.once('error', () => undefined);
  child.unref();
}
