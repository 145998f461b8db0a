/** What a race fails with when the time runs out; no other failure can equal it. */
export const timeIsUp = Symbol('timeIsUp');

/** The task's own outcome, or `timeIsUp` once `ms` have passed. */
export function raceTimeout<T>(task: Promise<T>, ms: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(timeIsUp), ms);
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
