import { Platform } from 'react-native';

import { flattenProperties } from '../analytics/flattenProperties';
import type { Connect, SingularOptions } from '../analytics/types';

export const connectSingular: Connect<SingularOptions> = async ({ apiKey, secret, onDeepLink }) => {
  if (!apiKey || !secret) return undefined;
  const { Singular, SingularAndroidPurchase, SingularConfig, SingularIOSPurchase } =
    await import('singular-react-native');

  Singular.init(
    new SingularConfig(apiKey, secret).withSingularLink(({ deeplink }) => {
      if (deeplink) onDeepLink(deeplink);
    }),
  );

  return {
    log: (name, properties) => Singular.eventWithArgs(name, flattenProperties(properties)),
    logPurchase: (orderId, productId, price, currency, receipt, properties, signature) =>
      Singular.inAppPurchaseWithArgs(
        'purchase',
        // The service checks the receipt with the store before it counts the revenue.
        Platform.OS === 'ios'
          ? new SingularIOSPurchase(price, currency, productId, orderId, receipt)
          : new SingularAndroidPurchase(price, currency, receipt, signature),
        flattenProperties(properties),
      ),
    sendConversion: (name) => Singular.event(name),
    updateUserProperties: (userId) => Singular.setCustomUserId(userId),
    // Attribution knows installs and events, not people's properties.
    putUserProperties: () => undefined,
    logout: () => Singular.unsetCustomUserId(),
  };
};
