import { html, raw } from 'hono/html';
import type { Market } from '../../src/core/api/records/common';
import type { PersonalityTestDetail } from '../../src/core/api/records/resource';
import { QUIZZES, quizThumbnail } from '../../src/ui/illustrations/quizArt';
import { questions } from '../world/questions';
import { profileResources } from '../world/seed/resource';
import { renderPage, scriptValue } from './shell';
import { drawSign } from './signs';

interface Words {
  page: string;
  lead: (test: string) => string;
  best: string;
  add: string;
  again: string;
  tryIt: string;
  share: string;
  shared: (test: string, result: string) => string;
  close: string;
  none: string;
}

const texts: Record<Market, Words> = {
  KR: {
    page: '성향 테스트 결과',
    lead: (test) => `나의 ${test}`,
    best: '찰떡 궁합',
    add: '내 프로필에 추가하기',
    again: '다시 테스트하기',
    tryIt: '나도 테스트해 보기',
    share: '공유하기',
    shared: (test, result) => `나의 ${test} 결과는 “${result}”! 톨반에서 함께 알아봐요`,
    close: '닫기',
    none: '결과를 찾을 수 없어요',
  },
  JP: {
    page: '診断結果',
    lead: (test) => `わたしの${test}`,
    best: '相性ぴったり',
    add: 'プロフィールに追加',
    again: 'もう一度診断する',
    tryIt: 'わたしも診断する',
    share: 'シェアする',
    shared: (test, result) =>
      `わたしの${test}は「${result}」でした！ソルヴァンで一緒に診断しませんか？`,
    close: '閉じる',
    none: '結果が見つかりません',
  },
};

/** What the app tells about the result, as its page's address says. */
interface ResultQuery {
  category?: string;
  syncType?: string;
  isNewResult?: string;
  from?: string;
  eventContext?: string;
}

const style = `
  .close { position: absolute; top: calc(var(--inset-top, 0px) + 4px); left: 4px; width: 44px; min-height: 44px;
    background: none; color: inherit; font-size: 24px; font-weight: 400; }
  body { padding-top: calc(var(--inset-top, 0px) + 52px); }
  main { gap: 8px; }
  main > svg { width: min(60vw, 28vh); height: auto; }
  .lead { color: #773beb; opacity: 1; font-weight: 700; }
  .story { max-width: 22em; opacity: .75; }
  /* In Japanese it would part phrases. */
  .story:lang(ko) { text-wrap: pretty; }
  .best { margin-top: 12px; padding: 12px 20px; border-radius: 12px; background: #f1ebfd; opacity: 1; }
  .best b { display: block; color: #773beb; font-size: 13px; }`;

const keepClearOfTheClock = `
  const { safeAreaInsets } = JSON.parse(localStorage.getItem('mirvo_deviceInfo') ?? '{}');
  document.documentElement.style.setProperty('--inset-top', (safeAreaInsets?.top ?? 0) + 'px');`;

function drawTest(category: string): string {
  const quiz = QUIZZES.find((each) => each.toLowerCase() === category);
  return quiz
    ? `<svg viewBox="0 0 280 280" aria-hidden="true">${quizThumbnail(quiz)()}</svg>`
    : `<div class="sign">${drawSign('sorry')}</div>`;
}

const describe = ({ subtitle, title, description, good }: PersonalityTestDetail, best: string) =>
  html`${subtitle ? html`<p>${subtitle}</p>` : ''}
    <h1>${title}</h1>
    ${description ? html`<p class="story">${description}</p>` : ''}
    ${good ? html`<p class="best"><b>${best}</b>${good}</p>` : ''}`;

export function testResultPage(market: Market, query: ResultQuery) {
  const { category = '', syncType, isNewResult, from, eventContext } = query;
  const words = texts[market];
  const details = Object.values(profileResources[market].personalityTestDetail ?? {});
  const detail = details.find(
    (each) => each.name.startsWith(`${category}_`) && each.syncType === syncType,
  );
  // Not every test is offered in every market.
  const test = questions[market].find(
    (each) => each.questionType === 'personality_test' && each.categoryType === category,
  );
  const isNew = detail !== undefined && isNewResult === 'true';
  const isOthers = eventContext === 'other_profile' || from === 'community';
  const name = test?.category ?? words.page;
  const result = [detail?.subtitle, detail?.title].filter(Boolean).join(market === 'KR' ? ' ' : '');
  return renderPage({
    lang: market === 'KR' ? 'ko' : 'ja',
    title: words.page,
    body: html`<style>
        ${raw(style)}
      </style>
      <button id="close" class="close" aria-label="${words.close}">✕</button>
      <main>
        <p class="lead">${isOthers ? name : words.lead(name)}</p>
        ${raw(drawTest(category))}
        ${detail ? describe(detail, words.best) : html`<h1>${words.none}</h1>`}
      </main>
      ${isNew ? html`<button id="add">${words.add}</button>` : ''}
      ${
        test && !isNew
          ? html`<button id="test">${isOthers ? words.tryIt : words.again}</button>`
          : ''
      }
      ${detail ? html`<button id="share" class="plain">${words.share}</button>` : ''}`,
    script: `
      ${keepClearOfTheClock}
      const onPress = (id, run) => document.getElementById(id)?.addEventListener('click', run);
      onPress('close', () => app.request('NAVIGATION_GO_BACK'));
      onPress('add', () => app.publish('addPersonality'));
      onPress('test', () => app.request('NAVIGATION_REPLACE', {
        screenName: 'qna-test/personality',
        params: ${scriptValue({ categoryType: category, from, eventContext })},
      }));
      onPress('share', () => app.publish('onShare', {
        content: { message: ${scriptValue(words.shared(name, result))} },
        options: {},
      }));`,
  });
}
