type Waiting = { name: string; part?: string; outcome: Promise<unknown> };

/**
 * Lets tasks of the same name wait for one another, unless they are for different parts of it. How one
 * ends is no matter of the next.
 */
export function createLines() {
  const open = new Set<Waiting>();

  return <Result>(name: string, task: () => Promise<Result>, part?: string): Promise<Result> => {
    const isInTheWay = (other: Waiting) =>
      other.name === name && (!part || !other.part || other.part === part);
    const before = [...open].filter(isInTheWay).map(({ outcome }) => outcome);
    const outcome = before.length > 0 ? Promise.allSettled(before).then(task) : task();
    const waiting = { name, part, outcome };
    open.add(waiting);
    const leave = () => open.delete(waiting);
    outcome.then(leave, leave);
    return outcome;
  };
}
