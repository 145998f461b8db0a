/** Lets tasks of the same name wait for one another. How one ends is no matter of the next. */
export function createLines() {
  const lastOf = new Map<string, Promise<unknown>>();

  return <Result>(name: string, task: () => Promise<Result>): Promise<Result> => {
    const before = lastOf.get(name);
    const outcome = before ? before.then(task, task) : task();
    lastOf.set(name, outcome);
    const leave = () => {
      if (lastOf.get(name) === outcome) lastOf.delete(name);
    };
    outcome.then(leave, leave);
    return outcome;
  };
}
