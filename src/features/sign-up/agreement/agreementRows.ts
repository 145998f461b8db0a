import type { InformationAgreement } from '@/core/api/records/setting';
import type { useUrl } from '@/core/config/useUrl';
import type { TextKey } from '@/core/i18n';
import type { Country } from '@/core/market';

import type { AgreementChecks } from '../state/signupAtoms';

type AgreementRow = {
  key: keyof AgreementChecks;
  label: TextKey;
  subLabel?: TextKey;
  /** The market's page with the document. */
  page: keyof ReturnType<typeof useUrl>['external'];
  isRequired: boolean;
};

const terms: AgreementRow = {
  key: 'terms',
  label: '이용약관 동의.t',
  page: 'termsOfService',
  isRequired: true,
};
const privacy: AgreementRow = {
  key: 'privacy',
  label: '개인정보 수집 및 이용 동의.t',
  page: 'privacyAgreement',
  isRequired: true,
};
const locationInfo: AgreementRow = {
  key: 'locationInfo',
  label: '위치정보 이용약관 동의.t',
  page: 'locationService',
  isRequired: true,
};
const personalInfo: AgreementRow = {
  key: 'personalInfo',
  label: '민감정보 수집 및 이용 동의.t',
  page: 'sensitiveInformationAgreement',
  isRequired: true,
};
const marketingConsent: AgreementRow = {
  key: 'marketingConsent',
  label: '마케팅 수신 동의.t',
  subLabel: '이벤트 혜택 정보를 받을 수 있어요.t',
  page: 'marketingAgreement',
  isRequired: false,
};

export const agreementRows: Record<Country, AgreementRow[]> = {
  KR: [terms, privacy, locationInfo, personalInfo, marketingConsent],
  JP: [terms, privacy, personalInfo, marketingConsent],
};

export const isEveryRowChecked = (rows: readonly AgreementRow[], checks: AgreementChecks) =>
  rows.every(({ key }) => checks[key]);

/** Ticks all rows, or none if all are ticked already. What the market doesn't ask stays as it is. */
export function toggleEveryRow(
  rows: readonly AgreementRow[],
  checks: AgreementChecks,
): AgreementChecks {
  const isChecked = !isEveryRowChecked(rows, checks);
  return { ...checks, ...Object.fromEntries(rows.map(({ key }) => [key, isChecked])) };
}

/** Only Korea has terms of its own for locations. */
export const createAgreementBody = (
  checks: AgreementChecks,
  country: Country,
): InformationAgreement => ({
  terms: checks.terms,
  privacy: checks.privacy,
  personalInfo: checks.personalInfo,
  marketingConsent: checks.marketingConsent,
  ...(country === 'KR' && { locationInfo: checks.locationInfo }),
});
