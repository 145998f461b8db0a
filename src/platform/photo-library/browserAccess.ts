import { getPageLanguage } from '@/platform/pageLanguage';

const answerKey = 'mirvo-browser.photos';
const questions = {
  ko: '톨반이 사진에 접근하도록 허용할까요?',
  ja: 'ソルヴァンに写真へのアクセスを許可しますか？',
};

/** Lets the page come to rest: the browser's window stops everything else. */
const DRAWING_MS = 800;

let question: Promise<void> | undefined;

async function putQuestion() {
  await new Promise((resume) => setTimeout(resume, DRAWING_MS));
  localStorage.setItem(
    answerKey,
    window.confirm(questions[getPageLanguage()]) ? 'granted' : 'denied',
  );
  question = undefined;
}

/** Browsers hold no photo library, so none of them asks: this plays the system's question. */
export const browserAccess = {
  /** Waits for the user while the question is open. */
  async isGranted() {
    await question;
    return localStorage.getItem(answerKey) === 'granted';
  },
  async request() {
    if (localStorage.getItem(answerKey) === null) await (question ??= putQuestion());
    return browserAccess.isGranted();
  },
  askAgain() {
    localStorage.removeItem(answerKey);
    return browserAccess.request();
  },
};
