import type { AnalyticsClient, EventProperties } from '@/platform/analytics/types';

export const UserEventTarget = {
  AMPLITUDE: 'amplitude',
  FIREBASE: 'firebase',
  BRAZE: 'braze',
  SINGULAR: 'singular',
} as const;

export type UserEventTargetName = (typeof UserEventTarget)[keyof typeof UserEventTarget];

type AnalyticsClients = Record<UserEventTargetName, AnalyticsClient>;

const { AMPLITUDE, FIREBASE, BRAZE, SINGULAR } = UserEventTarget;
const everyTarget = [AMPLITUDE, FIREBASE, BRAZE, SINGULAR];

/**
 * Hands each call to the chosen services in order. What a service throws goes to `reportFailure`:
 * a purchase or a sign-out must not stop because an event about it couldn't be sent.
 */
export function createUserEvent(
  clients: AnalyticsClients,
  reportFailure: (error: unknown, target: UserEventTargetName) => void,
) {
  function fanOut(
    targets: readonly UserEventTargetName[],
    send: (client: AnalyticsClient) => void,
  ) {
    for (const target of targets) {
      // Web pages name targets too, so an unknown one can arrive.
      const client: AnalyticsClient | undefined = clients[target];
      if (!client) continue;
      try {
        send(client);
      } catch (error) {
        reportFailure(error, target);
      }
    }
  }

  return {
    log(
      name: string,
      properties?: EventProperties,
      targets: readonly UserEventTargetName[] = [AMPLITUDE, FIREBASE],
    ) {
      fanOut(targets, (client) => client.log(name, properties));
    },

    logPurchase(
      orderId: string,
      productId: string,
      price: number,
      currency: string,
      receipt: string,
      properties: EventProperties,
      signature = '',
      targets: readonly UserEventTargetName[] = [AMPLITUDE, FIREBASE, SINGULAR, BRAZE],
    ) {
      fanOut(targets, (client) =>
        client.logPurchase(orderId, productId, price, currency, receipt, properties, signature),
      );
    },

    conversion(name: string, targets: readonly UserEventTargetName[]) {
      fanOut(targets, (client) => client.sendConversion(name));
    },

    /** Without a user id every service forgets the user. */
    updateUserProperties(userId?: string, properties?: EventProperties) {
      fanOut(everyTarget, (client) =>
        userId ? client.updateUserProperties(userId, properties) : client.logout(),
      );
    },

    putUserProperties(properties: EventProperties) {
      fanOut(everyTarget, (client) => client.putUserProperties(properties));
    },
  };
}
