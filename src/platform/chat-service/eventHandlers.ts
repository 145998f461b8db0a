import type { ChannelEvents, ConnectionEvents, Stop } from './types';

function createWatchers<Events extends object>() {
  const watchers = new Set<{ events: Events }>();
  return {
    watch: (events: Events): Stop => {
      const watcher = { events };
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
    /** Tells everybody; watchers may come and go meanwhile. */
    tell: (call: (events: Events) => void) => [...watchers].forEach(({ events }) => call(events)),
  };
}

/** Who watches a service, and the ways to tell them of what happens. */
export function createEventHandlers() {
  const channels = createWatchers<ChannelEvents>();
  const connection = createWatchers<ConnectionEvents>();
  return {
    tellOfChannel: channels.tell,
    tellOfConnection: connection.tell,
    watchChannels: channels.watch,
    watchConnection: connection.watch,
  };
}
