import { createContext, useContext } from 'react';

/** The configuration of this run, for the current market. */
export type Config = {
  /** Server of the market. */
  baseUrl: string;
  /** Pages of the app's web front end. */
  webUrl: string;
  /** The front end's version endpoints. */
  webApiUrl: string;
  paymentWebUrl: string;
  buildEnv: string;
  /** Headers that web views send with their pages. */
  customHeader: Record<string, string>;
  appVersion: string;
  /** Version of the installed build, which an over-the-air update leaves as it is. */
  binaryVersion: string;
  buildNumber?: number;
};

export const ConfigContext = createContext<Config>({
  baseUrl: '',
  webUrl: '',
  webApiUrl: '',
  paymentWebUrl: '',
  buildEnv: '',
  customHeader: {},
  appVersion: '',
  binaryVersion: '',
});

export const useConfig = () => useContext(ConfigContext);
