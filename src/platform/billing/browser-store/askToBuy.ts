import { getPageLanguage } from '@/platform/pageLanguage';

const texts = {
  ko: {
    note: '시험용 스토어 · 실제로 결제되지 않아요',
    buy: '구매',
    cancel: '취소',
    later: '1분 뒤에 결제',
  },
  ja: {
    note: 'テスト用ストア・実際の請求はありません',
    buy: '購入',
    cancel: 'キャンセル',
    later: '1分後に支払う',
  },
};

export type BuyerAnswer = 'buy' | 'later' | 'cancel';

const css = `
.browser-store { box-sizing: border-box; width: min(100vw - 48px, 320px); padding: 24px; border: 0; border-radius: 16px;
  font: 15px/1.5 PretendardRegular, system-ui, sans-serif; color: #1a1a1a; background: #fff; }
.browser-store::backdrop { background: rgb(0 0 0 / 50%); }
.browser-store h2 { margin: 0 0 4px; font: 18px/1.4 PretendardBold, system-ui, sans-serif; }
.browser-store p { margin: 0 0 4px; }
.browser-store small { color: #6b6b6b; }
.browser-store form { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 20px; }
.browser-store button { flex: 1; min-height: 44px; border: 0; border-radius: 8px; font: inherit;
  background: #ececec; cursor: pointer; }
.browser-store button[value=later] { flex-basis: 100%; background: none; text-decoration: underline; }
.browser-store button[value=buy] { color: #fff; background: #1a73e8; }
`;

function createElement<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

function createButton(value: BuyerAnswer, label: string) {
  const button = createElement('button', label);
  button.value = value;
  return button;
}

/** The store's own window, over everything of the app. Leaving it in any other way is a no. */
export function askToBuy({ title, displayPrice }: { title: string; displayPrice?: string }) {
  const { note, buy, cancel, later } = texts[getPageLanguage()];
  const dialog = createElement('dialog');
  dialog.className = 'browser-store';
  dialog.ariaLabel = title;
  const answers = createElement('form');
  answers.method = 'dialog';
  answers.append(
    createButton('cancel', cancel),
    createButton('buy', buy),
    createButton('later', later),
  );
  dialog.append(
    createElement('style', css),
    createElement('h2', title),
    createElement('p', displayPrice),
    createElement('small', note),
    answers,
  );
  document.body.append(dialog);
  dialog.showModal();
  return new Promise<BuyerAnswer>((answer) => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      answer((dialog.returnValue || 'cancel') as BuyerAnswer);
    });
  });
}
