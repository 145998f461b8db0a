import type { World } from '../../world';

/** Something that goes on at each of the moments that it yields. */
export type Story = Generator<number, void, void>;

/** Tells stories side by side, so that everything in the world happens in its order and at its time. */
export function tellAll(world: World, stories: readonly Story[]): void {
  const { now } = world;
  const waiting = stories.flatMap((story) => {
    const { done, value } = story.next();
    return done ? [] : { story, at: value };
  });
  const sort = () => waiting.sort((one, other) => one.at - other.at);
  for (let [next] = sort(); next; [next] = sort()) {
    const { story, at } = next;
    world.now = () => at;
    const { done, value } = story.next();
    if (done) waiting.shift();
    else next.at = value;
  }
  world.now = now;
}
