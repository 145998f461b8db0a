import { envConfig } from '@/core/config/envConfig';
import { useCountry, type Country } from '@/core/market';

import { externalIds, externalSites } from './externalSites';

const { appLink, attributionLink, businessLookup, developmentWeb } = externalSites;
const { form, helpCentre, personalityTest, shareJapan, shareKorea } = externalSites;

/** An empty text stands for a page that the market doesn't have. */
type PageTable = Record<Country, string>;

const inBoth = (page: string): PageTable => ({
  KR: `${appLink}/${page}`,
  JP: `${appLink}/${page}/ja`,
});
const inKorea = (address: string): PageTable => ({ KR: address, JP: '' });
const inJapan = (address: string): PageTable => ({ KR: '', JP: address });
const helpArticle = (language: string, article: string) =>
  `${helpCentre}/tolvane/${language}/articles/${article}`;

const pages = {
  termsOfService: inBoth('terms_of_use'),
  privacyAgreement: inBoth('privacy_agreement'),
  sensitiveInformationAgreement: inBoth('sensitive_information_agreement'),
  marketingAgreement: inBoth('advertisement_agreement'),
  privacyPolicy: inBoth('privacy'),
  developerStory: inBoth('developer_story'),
  profileGuideline: inBoth('profile_guide'),
  locationService: inKorea(`${appLink}/location_terms_of_use`),
  openSourceLicense: inKorea(`${appLink}/open_source_license`),
  illegalFootageReport: inKorea(`${appLink}/report/illegal_footage`),
  commercialTransactionAct: inJapan(`${appLink}/commercial_transaction_act/ja`),
  paymentServices: inJapan(`${appLink}/payment_services/ja`),
  helpChannelTalk: { KR: `${helpCentre}/tolvane/ko`, JP: `${helpCentre}/tolvane/ja` },
  chatRetentionGuide: {
    KR: helpArticle('ko', externalIds.chatRetentionArticle.KR),
    JP: helpArticle('ja', externalIds.chatRetentionArticle.JP),
  },
  chatRewardGuide: inKorea(helpArticle('ko', externalIds.chatRewardArticle)),
  storyReport: {
    KR: `${form}/${externalIds.storyForm.KR}`,
    JP: `${form}/${externalIds.storyForm.JP}`,
  },
  bdsmTest: { KR: `${personalityTest}/ko/bdsm/`, JP: `${personalityTest}/ja/bdsm/` },
  businessInfo: inKorea(
    `${businessLookup}/bizCommPop.do?wrkr_no=${externalIds.businessRegistrationNumber}`,
  ),
} satisfies Record<string, PageTable>;

type ExternalPages = Record<keyof typeof pages, string>;

const externalShare: PageTable =
  envConfig.BUILD_ENV === 'dev'
    ? { KR: `${developmentWeb}/mirvo/share`, JP: `${developmentWeb}/ja/mirvo/share` }
    : { KR: shareKorea, JP: shareJapan };

const communityShare = inKorea(`${attributionLink}/${externalIds.communityShortLink}`);

/** Addresses outside the app, for the current market. */
export function useUrl() {
  const { selectByCountry } = useCountry();
  return {
    externalShareUrl: selectByCountry(externalShare),
    communityShareBaseUrl: selectByCountry(communityShare),
    external: Object.fromEntries(
      Object.entries(pages).map(([name, table]) => [name, selectByCountry(table)]),
    ) as ExternalPages,
  };
}
