import type { Page } from 'playwright-core';

import type { Country } from '../src/core/market/market';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Chooses an option and waits for the next question, or for the end of the test. */
async function answer(page: Page, text: string) {
  const option = page.getByRole('radio', { name: text, exact: true });
  await option.click();
  await option.waitFor({ state: 'hidden' });
}

/** One answer for each question: together they stand for LCRO. */
const loveAnswers = [
  '맛집부터 산책길까지 내가 정해요',
  '어깨든 손이든 꼭 붙어 있어요',
  '얼마 전부터 필요하다던 물건',
  '이것도 추억이라며 웃어요',
  '생활 방식이 꼭 맞는다고 느낄 때',
  '먼저 만나자고 말해요',
  '맛있는 걸 먹다 보면 풀려요',
  '잠들 때까지 통화하고 싶어요',
  '장을 보고 밥을 해 먹는 평범한 하루',
  '여기 서 보라며 자리를 잡아 줘요',
  '어떻게든 즐겁게 지내고 있을 거예요',
  '슬쩍 기대어 곁을 지켜요',
] as const;

async function takeLoveTest({ page }: RunningApp, market: Country) {
  const text = textsOf(market);
  await page.getByRole('button', { name: text('시작하기'), exact: true }).click();
  for (const option of loveAnswers) await answer(page, text(option));
  const result = page.frameLocator('iframe');
  await result
    .getByRole('heading', { name: market === 'JP' ? 'やさしい案内人' : '다정한 안내자' })
    .waitFor();
  return result;
}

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
  await answer(page, '데려가 주는 곳을 따라갈 때 설레요');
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
