import { availableParallelism, totalmem } from 'node:os';

const gigabyte = 2 ** 30;

/**
 * Runs steps side by side, as far as the machine's cores and memory allow, each once the steps that
 * it needs have passed. The first that fails ends the run, unless `isThorough`: then only the steps
 * that need it are left out.
 *
 * A step answers `{ code, output }`, and `passed` when it has run several tests.
 */
export async function runSteps(
  steps,
  { onDone, isThorough = false, cores = availableParallelism(), memory = totalmem() },
) {
  const waiting = [...steps];
  const running = new Map();
  const passed = new Set();
  const room = { cores, gigabytes: memory / gigabyte - 2 };

  const isReady = ({ needs = [] }) => needs.every((name) => passed.has(name));
  const fits = (step) => {
    const used = (kind) =>
      [...running.keys()].reduce((sum, other) => sum + (other[kind] ?? 1), step[kind] ?? 1);
    return (
      running.size === 0 || (used('cores') <= room.cores && used('gigabytes') <= room.gigabytes)
    );
  };

  async function perform(step) {
    const start = Date.now();
    const result = await step.run().catch((error) => ({ code: 1, output: error.stack }));
    return { step, result, seconds: (Date.now() - start) / 1000 };
  }

  while (waiting.length > 0 || running.size > 0) {
    for (const step of waiting.filter(isReady)) {
      if (!fits(step)) continue;
      waiting.splice(waiting.indexOf(step), 1);
      running.set(step, perform(step));
    }
    // What waits now needs a step that has failed.
    if (running.size === 0) return;
    const done = await Promise.race(running.values());
    running.delete(done.step);
    onDone(done);
    if (done.result.code === 0) passed.add(done.step.name);
    else if (!isThorough) return;
  }
}
