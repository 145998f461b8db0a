import type { SendBirdChatClient } from '../client/SendBirdChatClient';
import { detachChannelListEvents } from '../list/channelListEvents';

/** The one connection of a client, however many screens ask for it. */
export class ChatConnection {
  /** Since a connect has completed, the service keeps the connection up by itself. */
  isConnected = false;
  /** How many of the screens that show chats have the focus. */
  focusCount = 0;
  private pending?: Promise<void>;
  private ending?: Promise<void>;
  /** Counts the ends, so that a connect from before one can't count as connected after it. */
  private round = 0;

  constructor(readonly client: SendBirdChatClient) {}

  /** `onConnected` runs once the service has taken the user in. */
  async connect(userId: string | undefined, onConnected: () => void): Promise<void> {
    if (!userId) throw new Error('[💬 Chat] userId is required');
    const isUp = this.isConnected || this.client.connectionState === 'connected';
    if (isUp && this.client.currentUserId === userId) return;
    this.pending ??= this.start(userId, onConnected);
    await this.pending;
  }

  /** Ends what there is, a connect under way too: nobody may stay connected who has signed out. */
  disconnect(): boolean {
    const isUp = this.isConnected || this.client.connectionState === 'connected';
    if (!isUp && !this.pending) return false;
    this.round += 1;
    this.isConnected = false;
    this.pending = undefined;
    detachChannelListEvents(this.client);
    const forget = () => {
      this.ending = undefined;
    };
    this.ending = this.client.disconnect().then(forget, forget);
    return true;
  }

  /** The service has connected or reconnected. */
  settle(): void {
    this.pending = undefined;
  }

  /** The service has given the connection up. */
  lose(): void {
    this.isConnected = false;
    // While one user's connection ends, the connect under way is already the next one's.
    if (!this.ending) this.pending = undefined;
  }

  private async start(userId: string, onConnected: () => void): Promise<void> {
    const { round } = this;
    try {
      await this.ending;
      const { currentUserId } = this.client;
      if (currentUserId !== '' && currentUserId !== userId) await this.client.disconnect();
      await this.client.connect({ userId });
    } finally {
      if (round === this.round) this.pending = undefined;
    }
    if (round !== this.round) return;
    this.isConnected = true;
    onConnected();
  }
}
