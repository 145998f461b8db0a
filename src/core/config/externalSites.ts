import { envConfig } from '@/core/config/envConfig';
import { withOverrides } from '@/core/config/withOverrides';

/** Where the company publishes what lies outside the app. */
const published = withOverrides(
  {
    shareKorea: 'https://share.tolvane.example',
    shareJapan: 'https://share-jp.tolvane.example',
    attributionLink: 'https://link.tolvane.example',
    appLink: 'https://www.tolvane.example',
    helpCentre: 'https://help.tolvane.example',
    form: 'https://form.tolvane.example',
    personalityTest: 'https://test.tolvane.example',
    businessLookup: 'https://business.tolvane.example',
  },
  envConfig.EXTERNAL_SITES,
);

/** A local build takes every page from the local front end. */
const site = (name: keyof typeof published) =>
  (envConfig.IS_LOCAL && envConfig.WEB_URL) || published[name];

export const externalSites = {
  developmentWeb: envConfig.WEB_URL ?? '',
  shareKorea: site('shareKorea'),
  shareJapan: site('shareJapan'),
  attributionLink: site('attributionLink'),
  appLink: site('appLink'),
  helpCentre: site('helpCentre'),
  form: site('form'),
  personalityTest: site('personalityTest'),
  businessLookup: site('businessLookup'),
} as const;

const ids = withOverrides(
  {
    communityShortLink: 'community',
    chatRetentionArticleKR: 'chat-retention',
    chatRetentionArticleJP: 'chat-retention',
    chatRewardArticle: 'chat-reward',
    storyFormKR: 'story-ko',
    storyFormJP: 'story-ja',
    businessRegistrationNumber: '0000000000',
  },
  envConfig.EXTERNAL_IDS,
);

export const externalIds = {
  communityShortLink: ids.communityShortLink,
  chatRetentionArticle: { KR: ids.chatRetentionArticleKR, JP: ids.chatRetentionArticleJP },
  chatRewardArticle: ids.chatRewardArticle,
  storyForm: { KR: ids.storyFormKR, JP: ids.storyFormJP },
  businessRegistrationNumber: ids.businessRegistrationNumber,
} as const;
