import { html } from 'hono/html';
import type { Market } from '../../src/core/api/records/common';
import { profileResources } from '../world/seed/resource';
import { renderPage } from './shell';

const texts: Record<Market, { title: string; question: string }> = {
  KR: { title: 'MBTI 결과', question: '나는 어떤 유형일까요?\n톨반에서 알아보세요.' },
  JP: { title: 'MBTIの結果', question: 'あなたはどのタイプ？\nソルヴァンで診断できます。' },
};

/** What friends see who open the link to somebody's type; nothing for an unknown type. */
export function mbtiSharePage(market: Market, type: string) {
  const details = Object.values(profileResources[market].personalityTestDetail ?? {});
  const detail = details.find(({ name }) => name === `mbti_${type}`);
  if (!detail) return undefined;
  const [heading, ...paragraphs] = (detail.description ?? '').split('\n\n');
  const { title, question } = texts[market];
  return renderPage({
    lang: market === 'KR' ? 'ko' : 'ja',
    title,
    body: html`<main>
      <img src="${detail.imagePath}" alt="" width="220" height="220" />
      <h1>${`${detail.title}\n${type.toUpperCase()}`}</h1>
      <b>${heading}</b>
      ${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}
      <b style="white-space: pre-line">${question}</b>
    </main>`,
    script: '',
  });
}
