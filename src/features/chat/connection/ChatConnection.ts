import { getAppState, watchAppState } from '@/platform/app-state';
import type { Stop } from '@/platform/chat-service/types';

import type { ChatClient, ChatConnectionState } from '../service/ChatClient';

/** From one chat screen to the next nobody has the focus for a moment. */
const GRACE_MS = 50;
const RECHECK_MS = 800;
/** Without a network at the start, and after a long outage, the service doesn't try again by itself. */
const RETRY_MS = 5000;

const isAway = (appState: string) => /inactive|background/.test(appState);

type Status = {
  /** As the service has last told; absent until a chat screen has looked. */
  state?: ChatConnectionState;
  /** The service can't be reached, and is asked again by and by. */
  hasFailed: boolean;
};

/** The one connection of a client, however many screens ask for it. */
export class ChatConnection {
  private status: Status = { hasFailed: false };
  private pending?: { userId: string; connecting: Promise<void> };
  /** Until it is over, all that the service tells is still about the connection before. */
  private ending?: Promise<void>;
  /** Counts the ends, so that a connect from before one can't count as connected after it. */
  private round = 0;
  /** How many of the screens that show chats have the focus. */
  private viewerCount = 0;
  private isSignedOut = false;
  private readonly listeners = new Set<() => void>();

  constructor(readonly client: ChatClient) {
    client.watchConnection({
      onConnected: () => this.enter(),
      onReconnectStarted: () => this.change({ state: 'connecting' }),
      onReconnectSucceeded: () => this.enter(),
      onReconnectFailed: () => this.lose(),
      onDisconnected: () => {
        if (!this.ending) this.change({ state: 'disconnected' });
      },
    });
  }

  getStatus = () => this.status;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Keeps a chat screen connected as this user while the app is in front, until the screen stops it. */
  hold(userId: string | undefined): Stop {
    this.viewerCount += 1;
    this.isSignedOut = false;
    const keepUp = () => {
      if (isAway(getAppState())) return;
      this.client.setForegroundState();
      if (userId && !this.isSignedOut) this.connect(userId).catch(() => undefined);
    };
    const unwatch = watchAppState((state) => {
      if (isAway(state)) this.client.setBackgroundState();
      else keepUp();
    });
    if (isAway(getAppState())) this.client.setBackgroundState();
    keepUp();
    // Not before: a service that comes back to the front is reconnecting, and no error.
    this.change({ state: this.client.connectionState });
    const recheck = setTimeout(keepUp, RECHECK_MS);
    const retry = setInterval(keepUp, RETRY_MS);

    return () => {
      this.viewerCount -= 1;
      unwatch();
      clearTimeout(recheck);
      clearInterval(retry);
      setTimeout(() => {
        if (this.viewerCount <= 0) this.client.setBackgroundState();
      }, GRACE_MS);
    };
  }

  async connect(userId: string | undefined): Promise<void> {
    if (!userId) throw new Error('[💬 Chat] userId is required');
    const presentId = this.pending?.userId ?? (this.ending ? '' : this.client.currentUserId);
    // Also while the service is reconnecting.
    const isUp = !this.pending && this.client.connectionState !== 'disconnected';
    if (presentId === userId && isUp) return;
    if (presentId !== '' && presentId !== userId) this.end();
    this.pending ??= { userId, connecting: this.start(userId) };
    await this.pending.connecting;
  }

  /** Ends a connect under way too: nobody may come in who has just signed out. */
  disconnect(): void {
    this.isSignedOut = true;
    if (this.pending || this.client.currentUserId !== '') this.end();
  }

  /** The service has connected or reconnected. */
  private enter() {
    if (!this.ending) this.change({ state: 'connected', hasFailed: false });
  }

  /** The service has given the connection up. */
  private lose() {
    if (!this.ending) this.change({ state: 'disconnected', hasFailed: true });
  }

  private change(changes: Partial<Status>) {
    const status = { ...this.status, ...changes };
    if (status.state === this.status.state && status.hasFailed === this.status.hasFailed) return;
    this.status = status;
    for (const listener of [...this.listeners]) listener();
  }

  private async start(userId: string): Promise<void> {
    const { round } = this;
    const isOver = () => round !== this.round;
    try {
      await this.ending;
      if (!isOver()) await this.client.connect({ userId });
    } catch (error) {
      // No event tells of this end.
      if (!isOver()) this.lose();
      throw error;
    } finally {
      if (!isOver()) this.pending = undefined;
    }
  }

  private end() {
    const connecting = this.pending?.connecting;
    this.round += 1;
    this.pending = undefined;
    this.change({ state: 'disconnected', hasFailed: false });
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
