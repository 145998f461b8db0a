import type { BrazeOptions, Connect, EventProperties } from '../analytics/types';

export const connectBraze: Connect<BrazeOptions> = async ({ apiKey, endpoint }) => {
  if (!apiKey || !endpoint) return undefined;
  const { default: Braze } = await import('@braze/react-native-sdk');
  Braze.initialize(apiKey, endpoint);

  function putUserProperties(properties: EventProperties = {}) {
    for (const [name, value] of Object.entries(properties)) {
      if (value === undefined) continue;
      if (value === null) Braze.unsetCustomUserAttribute(name);
      else Braze.setCustomUserAttribute(name, Array.isArray(value) ? value.map(String) : value);
    }
  }

  return {
    log: (name, properties) => Braze.logCustomEvent(name, properties),
    logPurchase: (orderId, productId, price, currency, _receipt, properties) =>
      Braze.logPurchase(productId, String(price), currency, 1, {
        ...properties,
        order_id: orderId,
      }),
    sendConversion: (name) => Braze.logCustomEvent(name),
    updateUserProperties: (userId, properties) => {
      Braze.changeUser(userId);
      putUserProperties(properties);
    },
    putUserProperties,
    // The service has no way back to a nameless user but to begin anew.
    logout: () => {
      Braze.wipeData();
      Braze.enableSDK();
    },
  };
};
