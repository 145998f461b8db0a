import type { useUrl } from '@/core/config/useUrl';
import type { TextKey } from '@/core/i18n';
import type { Country } from '@/core/market';
import { ScreenName } from '@/core/navigation/ScreenName';
import { ChannelTalkWorkflowId } from '@/core/support';

export type CustomerCenterRow = {
  title: TextKey;
  caption?: TextKey;
  /** A web address, a route, or an address that names the support messenger. */
  uri: string;
  openType: 'channelTalk' | 'inAppBrowser' | 'webview' | 'screen';
};

const SUPPORT = 'channel-talk-open';

type Pages = ReturnType<typeof useUrl>['external'];

/** The help, the legal texts and the facts that a market offers, in the order shown. */
export function getCustomerCenterRows(pages: Pages, country: Country): CustomerCenterRow[] {
  const { FEEDBACK_SURVEY, FEEDBACK_SURVEY_JP } = ChannelTalkWorkflowId;
  const survey = { KR: FEEDBACK_SURVEY, JP: FEEDBACK_SURVEY_JP }[country];
  const page = (title: TextKey, uri: string): CustomerCenterRow => ({
    title,
    uri,
    openType: 'webview',
  });
  const legalTexts: Record<Country, CustomerCenterRow[]> = {
    KR: [
      page('위치기반 서비스 이용약관.t', pages.locationService),
      page('개인정보 처리방침.t', pages.privacyPolicy),
      page('오픈소스 라이센스.t', pages.openSourceLicense),
    ],
    JP: [
      page('개인정보 처리방침.t', pages.privacyPolicy),
      page('특정상거래법에 따른 표시.t', pages.commercialTransactionAct),
      page('자금결제법에 따른 표시.t', pages.paymentServices),
    ],
  };
  return [
    {
      title: '도움말.t',
      caption: '자주 묻는 질문 등 서비스를 안내해요.t',
      uri: pages.helpChannelTalk,
      openType: 'inAppBrowser',
    },
    {
      title: '문의하기.t',
      caption: '공휴일 제외 평일 오전 10시부터 오후 5시까지 운영해요.t',
      uri: SUPPORT,
      openType: 'channelTalk',
    },
    {
      title: '피드백 남기기.t',
      uri: `${SUPPORT}?workflowId=${survey}`,
      openType: 'channelTalk',
    },
    page('이용약관.t', pages.termsOfService),
    ...legalTexts[country],
    { title: '사업자 정보.t', uri: ScreenName.BusinessScreen, openType: 'screen' },
  ];
}

/** The prepared conversation that an address of the support messenger names. */
export const workflowIn = (uri: string): string | null =>
  new URLSearchParams(uri.split('?')[1]).get('workflowId');
