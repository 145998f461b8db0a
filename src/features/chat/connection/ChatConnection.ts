import { detachChannelListEvents } from '../cache/channelListEvents';
import type { ChatConnectionState, ChatClient } from '../service/ChatClient';

/** From one chat screen to the next nobody has the focus for a moment. */
const GRACE_MS = 50;

/** The one connection of a client, however many screens ask for it. */
export class ChatConnection {
  /** Since a connect has completed, the service keeps the connection up by itself. */
  isConnected = false;
  /** As the service has last told; absent until somebody has looked. */
  private state?: ChatConnectionState;
  private pending?: { userId: string; connecting: Promise<void> };
  /** Until it is over, all that the service tells is still about the connection before. */
  private ending?: Promise<void>;
  /** Counts the ends, so that a connect from before one can't count as connected after it. */
  private round = 0;
  /** How many of the screens that show chats have the focus. */
  private focusCount = 0;
  private readonly listeners = new Set<() => void>();

  constructor(readonly client: ChatClient) {}

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  look(): void {
    this.setState(this.client.connectionState);
  }

  /** `onConnected` runs once the service has taken the user in. */
  async connect(userId: string | undefined, onConnected: () => void): Promise<void> {
    if (!userId) throw new Error('[💬 Chat] userId is required');
    const presentId = this.pending?.userId ?? (this.ending ? '' : this.client.currentUserId);
    if (presentId === userId && this.isUp()) return;
    if (presentId !== '' && presentId !== userId) this.end();
    this.pending ??= { userId, connecting: this.start(userId, onConnected) };
    await this.pending.connecting;
  }

  /** Ends a connect under way too: nobody may come in who has just signed out. */
  disconnect(): void {
    if (this.isUp() || this.pending) this.end();
  }

  /** The service has begun to reconnect. */
  wait(): void {
    this.setState('connecting');
  }

  /** The service has connected or reconnected. */
  enter(): void {
    if (this.ending) return;
    this.pending = undefined;
    this.setState('connected');
  }

  /** The service has given the connection up. */
  lose(): void {
    if (this.ending) return;
    this.isConnected = false;
    this.pending = undefined;
    this.setState('disconnected');
  }

  addFocus(): void {
    this.focusCount += 1;
  }

  removeFocus(): void {
    this.focusCount -= 1;
  }

  /** Unless the next chat screen has taken the focus by then. */
  leaveForegroundSoon(): void {
    setTimeout(() => {
      if (this.focusCount <= 0) this.client.setBackgroundState();
    }, GRACE_MS);
  }

  private isUp() {
    return this.isConnected || this.client.connectionState === 'connected';
  }

  private setState(state: ChatConnectionState) {
    if (state === this.state) return;
    this.state = state;
    for (const listener of [...this.listeners]) listener();
  }

  private async start(userId: string, onConnected: () => void): Promise<void> {
    const { round } = this;
    const isOver = () => round !== this.round;
    try {
      await this.ending;
      if (!isOver()) await this.client.connect({ userId });
    } catch (error) {
      // No event tells of this end, and whoever waits would see the beginning for ever.
      if (!isOver()) this.look();
      throw error;
    } finally {
      if (!isOver()) this.pending = undefined;
    }
    if (isOver()) return;
    this.isConnected = true;
    onConnected();
  }

  private end() {
    const connecting = this.pending?.connecting;
    this.round += 1;
    this.isConnected = false;
    this.pending = undefined;
    this.setState('disconnected');
    detachChannelListEvents(this.client);
    const ending = this.hangUp(connecting).finally(() => {
      if (this.ending === ending) this.ending = undefined;
    });
    this.ending = ending;
  }

  /** Never fails. A connect that is under way may still succeed after the service has been told to end. */
  private async hangUp(connecting?: Promise<void>): Promise<void> {
    const disconnect = () => this.client.disconnect().catch(() => undefined);
    await disconnect();
    await connecting?.catch(() => undefined);
    if (this.client.currentUserId !== '') await disconnect();
  }
}
