import type { AmplitudeOptions, AnalyticsClient, EventProperties } from '../analytics/types';

/** The package runs on phones and in browsers alike. */
export async function connectWithKey({
  apiKey,
}: Required<AmplitudeOptions>): Promise<AnalyticsClient> {
  const amplitude = await import('@amplitude/analytics-react-native');
  // User ids are short numbers, which the service refuses unless told.
  await amplitude.init(apiKey, undefined, { minIdLength: 1 }).promise;

  function identify(properties: EventProperties = {}) {
    const changes = new amplitude.Identify();
    for (const [name, value] of Object.entries(properties)) {
      if (value === undefined) continue;
      if (value === null) changes.unset(name);
      else changes.set(name, value as string);
    }
    amplitude.identify(changes);
  }

  return {
    log: (name, properties) => void amplitude.track(name, properties),
    logPurchase: (orderId, productId, price, currency, _receipt, properties) => {
      const revenue = new amplitude.Revenue()
        .setProductId(productId)
        .setPrice(price)
        .setCurrency(currency)
        .setEventProperties({ ...properties, order_id: orderId });
      amplitude.revenue(revenue);
    },
    sendConversion: (name) => void amplitude.track(name),
    updateUserProperties: (userId, properties) => {
      amplitude.setUserId(userId);
      identify(properties);
    },
    putUserProperties: identify,
    logout: () => amplitude.reset(),
    flush: () => amplitude.flush().promise,
  };
}
