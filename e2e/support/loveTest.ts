import type { Page } from 'playwright-core';

import type { Country } from '../../src/core/market/market';
import type { RunningApp } from './startApp';
import { textsOf } from './texts';

/** Chooses an option and waits for the next question, or for the end of the test. */
export async function chooseAnswer(page: Page, text: string) {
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

/** Takes the test about love from its cover to the page with the result. */
export async function takeLoveTest({ page }: RunningApp, market: Country) {
  const text = textsOf(market);
  await page.getByRole('button', { name: text('시작하기'), exact: true }).click();
  for (const option of loveAnswers) await chooseAnswer(page, text(option));
  const result = page.frameLocator('iframe');
  await result
    .getByRole('heading', { name: market === 'JP' ? 'やさしい案内人' : '다정한 안내자' })
    .waitFor();
  return result;
}
