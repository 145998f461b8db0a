import type { ChatEntry, Connection } from '../world/rows';

export type RoomEvent =
  | { type: 'changed'; connection: Connection }
  | { type: 'message'; connection: Connection; entry: ChatEntry }
  | { type: 'left'; connection: Connection; userId: number };

/** Passes on what happens in the chats to whoever watches. */
export class RoomNews {
  private readonly watchers = new Set<(event: RoomEvent) => void>();

  watch(watcher: (event: RoomEvent) => void): () => void {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  }

  tell(event: RoomEvent): void {
    for (const watcher of this.watchers) watcher(event);
  }
}
