import { getPageLanguage } from '@/platform/pageLanguage';

import type { DeviceContacts } from './types';

/** Browsers keep no contacts. These stand in for them, so that the way through the app can be tried. */
const samples = {
  ko: ['010-0000-7301', '010-0000-7302', '010-0000-7303'],
  ja: ['080-0000-7301', '080-0000-7302', '080-0000-7303'],
};

const questions = {
  ko: '시험용 연락처 3개를 읽어도 될까요?',
  ja: 'テスト用の連絡先3件を読み取りますか？',
};

const answerKey = 'mirvo-browser.contacts';
const isAllowed = () => localStorage.getItem(answerKey) === 'granted';

export const deviceContacts: DeviceContacts = {
  isAllowed: async () => isAllowed(),
  async requestAccess() {
    if (!isAllowed() && window.confirm(questions[getPageLanguage()])) {
      localStorage.setItem(answerKey, 'granted');
    }
    return isAllowed();
  },
  readAll: async () => samples[getPageLanguage()].map((number) => ({ phoneNumbers: [number] })),
};

export type { DeviceContact, DeviceContacts } from './types';
