import { createHash } from 'node:crypto';

import type { Billing } from '../types';
import { createAppStore } from './appStore';
import { createBrowserStore } from './browserStore';
import { createPlayStore } from './playStore';

/** What the user does in the store's own window. */
export type Customer = {
  does: 'pay' | 'pay later' | 'cancel';
  /** What happens while the window is open. */
  meanwhile?: () => void;
};

/** What a store holds outlives the runs of the app. */
export type TestStore = {
  /** Prepares what the adapter finds when the app starts. */
  startRun: () => void;
  /** The payments that were put off are made. */
  payNow: () => void;
  /** The store forgets no purchase, whatever the app tells it. */
  isStuck: boolean;
  /** How often somebody has paid. */
  payments: number;
  /** Android's billing service goes away, as when it updates itself. */
  disconnect?: () => void;
  /** The App Store says in another way that a plan is owned once it is cancelled and only runs out. */
  cancelPlans?: () => void;
};

const stores = { browser: createBrowserStore, android: createPlayStore, ios: createAppStore };

export const devices = ['browser', 'android', 'ios'] as const;
export type Device = (typeof devices)[number];

const hash = async (_: string, text: string) => createHash('sha256').update(text).digest('hex');

/**
 * For tests: a device with its store. On phones the package's own JavaScript runs, over a native half that does
 * what its sources say. Needs fake timers.
 */
export function createPhone(device: Device) {
  const customer: Customer = { does: 'pay' };
  const store = stores[device](customer);
  return {
    customer,
    store,
    /** Starts the app anew. */
    start(): Billing {
      jest.resetModules();
      store.startRun();
      if (device === 'browser') {
        return jest.requireActual<{ billing: Billing }>('../index.web').billing;
      }
      jest.doMock('expo-crypto', () => ({
        CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
        digestStringAsync: hash,
      }));
      const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
      jest.replaceProperty(Platform, 'OS', device);
      return jest.requireActual<{ billing: Billing }>('../index').billing;
    },
  };
}
