import type { Page } from 'playwright-core';

import { journey } from './support/journey';
import { chooseAnswer, takeLoveTest } from './support/loveTest';
import type { RunningApp } from './support/startApp';
import { findAccount, personOf } from './support/user';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

const shownTests = (app: RunningApp, account: ReturnType<typeof findAccount>) =>
  (personOf(app, account).property.personalityTestTags ?? []).length;

journey('a test from the list ends on the profile', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({ account, path: '/personality-test-list' });
  const { page, backend } = app;
  // The result doesn't wait for the count of participants to be kept.
  backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/question/v1/participants', status: 500 },
  ];
  const testsBefore = shownTests(app, account);
  const openTest = () => button(page, /^러브 성향 문답/).click();
  const answerQuitSheet = async (choice: string) => {
    await button(page, '다음에 할게요').click();
    const sheet = page.getByRole('dialog', { name: '성향 문답을 그만두시겠어요?' });
    await sheet.getByRole('button', { name: choice }).click();
    await sheet.waitFor({ state: 'hidden' });
  };
  await openTest();
  await answerQuitSheet('그만두기');
  await page.waitForURL('**/personality-test-list');
  await openTest();
  await answerQuitSheet('이어서 문답하기');

  await page.getByRole('button', { name: '시작하기', exact: true }).click();
  await chooseAnswer(page, '데려가 주는 곳을 따라갈 때 설레요');
  // Back to the first question, and once more to the cover: the test begins again with other answers.
  await button(page, '뒤로 가기').click();
  await page.getByText('데이트 코스는 누가 정하나요?').waitFor();
  await button(page, '뒤로 가기').click();

  const result = await takeLoveTest(app, 'KR');
  await result.getByRole('button', { name: '내 프로필에 추가하기' }).click();
  await page.waitForURL('**/personality-test-list');
  await button(page, /^러브 성향 문답.*참여 완료$/).waitFor();
  if (shownTests(app, account) !== testsBefore + 1) throw new Error('The profile lacks the result');
});

journey('a test in Japanese leads back to where it was asked for', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', gender: 'F', userState: 'active' });
  const returnTo = JSON.stringify({ pathname: 'my-activated-personality' });
  const query = new URLSearchParams({ categoryType: 'love', from: 'community', returnTo });
  const app = await startApp({ account, path: `/qna-test/personality?${query}` });
  const result = await takeLoveTest(app, 'JP');
  await result.getByRole('button', { name: 'プロフィールに追加' }).click();
  await app.page.waitForURL('**/my-activated-personality');
  await button(app.page, 'ラブタイプ, やさしい案内人').waitFor();
});
