import type { Account } from '../../backend/accounts';
import type { RunningApp } from './startApp';
import type { textsOf } from './texts';

/** What the profile wizard has asked before. */
export const draftOf = ({ market, gender }: Account) => ({
  stepIndex: 0,
  gender,
  preferredGenders: [gender === 'M' ? 'F' : 'M'],
  birthday: { year: '1996', month: '4', day: '9' },
  nickname: market === 'KR' ? '봄바람' : 'はるかぜ',
  email: 'spring@example.com',
  geolocation: market === 'KR' ? ['서울특별시', '마포구'] : ['東京', '渋谷区'],
  isLocationVisible: true,
  job: null,
  height: 170,
  education: null,
  drinking: null,
  smoking: null,
  religion: null,
});

/**
 * Opens a later step for a new user whose device keeps the answers of the wizard, and what else `entries`
 * say.
 */
export async function openStep(
  app: RunningApp,
  account: Account,
  path: string,
  entries: Record<string, object> = {},
) {
  const { page, url } = app;
  page.on('dialog', (question) => void question.accept());
  await page.waitForURL('**/sign-up/agreement');
  // A running app would write its own answers over these.
  await page.goto(`${url}/metadata.json`);
  await page.evaluate(
    (stored) => {
      for (const [name, value] of Object.entries(stored))
        localStorage.setItem(`mirvo.${name}`, JSON.stringify(value));
    },
    { profileDraft: draftOf(account), ...entries },
  );
  await page.goto(url + path);
}

export async function sendPhoto({ page }: RunningApp, text: ReturnType<typeof textsOf>) {
  const done = page.getByRole('button', { name: text('완료'), exact: true });
  const photo = page.getByRole('checkbox').first();
  await photo.click();
  await page.getByRole('checkbox', { checked: true }).waitFor();
  await done.click();
}
