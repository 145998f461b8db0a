import type { Account } from '../../backend/accounts';
import { answersOf, questions } from '../../backend/world/questions';
import { toE164 } from '../../backend/world/phone';
import { personByPhone } from '../../backend/world/world';
import { until } from '../support/expect';
import { loginSteps } from '../support/login';
import { draftOf, openStep, sendPhoto } from '../support/signUp';
import type { RunningApp } from '../support/startApp';
import { textsOf } from '../support/texts';
import { findAccount, leaveAndReturn, mainTabs, personOf } from '../support/user';
import { chapter } from './chapter';
import type { Write } from './chapter';

const newNumber = { KR: '010-0000-5555', JP: '080-0000-5555' };

export const signingUp = chapter({
  name: 'who signs up',
  who: (market) => ({
    ...findAccount({ market, gender: 'M', userState: 'sign_up_progressing' }),
    phone: newNumber[market],
  }),
  start: ({ market }) => ({ account: undefined, market }),
  writes: async (app, { market, phone }) => {
    const { page, backend } = app;
    const text = textsOf(market);
    const steps = loginSteps(app, market);
    const press = (name: string) => steps.button(name).filter({ visible: true }).click();
    const me = () => personByPhone(backend.world, toE164(phone, market));
    const terms = page.getByRole('heading', { name: text('이용약관에 동의해주세요') });
    const isKorea = market === 'KR';
    await (isKorea ? steps.openSignUp() : steps.openLogin());
    await steps.requestCode(phone);

    return {
      'auth.postSignUp': {
        call: 'POST /api/mirvo/auth/v1/sign-up',
        press: async () => {
          await steps.enterCode();
          if (!isKorea) await press(text('해당 전화번호로 시작하기'));
        },
        failure: text('가입에 실패했어요'),
        pressAgain: async () => {
          await steps.answerSheet(text('가입에 실패했어요'), text('확인'));
          await steps.enterCode();
          await page
            .getByText(text('인증 시간이 만료됐어요\n전화번호를 다시 입력해주세요'))
            .waitFor();
          await press(text('인증번호 받기'));
          await steps.enterCode();
          if (isKorea) await press(text('해당 번호로 로그인'));
        },
        ends: () => terms.waitFor(),
        count: () => (me() ? 1 : 0),
      },
      'setting.putInformationAgreement': {
        call: 'PUT /api/mirvo/user/v1/information-agreement',
        press: async () => {
          await page.getByRole('checkbox', { name: text('전체 동의') }).click();
          await press(text('동의하기'));
        },
        pressAgain: () => press(text('동의하기')),
        ends: () => terms.waitFor({ state: 'hidden' }),
        count: () => (me()?.settings.marketingConsent ? 1 : 0),
      },
    };
  },
});

/**
 * Opens a late step for a new user, and says how the photos are handed in, of which the answers to `call`
 * are lost. With them go the answers that the device has kept, once however often it is pressed.
 */
async function finishFrom(path: string, app: RunningApp, account: Account, call: Write['call']) {
  const { world } = app.backend;
  const text = textsOf(account.market);
  const me = personOf(app, account);
  const press = (name: string) =>
    app.page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  const list = questions[account.market];
  const tests = list.filter(({ questionType }) => questionType === 'sync');
  const category = tests[0]?.categoryType ?? '';
  const answers = tests.map(({ categoryType }) => (categoryType === category ? 0 : null));
  const prompts = list.filter(({ questionType }) => questionType === 'prompt').slice(0, 1);
  await openStep(app, account, path, {
    syncQna: { list: tests, answers, index: 0 },
    profileQna: {
      list: prompts,
      answers: prompts.map(({ id, ...prompt }) => ({
        ...prompt,
        questionId: id,
        answerId: id,
        answer: 'Jazz',
      })),
    },
  });
  const answerCount = answers.filter((answer) => answer !== null).length + prompts.length;

  const photos: Write = {
    call,
    press: async () => {
      await press(text('다음에 할게요'));
      await sendPhoto(app, text);
    },
    failure: text('프로필 사진 업로드에 실패했어요'),
    pressAgain: () => press(text('완료')),
    ends: async () => {
      await app.page.waitForURL((url) => !url.pathname.includes('profileImage'));
      await until(
        'the answers have arrived',
        () => answersOf(world, me).length === answerCount && world.participants.has(category),
      );
    },
    count: () =>
      me.userState === 'review' && me.images.length === 1
        ? (world.participants.get(category) ?? 0)
        : 0,
  };
  return { me, text, press, photos };
}

export const finishing = chapter({
  name: 'who finishes a sign-up',
  who: (market) => findAccount({ market, gender: 'F', userState: 'sign_up_progressing' }),
  writes: async (app, account) => {
    const { page } = app;
    const { me, text, press, photos } = await finishFrom(
      '/sign-up/prompt/profile-qna',
      app,
      account,
      'POST /api/mirvo/user/v1/profile/',
    );
    const confirm = () =>
      page
        .getByRole('dialog')
        .getByRole('button', { name: text('차단하기') })
        .click();

    return {
      'profile.postProfile': {
        call: 'POST /api/mirvo/user/v1/profile',
        press: () => press(text('완료')),
        failure: text('프로필 업데이트 중 오류가 발생했어요'),
        pressAgain: () => press(text('완료')),
        ends: () => page.waitForURL('**/sign-up/blocking-friend'),
        count: () => (me.hasProfile ? 1 : 0),
      },
      'block.postBlockFriend: in the sign-up': {
        call: 'POST /api/mirvo/user/v1/block/friend',
        press: async () => {
          await press(text('지인 차단하기'));
          await confirm();
        },
        failure: text('지인 차단 이용이 불가능합니다'),
        pressAgain: confirm,
        ends: () => page.getByRole('button', { name: text('차단 목록 업데이트') }).waitFor(),
        count: () => (me.blockedPhones.length === 3 ? 1 : 0),
      },
      'profile.postImage: in the sign-up': photos,
    };
  },
});

export const askingForReview = chapter({
  name: 'who asks for the review',
  who: (market) => findAccount({ market, gender: 'M', userState: 'sign_up_progressing' }),
  start: (account) => ({
    prepare: (backend) => {
      personOf({ backend }, account).hasProfile = true;
    },
  }),
  writes: async (app, account) => {
    const path = '/sign-up/blocking-friend';
    const call = 'POST /api/mirvo/user/v1/review/';
    const { photos } = await finishFrom(path, app, account, call);
    return { 'profile.postReviewImage: in the sign-up': photos };
  },
});

/** Korea looks up the place of a new user's position. */
export const placing = chapter({
  name: 'where a new user lives',
  markets: ['KR'],
  who: (market) => findAccount({ market, gender: 'F', userState: 'sign_up_progressing' }),
  writes: async (app, account) => {
    const { page, backend, context } = app;
    const text = textsOf(account.market);
    const place = page.getByText('부산광역시 해운대구');
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 35.1587, longitude: 129.1604 });
    const { calls } = backend.controls;

    return {
      'profile.postGeolocation': {
        call: 'POST /api/mirvo/user/v1/location/geolocation',
        press: () =>
          openStep(app, account, '/sign-up/profile/edit', {
            profileDraft: { ...draftOf(account), stepIndex: 5, geolocation: [] },
          }),
        failure: text('위치 업데이트에 실패했어요'),
        pressAgain: () => page.getByRole('button', { name: text('현재 위치로 바꾸기') }).click(),
        ends: () => place.waitFor(),
        count: () => (calls.some(({ path }) => path.endsWith('/geolocation')) ? 1 : 0),
      },
    };
  },
});

/** Japan has a service look at the papers; the app's server hears of it from the app. */
export const provingIdentity = chapter({
  name: 'who proves their identity',
  markets: ['JP'],
  who: (market) => findAccount({ market, userState: 'active', isNewcomer: true }),
  writes: async (app, account) => {
    const { page, context } = app;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
    await mainTabs(app)
      .getByRole('tab', { name: text('마이페이지') })
      .click();
    await button(text('본인 인증')).click();
    await button(text('본인 인증')).click();

    return {
      'auth.postIdentityVerification': {
        call: 'POST /api/mirvo/auth/v1/identity-verification',
        press: async () => {
          const opening = context.waitForEvent('page');
          await button(text('시작하기')).click();
          const service = await opening;
          await service.getByRole('button', { name: '書類を提出する', exact: true }).click();
          await service.getByText('提出が完了しました').waitFor();
          await service.close();
          await leaveAndReturn(app);
        },
        failure: text('오류가 발생했어요'),
        pressAgain: () => leaveAndReturn(app),
        ends: () => page.getByText(text('24시간 내 인증 결과를 알려드릴게요')).first().waitFor(),
        count: () => (me.identityVerification === 'processing' ? 1 : 0),
      },
    };
  },
});
