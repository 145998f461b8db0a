import { envConfig } from '@/core/config/envConfig';

/**
 * Where the company publishes what lies outside the app. These are settings of the build: a release
 * puts its own addresses here. A local build takes every page from the local front end.
 */
const site = (address: string) => (envConfig.IS_LOCAL && envConfig.WEB_URL) || address;

export const externalSites = {
  developmentWeb: envConfig.WEB_URL ?? '',
  shareKorea: site('https://share.tolvane.example'),
  shareJapan: site('https://share-jp.tolvane.example'),
  attributionLink: site('https://link.tolvane.example'),
  appLink: site('https://www.tolvane.example'),
  helpCentre: site('https://help.tolvane.example'),
  form: site('https://form.tolvane.example'),
  personalityTest: site('https://test.tolvane.example'),
  businessLookup: site('https://business.tolvane.example'),
} as const;

export const externalIds = {
  communityShortLink: 'community',
  chatRetentionArticle: { KR: 'chat-retention', JP: 'chat-retention' },
  chatRewardArticle: 'chat-reward',
  storyForm: { KR: 'story-ko', JP: 'story-ja' },
  businessRegistrationNumber: '0000000000',
} as const;
