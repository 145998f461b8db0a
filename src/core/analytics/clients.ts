import { getDefaultStore } from 'jotai';

import { createLogPrefix } from '@/core/config/createLogPrefix';
import { envConfig } from '@/core/config/envConfig';
import { reportBugsnag } from '@/core/crash';
import { connectAmplitude } from '@/platform/amplitude';
import { connectBraze } from '@/platform/braze';
import { connectFirebaseAnalytics } from '@/platform/firebase-analytics';
import { connectSingular } from '@/platform/singular';

import { createDeferredClient } from './createDeferredClient';
import type { UserEventTargetName } from './createUserEvent';
import { singularAtoms } from './singularAtoms';

const { logPrefix } = createLogPrefix({ icon: '📊', scope: 'analytics' });

export const reportClientFailure = (error: unknown, target: UserEventTargetName) =>
  reportBugsnag(error, { values: { context: logPrefix('send', target) } });

const reportFailureOf = (target: UserEventTargetName) => (error: unknown) =>
  reportClientFailure(error, target);

export const amplitudeClient = createDeferredClient(
  () => connectAmplitude({ apiKey: envConfig.AMPLITUDE_API_KEY }),
  reportFailureOf('amplitude'),
);

const firebaseClient = createDeferredClient(connectFirebaseAnalytics, reportFailureOf('firebase'));

const brazeClient = createDeferredClient(
  () => connectBraze({ apiKey: envConfig.BRAZE_API_KEY, endpoint: envConfig.BRAZE_ENDPOINT }),
  reportFailureOf('braze'),
);

export const singularClient = createDeferredClient(
  () =>
    connectSingular({
      apiKey: envConfig.SINGULAR_API_KEY,
      secret: envConfig.SINGULAR_APP_SECRET,
      onDeepLink: (link) => getDefaultStore().set(singularAtoms.deeplink, link),
    }),
  reportFailureOf('singular'),
);

export const analyticsClients = {
  amplitude: amplitudeClient,
  firebase: firebaseClient,
  braze: brazeClient,
  singular: singularClient,
};
