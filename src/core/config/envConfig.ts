import { buildConfig } from '@/platform/build-config';

const { secrets } = buildConfig;

/** Values that the build configuration fixes; read once, the same for the whole run. */
export const envConfig = {
  APP_VERSION: buildConfig.version,
  BUILD_NUMBER: buildConfig.androidVersionCode,
  IS_LOCAL: secrets.IS_LOCAL === 'true',
  BUILD_ENV: secrets.BUILD_ENV,
  BASE_URL: secrets.BASE_URL,
  BASE_URL_JP: secrets.BASE_URL_JP,
  GEO_URL: secrets.GEO_URL,
  WEB_URL: secrets.WEB_URL,
  WEB_API_URL: secrets.WEB_API_URL,
  /** Web front ends beside that of `WEB_URL` whose pages act for the app, separated by commas. */
  TRUSTED_WEB_ORIGINS: secrets.TRUSTED_WEB_ORIGINS,
  PAYMENT_WEB_URL: secrets.PAYMENT_WEB_URL,
  AMPLITUDE_API_KEY: secrets.AMPLITUDE_API_KEY,
  SENDBIRD_APP_ID: secrets.SENDBIRD_APP_ID,
  SENDBIRD_APP_ID_JP: secrets.SENDBIRD_APP_ID_JP,
  /** A server that chats in place of the hosted service, for markets without an application. */
  CHAT_SERVICE_URL: secrets.CHAT_SERVICE_URL,
  LIQUID_EKYC_KEY: secrets.LIQUID_EKYC_KEY,
  LIQUID_APPLICANT_API_URL: secrets.LIQUID_APPLICANT_API_URL,
  LIQUID_APPLICANT_SCRIPT_URL: secrets.LIQUID_APPLICANT_SCRIPT_URL,
  BRAZE_API_KEY: secrets.BRAZE_API_KEY,
  BRAZE_ENDPOINT: secrets.BRAZE_ENDPOINT,
  BUGSNAG_API_KEY: secrets.BUGSNAG_API_KEY,
  SINGULAR_API_KEY: secrets.SINGULAR_API_KEY,
  SINGULAR_APP_SECRET: secrets.SINGULAR_APP_SECRET,
  SINGULAR_SHORT_LINK_SUFFIX: secrets.SINGULAR_SHORT_LINK_SUFFIX,
  SMS_SENDER_NUMBER: secrets.SMS_SENDER_NUMBER,
  STATSIG_APP_SECRET: secrets.STATSIG_APP_SECRET,
  CHANNEL_TALK_PLUGIN_KEY: secrets.CHANNEL_TALK_PLUGIN_KEY,
  CHANNEL_TALK_WORKFLOW_IDS: secrets.CHANNEL_TALK_WORKFLOW_IDS,
  EXTERNAL_SITES: secrets.EXTERNAL_SITES,
  EXTERNAL_IDS: secrets.EXTERNAL_IDS,
  BUSINESS_INFO: secrets.BUSINESS_INFO,
  /** Signs test numbers in without an SMS; only in builds that have a lab. */
  DEVELOPER_CODE: secrets.DEVELOPER_CODE,
  UPDATE_CHANNEL: secrets.UPDATE_CHANNEL,
} as const;
