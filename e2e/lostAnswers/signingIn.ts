import { loginSteps } from '../support/login';
import type { RunningApp } from '../support/startApp';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter } from './chapter';

/** How many of its calls the server has answered, heard or not. */
const answered = ({ backend }: RunningApp, end: string) =>
  backend.controls.calls.filter(({ path, status }) => path.endsWith(end) && status === 200).length;

/** A code serves once, and so do the tokens that renew a session. */
export const signingIn = chapter({
  name: 'who signs in',
  who: (market) => findAccount({ market, gender: 'F', userState: 'active' }),
  start: ({ market }) => ({ account: undefined, market }),
  writes: async (app, account) => {
    const { market, phone } = account;
    const { page, backend } = app;
    const text = textsOf(market);
    const steps = loginSteps(app, market);
    const tryAgain = () => page.getByRole('button', { name: text('다시 시도') }).click();
    const me = personOf(app, account);
    let gatewaysBefore = Infinity;
    const isIn = () => mainTabs(app).waitFor();
    await steps.openLogin();

    return {
      'auth.postPhoneVerification': {
        call: 'POST /api/mirvo/auth/v1/phone-verification',
        press: () => steps.requestCode(phone),
        failure: text('인증번호 요청에 실패했어요'),
        pressAgain: async () => {
          await steps.answerSheet(text('인증번호 요청에 실패했어요'), text('확인'));
          await steps.button(text('인증번호 받기')).click();
        },
        ends: () => steps.code.waitFor(),
        // Each press sends one message, which counts towards the limit of a day.
        count: () => answered(app, '/phone-verification') / 2,
      },
      'auth.postSignIn': {
        call: 'POST /api/mirvo/auth/v1/sign-in',
        press: () => steps.enterCode(),
        failure: text('로그인에 실패했어요'),
        pressAgain: async () => {
          await steps.answerSheet(text('로그인에 실패했어요'), text('확인'));
          await steps.enterCode();
          await page
            .getByText(text('인증 시간이 만료됐어요\n전화번호를 다시 입력해주세요'))
            .waitFor();
          await steps.button(text('인증번호 받기')).click();
          await steps.enterCode();
        },
        ends: isIn,
        count: () => (answered(app, '/gateway') > 0 ? 1 : 0),
      },
      'auth.postToken': {
        call: 'POST /api/mirvo/auth/v1/token',
        press: async () => {
          gatewaysBefore = answered(app, '/gateway');
          await page.reload();
        },
        pressAgain: tryAgain,
        ends: isIn,
        count: () => (answered(app, '/gateway') > gatewaysBefore ? 1 : 0),
      },
      // The first that the server hears of a new member after the review lets them in.
      'auth.postGateway': {
        call: 'POST /api/mirvo/auth/v1/gateway',
        press: async () => {
          Object.assign(me, { userState: 'review', reviewEndsAt: 0 });
          await page.reload();
        },
        pressAgain: tryAgain,
        ends: isIn,
        count: () =>
          backend.world.transactions.filter(
            ({ userId, entry }) => userId === me.id && entry === 'welcome',
          ).length,
        price: -30,
      },
    };
  },
});
