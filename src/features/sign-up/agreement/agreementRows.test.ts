import { agreementRows, createAgreementBody, toggleEveryRow } from './agreementRows';

const none = {
  terms: false,
  privacy: false,
  personalInfo: false,
  locationInfo: false,
  marketingConsent: false,
};

test('agreeing to all ticks every row, and unticks them once all are ticked', () => {
  const some = { ...none, terms: true };
  const all = toggleEveryRow(agreementRows.KR, some);
  expect(Object.values(all)).toEqual([true, true, true, true, true]);
  expect(toggleEveryRow(agreementRows.KR, all)).toEqual(none);
});

test('Japan neither asks for the location terms nor sends them', () => {
  const stored = { ...none, locationInfo: true };
  const all = toggleEveryRow(agreementRows.JP, stored);
  expect(toggleEveryRow(agreementRows.JP, all)).toEqual(stored);
  expect(createAgreementBody(all, 'JP')).toEqual({
    terms: true,
    privacy: true,
    personalInfo: true,
    marketingConsent: true,
  });
  expect(createAgreementBody(all, 'KR')).toHaveProperty('locationInfo', true);
});
