import type { SourceText } from '../src/core/i18n/textKey';
import type { Country } from '../src/core/market/market';
import { until } from './support/expect';
import { journey } from './support/journey';
import { loginSteps } from './support/login';
import { answerAll } from './support/mbtiTest';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { leaveAndReturn } from './support/user';

/** What new users do between the phone number and the end of the profile wizard. */
function signUpSteps(app: RunningApp, market: Country = 'KR') {
  const { page } = app;
  const text = textsOf(market);
  const { button, answerSheet, ...phoneSteps } = loginSteps(app, market);
  const shown = (role: 'textbox' | 'radio' | 'checkbox' | 'link', name: SourceText) =>
    page.getByRole(role, { name: text(name), exact: true }).filter({ visible: true });
  const title = (name: SourceText) =>
    page.getByRole('heading', { name: text(name), exact: true }).filter({ visible: true });
  return {
    ...phoneSteps,
    text,
    shown,
    title,
    press: (name: SourceText) => button(text(name)).filter({ visible: true }).click(),
    answerSheet: (question: string, answer: SourceText) => answerSheet(question, text(answer)),
    /** The page that asks this is up and has come to rest. */
    async reach(question: SourceText) {
      await title(question).waitFor();
      await until('the page has come to rest', async () => {
        const box = await title(question).boundingBox();
        return box !== null && box.x >= 0 && box.x < 40;
      });
    },
    async expectProgress(done: number) {
      const bar = page.getByRole('progressbar').filter({ visible: true });
      await until(
        `${done} % are done`,
        async () => (await bar.getAttribute('aria-valuenow')) === String(done),
      );
    },
    async expectValue(field: SourceText, value: string) {
      const found = await shown('textbox', field).inputValue();
      if (found !== value) throw new Error(`"${field}" holds "${found}", not "${value}"`);
    },
  };
}

journey('a new user leaves in the middle and goes on there', async ({ startApp }) => {
  const app = await startApp();
  const { page } = app;
  const steps = signUpSteps(app);
  await steps.openSignUp();
  await steps.requestCode('010-0000-5555');
  await steps.enterCode();

  // All required terms, not the optional ones.
  await steps.shown('checkbox', '전체 동의').click();
  await steps.shown('checkbox', '마케팅 수신 동의').click();
  await steps.press('동의하기');

  await steps.reach('성별을 알려주세요');
  await steps.shown('radio', '여성').click();
  await steps.answerSheet('여성을 선택했어요', '아니요, 다시 선택할게요');
  await steps.shown('radio', '남성').click();
  await steps.answerSheet('남성을 선택했어요', '네, 확인했어요');
  await steps.reach('어떤 성별의 친구를 만나고 싶나요?');
  await steps.press('다음');

  // The fields hand the keyboard on, forth and back.
  await steps.reach('생일을 알려주세요');
  await page.keyboard.type('199537', { delay: 50 });
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.waitForTimeout(100);
  await page.keyboard.press('Backspace');
  await page.keyboard.type('1209', { delay: 50 });
  await steps.press('다음');
  await steps.reach('닉네임을 입력해주세요');
  await page.keyboard.type('구름_12');
  await steps.expectProgress(33);

  await page.goto(app.url);
  await steps.reach('닉네임을 입력해주세요');
  await steps.expectProgress(33);
  await steps.expectValue('닉네임', '구름_12');
  await steps.press('뒤로 가기');
  await steps.reach('생일을 알려주세요');
  await steps.expectValue('년', '1995');
  await steps.expectValue('일', '09');
  await steps.press('다음');
  await steps.reach('닉네임을 입력해주세요');
  await steps.press('다음');

  await steps.reach('이메일 주소를 입력해주세요');
  await page.keyboard.type('kim');
  await page.getByRole('button', { name: 'kim@naver.com' }).click();
  await steps.press('다음');
  await steps.answerSheet('kim@naver.com이 확실한가요?', '네, 확실해요');
  await steps.reach('어디 근처 친구를 만나고 싶나요?');
  // The browser of a journey refuses the position until it is told otherwise.
  const guide = page.getByRole('dialog', { name: steps.text('위치 접근 권한이 필요해요') });
  await guide.waitFor();
  await app.context.grantPermissions(['geolocation']);
  await app.context.setGeolocation({ latitude: 35.1587, longitude: 129.1604 });
  await leaveAndReturn(app);
  await guide.waitFor({ state: 'detached' });
  await page.getByText('부산광역시 해운대구').waitFor();
  await steps.press('다음');
  await steps.reach('직업을 알려주세요');
  await steps.press('다음에 입력할게요');
  await steps.reach('키를 알려주세요');
  await page.keyboard.type('82');
  await steps.press('다음');
  await steps.reach('학교를 알려주세요');
  await page.keyboard.type('한국대학교');
  await steps.press('다음');
  await steps.reach('술은 얼마나 드시나요?');
  await steps.press('다음에 입력할게요');
  await steps.reach('흡연 하시나요?');
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await steps.reach('종교가 있으신가요?');
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await steps.title('성격 유형이 무엇인가요?').waitFor();

  // The screens beneath have come back, too, and none stands there twice.
  await page.reload();
  await steps.title('성격 유형이 무엇인가요?').waitFor();
  await steps.press('뒤로 가기');
  await steps.reach('종교가 있으신가요?');
});

journey('the free MBTI test leads a guest into the sign-up (JP)', async ({ startApp }) => {
  const app = await startApp({ market: 'JP' });
  const steps = signUpSteps(app, 'JP');
  await steps.press('무료로 MBTI 진단하기');
  await steps.shown('radio', '여성').click();
  await steps.answerSheet(steps.text('여성을 선택했어요'), '네, 확인했어요');
  await answerAll(app, 0);
  await steps.press('지금 시작하기');
  await steps.requestCode('080-0000-5555');
  await steps.enterCode();

  await steps.shown('checkbox', '전체 동의').click();
  await steps.press('동의하기');
  // The gender is known; men are preselected.
  await steps.reach('어떤 성별의 친구를 만나고 싶나요?');
  await steps
    .shown('checkbox', '남성')
    .and(app.page.getByRole('checkbox', { checked: true }))
    .waitFor();
  await steps.expectProgress(10);

  // Back to the terms and out of it all.
  await steps.press('뒤로 가기');
  await steps.press('닫기');
  await steps.answerSheet(steps.text('그만하시겠어요?'), '네, 그만할게요');
  await steps.press('무료로 MBTI 진단하기');
  await steps
    .shown('radio', '여성')
    .and(app.page.getByRole('radio', { checked: false }))
    .waitFor();
});

journey('who signs up from the login is asked for the gender first (JP)', async ({ startApp }) => {
  const app = await startApp({ market: 'JP' });
  const steps = signUpSteps(app, 'JP');
  await steps.openLogin();
  await steps.requestCode('080-0000-5555');
  await steps.enterCode();
  await steps.answerSheet('080-0000-5555の アカウントはありません', '해당 전화번호로 시작하기');
  await steps.shown('checkbox', '전체 동의').click();
  await steps.press('동의하기');
  await steps.shown('radio', '남성').click();
  await steps.answerSheet(steps.text('남성을 선택했어요'), '네, 확인했어요');
  const question = app.page.getByText('Q1', { exact: true });
  await question.waitFor();

  // A test in the middle is not resumed, but what led to it is.
  await app.page.goto(app.url);
  await steps
    .shown('radio', '남성')
    .and(app.page.getByRole('radio', { checked: true }))
    .waitFor();
  await steps.press('뒤로 가기');
  await steps.title('이용약관에 동의해주세요').waitFor();
});
