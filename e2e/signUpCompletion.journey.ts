import { answersOf, questions } from '../backend/world/questions';
import { until } from './support/expect';
import { journey } from './support/journey';
import { answerAll } from './support/mbtiTest';
import { openStep, sendPhoto } from './support/signUp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

journey('a new woman in Korea finishes her sign-up and enters the app', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'sign_up_progressing' });
  const app = await startApp({ account });
  const { page, backend } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await openStep(app, account, '/mbti-test/select');

  await button('내 성격 유형을 모르시나요?').click();
  await answerAll(app, 0);
  await page.getByRole('heading', { name: '친화력 만렙 푸들' }).waitFor();
  await button('이어서 가입하기').click();

  await button('시작하기').click();
  const touch = questions.KR.filter(({ categoryType }) => categoryType === 'touch');
  for (const { question, answer } of touch) {
    const options = page.getByRole('radiogroup', { name: question });
    await options.getByRole('radio', { name: answer[0] }).click();
  }
  const skip = button('질문 건너뛰기').filter({ visible: true });
  await until('all other tests are skipped', async () => {
    // The last press leads on, a moment later.
    await skip.click({ timeout: 1000 }).catch(() => undefined);
    return page.url().endsWith('/profile-qna');
  });

  await button('질문 선택하기').click();
  const [prompt] = questions.KR.filter(({ categoryType }) => categoryType === 'hot');
  await button(prompt?.question ?? '').click();
  await page.getByRole('textbox').fill('Jazz');
  await button('등록하기').click();
  await button('완료').click();

  await button('지인 차단하기').click();
  await page.getByRole('dialog').getByRole('button', { name: '차단하기' }).click();
  await sendPhoto(app, textsOf('KR'));
  await mainTabs(app).waitFor();

  const person = personOf(app, account);
  const told = {
    state: person.userState,
    name: person.nickname,
    mbti: person.property.mbti,
    photos: person.images.length,
    blocked: person.blockedPhones.length,
  };
  const expected = { state: 'review', name: '봄바람', mbti: 'esfj', photos: 1, blocked: 3 };
  if (JSON.stringify(told) !== JSON.stringify(expected)) throw new Error(JSON.stringify(told));
  await until(
    'the answers have arrived',
    () => answersOf(backend.world, person).length === touch.length + 1,
  );
});

journey('a new man in Japan finishes his sign-up and waits', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', gender: 'M', userState: 'sign_up_progressing' });
  const app = await startApp({ account });
  const text = textsOf('JP');
  const button = (name: string) => app.page.getByRole('button', { name, exact: true });
  app.backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/user/v1/profile', status: 500, times: 1 },
  ];
  const { controls } = app.backend;
  const questionFault = { method: 'GET', path: '/api/mirvo/question/v1', status: 500 };
  controls.faults.push(questionFault);
  await openStep(app, account, '/sign-up/prompt/profile-qna');

  await button(text('질문 선택하기')).click();
  const retry = button(text('다시 시도'));
  await retry.waitFor();
  controls.faults = controls.faults.filter((fault) => fault !== questionFault);
  await retry.click();
  const [prompt] = questions.JP.filter(({ questionType }) => questionType === 'prompt');
  await app.page
    .getByText(prompt?.question ?? '')
    .first()
    .waitFor();
  await button(text('뒤로 가기')).click();

  await button(text('다음에 할게요')).click();
  await app.page.getByText(text('프로필 업데이트 중 오류가 발생했어요')).waitFor();
  await button(text('다음에 할게요')).click();
  await app.page.waitForURL('**/sign-up/blocking-friend');
  await button(text('다음에 할게요')).filter({ visible: true }).click();
  await sendPhoto(app, text);
  await app.page.waitForURL('**/waiting-for-approval');
});

journey('who has finished the sign-up elsewhere is let into the app', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'sign_up_progressing' });
  const app = await startApp({ account });
  await openStep(app, account, '/sign-up/prompt/profile-qna');
  const skip = app.page.getByRole('button', { name: '다음에 할게요' });
  await skip.waitFor();
  Object.assign(personOf(app, account), { hasProfile: true, userState: 'review' });
  await skip.click();
  await mainTabs(app).waitFor();
});

journey('a member blocks the people in the contacts', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'active' });
  const app = await startApp({ account, path: '/blocking-friend' });
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  page.once('dialog', (question) => void question.dismiss());
  await button('차단하기').click();
  const refusal = page.getByRole('dialog', { name: '연락처 접근 권한이 필요해요' });
  await refusal.getByRole('button', { name: '취소' }).click();
  await refusal.waitFor({ state: 'hidden' });

  page.once('dialog', (question) => void question.accept());
  await button('차단하기').click();
  await page.getByRole('dialog').getByRole('button', { name: '차단하기' }).click();
  await page.getByText('3개의 연락처 등록됨').waitFor();
  await button('업데이트').waitFor();
});
