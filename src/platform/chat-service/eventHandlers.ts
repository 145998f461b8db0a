import type { ChannelEvents, ConnectionEvents } from './types';

function createRegistry<Events extends object>() {
  const byKey = new Map<string, Events>();
  return {
    set: (key: string, events: Events) => void byKey.set(key, events),
    remove: (key: string) => void byKey.delete(key),
    removeAll: () => byKey.clear(),
    /** Calls everybody; handlers may come and go meanwhile. */
    tell: (call: (events: Events) => void) => [...byKey.values()].forEach(call),
  };
}

/** A service's handlers, and the ways to tell them of what happens. */
export function createEventHandlers() {
  const channel = createRegistry<ChannelEvents>();
  const connection = createRegistry<ConnectionEvents>();
  return {
    tellOfChannel: channel.tell,
    tellOfConnection: connection.tell,
    addChannelEvents: channel.set,
    removeChannelEvents: channel.remove,
    removeAllChannelEvents: channel.removeAll,
    addConnectionEvents: connection.set,
    removeConnectionEvents: connection.remove,
    removeAllConnectionEvents: connection.removeAll,
  };
}
