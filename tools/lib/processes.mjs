import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

const running = new Set();

/**
 * Starts a program in a process group of its own, so that ending it also ends what it has started.
 * Programs of the installed packages are found by their bare name.
 */
export function start(command, args = [], { env = {}, ...options } = {}) {
  const child = spawn(command, args, {
    cwd: root,
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    ...options,
    env: {
      ...process.env,
      PATH: [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter),
      ...env,
    },
  });
  running.add(child);
  child.once('exit', () => running.delete(child));
  return child;
}

function end(child, signal = 'SIGTERM') {
  try {
    process.kill(-child.pid, signal);
  } catch {
    // It has ended by itself.
  }
}

export function endAll(signal) {
  for (const child of running) end(child, signal);
}

/**
 * Runs a program to its end; answers its exit code and everything that it printed.
 *
 * @param {string} command
 * @param {string[]} args
 * @param {{ cwd?: string; env?: Record<string, string> }} [options]
 * @returns {Promise<{ code: number; output: string }>}
 */
export function run(command, args, options) {
  return new Promise((resolve, reject) => {
    const child = start(command, args, options);
    const output = [];
    child.stdout?.on('data', (data) => output.push(data));
    child.stderr?.on('data', (data) => output.push(data));
    child.once('error', reject);
    child.once('close', (code) =>
      resolve({ code: code ?? 1, output: Buffer.concat(output).toString() }),
    );
  });
}

/** Ends the command with what its user can do about it; where in the tools it was found helps nobody. */
export function giveUp(error) {
  console.error(error.message);
  process.exit(1);
}

/** Nothing that this run has started outlives it, however it ends. */
export function endAllOnExit() {
  process.once('exit', () => endAll('SIGKILL'));
  for (const [signal, code] of Object.entries({ SIGINT: 130, SIGTERM: 143, SIGHUP: 129 })) {
    process.on(signal, () => {
      endAll('SIGTERM');
      setTimeout(() => process.exit(code), running.size > 0 ? 500 : 0);
    });
  }
}
