import { envConfig } from '@/core/config/envConfig';
import { withOverrides } from '@/core/config/withOverrides';
import type { Country } from '@/core/market';

/** What the law has the company publish; a build for the public names its own. */
const company = withOverrides(
  {
    representativeKR: '홍길동',
    registrationNumberKR: '000-00-00000',
    addressKR: '서울특별시',
    mailOrderNumberKR: '제0000-서울-0000호',
    phoneKR: '02-0000-0000',
    emailKR: 'help@tolvane.example',
    representativeJP: '山田 太郎',
    corporateNumberJP: '0000000000000',
    addressJP: '東京都',
    emailJP: 'help-jp@tolvane.example',
    datingBusinessNumberJP: '00000000000',
  },
  envConfig.BUSINESS_INFO,
);

export const datingBusinessNumber = company.datingBusinessNumberJP;

export const supportEmail: Record<Country, string> = {
  KR: company.emailKR,
  JP: company.emailJP,
};

/** Label and value of each fact, in the language of the market's law. */
export const businessFacts: Record<Country, readonly (readonly [string, string])[]> = {
  KR: [
    ['대표이사', company.representativeKR],
    ['사업자등록\n번호', company.registrationNumberKR],
    ['주소', company.addressKR],
    ['통신판매업\n신고번호', company.mailOrderNumberKR],
    ['문의전화', company.phoneKR],
    ['이메일', supportEmail.KR],
  ],
  JP: [
    ['事業者名', company.representativeJP],
    ['法人番号', company.corporateNumberJP],
    ['所在地', company.addressJP],
    ['メールア\nドレス', supportEmail.JP],
  ],
};
