import { flattenProperties } from '../analytics/flattenProperties';
import type { AnalyticsClient, EventProperties } from '../analytics/types';

/** The service takes texts and numbers only. */
const toParameters = (properties?: EventProperties) =>
  Object.fromEntries(
    Object.entries(flattenProperties(properties)).flatMap(([name, value]) =>
      value === null ? [] : [[name, typeof value === 'number' ? value : String(value)]],
    ),
  );

/** Its key comes with the build's Google services file. */
export async function connectFirebaseAnalytics(): Promise<AnalyticsClient> {
  const firebase = await import('@react-native-firebase/analytics');
  const analytics = firebase.getAnalytics();
  const knownNames = new Set<string>();

  const log = (name: string, properties?: EventProperties) =>
    void firebase.logEvent(analytics, name, toParameters(properties));

  function putUserProperties(properties?: EventProperties) {
    const values: Record<string, string | null> = {};
    for (const [name, value] of Object.entries(flattenProperties(properties))) {
      knownNames.add(name);
      values[name] = value === null ? null : String(value);
    }
    void firebase.setUserProperties(analytics, values);
  }

  return {
    log,
    logPurchase: (orderId, productId, price, currency, _receipt, properties) =>
      log('purchase', {
        ...properties,
        transaction_id: orderId,
        item_id: productId,
        value: price,
        currency,
      }),
    sendConversion: log,
    updateUserProperties: (userId, properties) => {
      void firebase.setUserId(analytics, userId);
      putUserProperties(properties);
    },
    putUserProperties,
    logout: () => {
      void firebase.setUserId(analytics, null);
      putUserProperties(Object.fromEntries([...knownNames].map((name) => [name, null])));
    },
  };
}
