import {
  crash,
  getCrashlytics,
  log,
  recordError,
  setAttributes,
} from '@react-native-firebase/crashlytics';

import type { Crashlytics } from './types';

export const crashlytics: Crashlytics = {
  isCollectionEnabled: () => getCrashlytics().isCrashlyticsCollectionEnabled,
  recordError: (error, name) => recordError(getCrashlytics(), error, name),
  log: (line) => log(getCrashlytics(), line),
  setAttributes: async (attributes) => void (await setAttributes(getCrashlytics(), attributes)),
  crash: () => crash(getCrashlytics()),
};
