import { html, raw } from 'hono/html';
import type { Market } from '../../src/core/api/records/common';
import { profileResources } from '../world/seed/resource';
import { renderPage, scriptValue } from './shell';
import { drawSign } from './signs';

const texts = {
  KR: {
    title: '성향 테스트 결과',
    best: '찰떡 궁합',
    add: '내 프로필에 추가하기',
    share: '공유하기',
    none: '결과를 찾을 수 없어요',
  },
  JP: {
    title: '診断結果',
    best: '相性ぴったり',
    add: 'プロフィールに追加',
    share: 'シェアする',
    none: '結果が見つかりません',
  },
};

export function testResultPage(market: Market, category: string, syncType: string) {
  const words = texts[market];
  const details = Object.values(profileResources[market].personalityTestDetail ?? {});
  const detail = details.find(
    (each) => each.name.startsWith(`${category}_`) && each.syncType === syncType,
  );
  const title = detail ? [detail.subtitle, detail.title].filter(Boolean).join(' ') : words.none;
  return renderPage({
    lang: market === 'KR' ? 'ko' : 'ja',
    title: words.title,
    body: html`<main>
        <p>${words.title}</p>
        <div class="sign">${raw(drawSign('spark'))}</div>
        <h1>${title}</h1>
        ${detail?.good ? html`<p>${words.best}: ${detail.good}</p>` : ''}
      </main>
      ${detail ? html`<button id="add">${words.add}</button>` : ''}
      <button id="share" class="plain">${words.share}</button>`,
    script: `
      const add = document.getElementById('add');
      if (add) add.onclick = () => app.publish('addPersonality');
      document.getElementById('share').onclick = () =>
        app.publish('onShare', { content: { message: ${scriptValue(`${words.title}: ${title}`)} }, options: {} });`,
  });
}
