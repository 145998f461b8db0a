/** Runs the action once in `n` times on average. */
export function sampleAndExecute(action: () => void, n = 10): void {
  if (Math.random() < 1 / n) action();
}
