import type { Account } from '../../backend/accounts';
import type { Country } from '../../src/core/market/market';
import { smsCode } from './startApp';
import type { RunningApp } from './startApp';
import { textsOf } from './texts';

/** The steps of the phone login as a user of the market takes them. */
export function loginSteps({ page }: RunningApp, market: Country = 'KR') {
  const text = textsOf(market);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const number = page.getByRole('textbox', { name: text('전화번호') });
  const code = page.getByRole('textbox', { name: text('인증번호') });
  return {
    number,
    code,
    button,
    openLogin: () => button(text(market === 'JP' ? '로그인' : '이미 계정이 있어요')).click(),
    openSignUp: () => button(text('시작하기')).click(),
    async requestCode(phone: string) {
      await number.clear();
      await number.pressSequentially(phone.replace(/\D/g, ''));
      await button(text('인증번호 받기')).click();
    },
    async enterCode(digits = smsCode) {
      await code.clear();
      await code.pressSequentially(digits);
    },
    /** Waits for the sheet with this title and presses one of its buttons. */
    async answerSheet(title: string, answer: string) {
      const sheet = page.getByRole('dialog', { name: title });
      await sheet.getByRole('button', { name: answer, exact: true }).click();
      await sheet.waitFor({ state: 'hidden' });
    },
  };
}

/** Signs in from the intro. */
export async function logIn(app: RunningApp, { phone, market }: Account) {
  const steps = loginSteps(app, market);
  await steps.openLogin();
  await steps.requestCode(phone);
  await steps.enterCode();
}
