import { answersOf, questions } from '../backend/world/questions';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

for (const market of ['KR', 'JP'] as const) {
  journey(`an answer on the profile is kept (${market})`, async ({ startApp }) => {
    const account = findAccount({ market, gender: 'F', userState: 'active' });
    const path = '/prompt/profile-qna';
    const app = await startApp({
      account,
      path,
      prepare: (backend) => backend.world.answersByUser.set(personOf({ backend }, account).id, []),
    });
    const { page } = app;
    const text = textsOf(market);
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    // The last one still has to come to the top, clear of a keyboard.
    const last = questions[market].findLast(({ categoryType }) => categoryType === 'talking');
    const question = last?.question ?? '';

    await button(question).click();
    const field = page.getByRole('textbox', { name: question });
    await field.fill('Jazz');
    await button(text('닫기')).click();
    await button(text('이어서 쓰기')).click();
    await until('writing goes on', () =>
      field.evaluate((element) => element === document.activeElement),
    );
    await page.keyboard.type(' & tea');
    await button(text('등록하기')).click();
    await until('the screen closes', () => !page.url().endsWith(path));

    await page.goto(app.url + path);
    await page.getByText('Jazz & tea').waitFor();
    await button(text('답변 삭제')).click();
    await button(text('삭제하기')).click();
    await page.getByText('Jazz & tea').waitFor({ state: 'detached' });
    const answers = answersOf(app.backend.world, personOf(app, account));
    if (answers.length > 0) throw new Error(JSON.stringify(answers));
  });
}

journey('a test is sent once it is finished, and again after a refusal', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({
    account,
    path: '/prompt/sync-qna?categoryType=touch&hasIntro=true',
    prepare: (backend) => backend.world.answersByUser.set(personOf({ backend }, account).id, []),
  });
  const { page, backend } = app;
  const touch = questions.KR.filter(({ categoryType }) => categoryType === 'touch');

  const answerFirst = ({ question, answer }: (typeof touch)[number]) =>
    page
      .getByRole('radiogroup', { name: question })
      .getByRole('radio', { name: answer[0] })
      .click();

  backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/answer/v1', status: 500, type: 'internal_error', times: 1 },
  ];
  await page.getByRole('button', { name: '시작하기' }).click();
  for (const question of touch) await answerFirst(question);
  await page.getByText('성향 문답을 저장하는데 실패했어요').waitFor();
  // The answers are still there: the last one sends them all.
  const last = touch.at(-1);
  if (last) await answerFirst(last);
  await page.getByText('성향 문답이 완료되었어요').waitFor();
  const sent = answersOf(backend.world, personOf(app, account)).map(({ answer }) => answer);
  const chosen = touch.map(({ answer }) => answer[0]);
  if (sent.join() !== chosen.join()) throw new Error(`${sent.join()} instead of ${chosen.join()}`);
});

journey('an answer to a skipped test counts together with the rest of it', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({
    account,
    path: '/prompt/sync-qna',
    prepare: (backend) => backend.world.answersByUser.set(personOf({ backend }, account).id, []),
  });
  const { page, backend } = app;
  const touch = questions.KR.filter(({ categoryType }) => categoryType === 'touch');
  const optionsOf = (question: string) => page.getByRole('radiogroup', { name: question });
  const skip = () => page.getByRole('button', { name: '질문 건너뛰기' }).click();

  await optionsOf(touch[0]?.question ?? '').waitFor();
  await skip();
  await page.getByRole('button', { name: '뒤로 가기' }).click();
  // The last question of the skipped test, then the others from the first on.
  for (const { question, answer } of [...touch.slice(-1), ...touch]) {
    await optionsOf(question).getByRole('radio', { name: answer[1] }).click();
  }
  for (const category of ['alcohol', 'dating', 'money']) {
    const first = questions.KR.find(
      ({ questionType, categoryType }) => questionType === 'sync' && categoryType === category,
    );
    await optionsOf(first?.question ?? '').waitFor();
    await skip();
  }
  await page.getByText('성향 문답이 완료되었어요').waitFor();
  const sent = answersOf(backend.world, personOf(app, account)).map(({ answer }) => answer);
  const chosen = touch.map(({ answer }) => answer[1]);
  if (sent.join() !== chosen.join()) throw new Error(`${sent.join()} instead of ${chosen.join()}`);
});
