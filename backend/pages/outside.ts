import { html } from 'hono/html';

import { lineBreaks } from './shell';

type Language = 'ko' | 'ja';

/** Titles of the pages that lie outside the app, by the first part of their address. */
const titles: Record<string, Record<Language, string>> = {
  terms_of_use: { ko: '이용약관', ja: '利用規約' },
  privacy_agreement: { ko: '개인정보 수집 및 이용 동의', ja: '個人情報の取得および利用への同意' },
  sensitive_information_agreement: { ko: '민감정보 수집 동의', ja: '要配慮個人情報の取得への同意' },
  advertisement_agreement: { ko: '마케팅 정보 수신 동의', ja: 'お知らせ配信への同意' },
  privacy: { ko: '개인정보 처리방침', ja: 'プライバシーポリシー' },
  developer_story: { ko: '만든 사람들의 이야기', ja: '開発者ストーリー' },
  profile_guide: { ko: '프로필 가이드라인', ja: 'プロフィールガイドライン' },
  location_terms_of_use: { ko: '위치기반서비스 이용약관', ja: '位置情報サービス利用規約' },
  open_source_license: { ko: '오픈소스 라이선스', ja: 'オープンソースライセンス' },
  report: { ko: '불법촬영물 신고', ja: '違法撮影物の通報' },
  commercial_transaction_act: { ko: '특정상거래법에 따른 표기', ja: '特定商取引法に基づく表記' },
  payment_services: { ko: '자금결제법에 따른 표기', ja: '資金決済法に基づく表示' },
  tolvane: { ko: '고객센터', ja: 'ヘルプセンター' },
  'story-ko': { ko: '후기 제보', ja: 'エピソードを送る' },
  'story-ja': { ko: '후기 제보', ja: 'エピソードを送る' },
  ko: { ko: '성향 테스트', ja: 'タイプ診断' },
  ja: { ko: '성향 테스트', ja: 'タイプ診断' },
  'bizCommPop.do': { ko: '사업자 정보', ja: '事業者情報' },
};

const notes: Record<Language, string> = {
  ko: '로컬 서버가 보여주는 페이지예요. 실제 내용은 회사 웹사이트에 있어요.',
  ja: 'ローカルサーバーが表示しているページです。実際の内容は会社のウェブサイトにあります。',
};

/** Stands in for a page of the company's other sites; nothing for an address that has none. */
export function outsidePage(path: string) {
  const parts = path.split('/').filter(Boolean);
  const title = titles[parts[0] ?? ''];
  if (!title) return undefined;
  const language: Language = parts.some((part) => part === 'ja' || part.endsWith('-ja'))
    ? 'ja'
    : 'ko';
  return html`<!doctype html>
    <html lang="${language}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title[language]}</title>
      <style>
        body {
          max-width: 640px;
          margin: 0 auto;
          padding: 32px 20px;
          font:
            16px/1.6 system-ui,
            sans-serif;
          ${lineBreaks[language]}
        }
      </style>
      <h1>${title[language]}</h1>
      <p>${notes[language]}</p>
    </html>`;
}
