import { manifestConfig } from './manifest';
import type { BuildConfig } from './types';

declare global {
  /**
   * Values that whoever serves the exported page sets in a script before the app's own, so that one
   * export can run against any server: `<script>window.__APP_CONFIG__={"BASE_URL":"…"}</script>`.
   */
  var __APP_CONFIG__: BuildConfig['secrets'] | undefined;
}

export const buildConfig: BuildConfig = {
  ...manifestConfig,
  secrets: { ...manifestConfig.secrets, ...globalThis.__APP_CONFIG__ },
};
