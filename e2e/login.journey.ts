/*
 * Walks through the phone login and the sign-up in the running app, and fails by a thrown error or
 * a wait that runs out. A journey starts an app, builds its steps on it, requests a code for a
 * number and enters it, then checks the sheet, page or timer that follows. Numbers come from the
 * seeded accounts or from the endings the backend refuses. Within a journey the order counts,
 * since a request begins on the phone step where the refusal before it has left the app.
 */
import { refusedNumbers } from '../backend/accounts';
import { journey } from './support/journey';
import { loginSteps } from './support/login';
import { findAccount, mainTabs } from './support/user';

for (const market of ['KR', 'JP'] as const) {
  journey(`a member signs in with the code of the SMS (${market})`, async ({ startApp }) => {
    const app = await startApp({ market });
    const steps = loginSteps(app, market);
    const { phone } = findAccount({ market, gender: 'M', userState: 'active' });
    await steps.openLogin();
    await steps.requestCode(phone);
    await app.page.getByRole('heading', { name: phone }).waitFor();
    await steps.enterCode();
    await mainTabs(app).waitFor();

    // The address is read once, without waiting, so the tabs have to be there first.
    await app.page.goBack();
    await mainTabs(app).waitFor();
    if (!app.page.url().endsWith('/main/home')) throw new Error('Went back into the login');
  });
}

journey('each refusal of the login has its own answer', async ({ startApp }) => {
  const app = await startApp();
  const steps = loginSteps(app);
  // Compares the field with the exact text, hyphens included. An empty string asks for a field
  // that has been cleared.
  const expectNumber = async (value: string) => {
    const shown = await steps.number.inputValue();
    if (shown !== value) throw new Error(`The phone step shows "${shown}", not "${value}"`);
  };
  await steps.openLogin();

  // Refused at the request: the number stays, so that a slip can be mended.
  for (const [ending, title] of [
    [refusedNumbers.tooManyRequests, '인증 요청 제한 횟수를 초과했어요'],
    [refusedNumbers.signUpRestricted, '해당 번호는 재가입이 제한되었습니다'],
  ] as const) {
    // The number is typed without hyphens and read back with them: 0100000 and the ending become
    // 010-0000- and the ending.
    await steps.requestCode(`0100000${ending}`);
    await steps.answerSheet(title, '확인');
    await expectNumber(`010-0000-${ending}`);
  }

  // This number gets its code like others and is refused after the code has been entered. The
  // field is then empty, unlike after the two refusals above.
  await steps.requestCode(`0100000${refusedNumbers.suspended}`);
  await steps.enterCode();
  await steps.answerSheet('해당 번호는 이용정지 되었습니다', '확인');
  await expectNumber('');

  const { phone } = findAccount({ userState: 'active' });
  await steps.requestCode(phone);
  const wrongCode = app.page.getByRole('alert').filter({ hasText: '인증번호가 맞지 않아요' });
  // Five wrong codes are answered by the alert under the field. The sixth, after the loop, brings
  // the sheet and clears the number.
  for (let attempt = 1; attempt <= 5; attempt += 1) {
    await steps.enterCode('0000');
    await wrongCode.waitFor();
  }
  await steps.enterCode('0000');
  await steps.answerSheet('인증 요청 제한 횟수를 초과했어요', '확인');
  await expectNumber('');
});

journey('an unknown number signs up, a known one logs in', async ({ startApp }) => {
  const app = await startApp();
  const steps = loginSteps(app);
  await steps.openLogin();
  await steps.requestCode('010-0000-5555');
  await steps.enterCode();
  const noAccount = '010-0000-5555로 가입된 계정이 없어요';
  await steps.answerSheet(noAccount, '다른 번호 입력');
  // Choosing another number leads back to the phone step, so the same number can go through again
  // and take the second way out of the sheet.
  await steps.requestCode('010-0000-5555');
  await steps.enterCode();
  await steps.answerSheet(noAccount, '해당 전화번호로 시작하기');
  await app.page.waitForURL('**/sign-up/agreement');

  const other = await startApp();
  const signUp = loginSteps(other);
  await signUp.openSignUp();
  const { phone } = findAccount({ userState: 'active' });
  await signUp.requestCode(phone);
  await signUp.enterCode();
  await signUp.answerSheet(`${phone}은(는) 이미 가입된 번호에요`, '해당 번호로 로그인');
  await mainTabs(other).waitFor();
});

journey('a code that runs out or never comes can be asked for again', async ({ startApp }) => {
  const app = await startApp();
  const { page } = app;
  const steps = loginSteps(app);
  const help = steps.button('문제가 있으신가요?');
  const { phone } = findAccount({ userState: 'active' });
  await steps.openSignUp();
  await steps.number.waitFor();
  if (await help.isVisible()) throw new Error('Help shows before anything has gone wrong');

  // The page's clock is replaced before the code is requested, so that the countdown runs on a
  // clock that can be moved. With 04:57 left, a jump of 04:50 leaves 00:07, and one of 00:10
  // passes the end.
  await page.clock.install();
  await steps.requestCode(phone);
  await page.getByRole('timer').filter({ hasText: '04:5' }).waitFor();
  await page.clock.fastForward('04:50');
  await page.getByRole('timer').filter({ hasText: '00:0' }).waitFor();
  await page.clock.fastForward('00:10');
  await page.getByRole('heading', { name: '인증 시간이 만료됐어요' }).waitFor();
  await help.waitFor();

  // The sheet for a code that hasn't come offers two ways: the number itself leads back to the
  // phone step, and asking again starts the countdown anew at 05:00.
  await steps.button('인증번호 받기').click();
  await steps.button('인증번호를 받지 못했어요').click();
  await steps.button(phone).click();
  await page.getByRole('heading', { name: '전화번호를 입력해주세요' }).waitFor();
  await steps.button('인증번호 받기').click();
  await steps.button('인증번호를 받지 못했어요').click();
  await steps.button('다시 인증번호 받기').click();
  await page.getByRole('timer').filter({ hasText: '05:00' }).waitFor();
  await steps.button('뒤로 가기').click();
  await steps.number.waitFor();
  if (await steps.number.inputValue()) throw new Error('The number is still there');
});
