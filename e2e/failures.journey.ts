import type { BrowserContext, Page, Route } from 'playwright-core';

import type { SourceText } from '../src/core/i18n/textKey';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs } from './support/user';

type Market = 'KR' | 'JP';

/** A screen that shows what the server knows, and a text that is there only once it is loaded. */
type LoadedScreen = readonly [path: string, text: SourceText | RegExp, only?: Market];

const screensByArea: Record<string, readonly LoadedScreen[]> = {
  people: [
    ['/main/home', '친구 신청'],
    ['/main/home/explore', '인기', 'KR'],
    ['/main/station/received', '수락하기'],
    ['/main/station/sent', '삭제'],
    ['/station/friend/received', '수락하기'],
    ['/station/up/received', '패스'],
    ['/station/profile-view', '프로필 보기'],
    ['/irregular-recommendation?theme=recently_join', '{{value}} 가입', 'KR'],
    ['/explore/tag-search', '인기 태그', 'KR'],
    ['/profile-card?deepLinkId=:person', '자기소개'],
    ['/main/chat-list', '나가기'],
  ],
  'the own profile': [
    ['/main/my-page', /페치 문답/, 'KR'],
    ['/personality-test-list', '성향 테스트'],
    ['/profile/edit/personality-test', '프로필 공개'],
    ['/prompt/profile-qna', /인기 질문/, 'KR'],
    ['/prompt/sync-qna', '질문 건너뛰기'],
    ['/profile/edit/select-type/religion', '기타', 'KR'],
    ['/setting', '내 프로필 추천'],
    ['/setting/account', '전화번호'],
  ],
  'store and board': [
    ['/store', '비스킷 구매'],
    ['/store/history', '보유'],
    ['/store/expiring-history', /30일 내 소멸|30日以内に失効/],
    ['/subscription', '베이직 플랜', 'JP'],
    ['/community/best?categoryId=1', /조회 \d/, 'KR'],
    ['/community/detail?postId=1&categoryId=1', /조회 \d/, 'KR'],
    ['/community/activity/notification', /새로운 알림이 오면|\d+(분|시간|일) 전/, 'KR'],
    ['/community/my-page/my-posts', /아직 작성한 글이|조회 \d/, 'KR'],
  ],
};

const headers = { 'access-control-allow-origin': '*' };
const contentType = 'application/json';

const failures = {
  'a failing server': (route: Route) => route.fulfill({ status: 500, headers, body: '' }),
  'a broken line': (route: Route) => route.abort(),
  'half an answer': (route: Route) =>
    route.fulfill({ status: 200, headers, contentType, body: '{"data":[{"id":1,' }),
};

/** Without these nobody gets as far as to a screen; the session's journeys break them. */
const isNeededToStart = (path: string) => /\/auth\/v1\/|\/profile\/me$|version$/.test(path);

const pagesAtOnce = 3;

/** Breaks all calls of the pages in the set. */
async function breakCalls(
  context: BrowserContext,
  broken: ReadonlySet<Page>,
  fail: (route: Route) => Promise<void>,
) {
  await context.route('**/api/mirvo/**', async (route) => {
    const request = route.request();
    const isBroken =
      broken.has(request.frame().page()) &&
      request.method() !== 'OPTIONS' &&
      !isNeededToStart(new URL(request.url()).pathname);
    await (isBroken ? fail(route) : route.continue());
  });
}

async function walkScreens(
  app: RunningApp,
  market: Market,
  screens: readonly LoadedScreen[],
  fail: (route: Route) => Promise<void>,
) {
  const { context, backend, url, faults } = app;
  const text = textsOf(market);
  const person = backend.world.people.find(
    (one) => one.market === market && one.gender === 'F' && one.userState === 'active',
  );
  // Its explanation would lie over the explore tab.
  await app.page.evaluate(() => localStorage.setItem('mirvo.exploreOnboardingGuideShown', 'true'));
  const broken = new Set<Page>();
  await breakCalls(context, broken, fail);

  const problems: string[] = [];
  const waiting = screens.filter(([, , only = market]) => only === market);
  const walk = async () => {
    const page = await context.newPage();
    page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
    const retry = page.getByRole('button', { name: text('다시 시도') }).first();
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [path, loaded] = next;
      const content = page
        .getByText(loaded instanceof RegExp ? loaded : text(loaded))
        .filter({ visible: true })
        .first();
      broken.add(page);
      await page.goto(url + path.replace(':person', String(person?.profileId)));
      try {
        // Starting the app and its three tries take long on a busy machine.
        await retry.waitFor({ timeout: 40_000 });
        if (await content.isVisible()) throw new Error('It shows what it can’t know');
        broken.delete(page);
        // The chats come back by themselves, sometimes before anybody has pressed it.
        await retry.click({ timeout: 5000 }).catch(async () => {
          if (await retry.isVisible()) await retry.click().catch(() => undefined);
        });
        await content.waitFor();
      } catch (error) {
        problems.push(`${market} ${path}: ${String(error)}`);
      }
    }
  };
  await Promise.all(Array.from({ length: pagesAtOnce }, walk));
  if (problems.length > 0) throw new Error(problems.join('\n'));
}

for (const [name, fail] of Object.entries(failures)) {
  for (const [area, screens] of Object.entries(screensByArea)) {
    for (const market of ['KR', 'JP'] as const) {
      journey(`every screen of ${area} recovers from ${name} (${market})`, async ({ startApp }) => {
        const account = findAccount({ market, gender: 'M', userState: 'active' });
        const app = await startApp({ account, path: '/setting' });
        await walkScreens(app, market, screens, fail);
      });
    }
  }
}

journey('one odd record takes away its screen alone, and not for good', async ({ startApp }) => {
  const account = findAccount({ gender: 'M', userState: 'active' });
  const app = await startApp({ account });
  const { page, faults } = app;
  await mainTabs(app).waitFor();
  const body = '{"data":[{}]}';
  await page.route('**/station/receive-like', (route) =>
    route.fulfill({ status: 200, headers, contentType, body }),
  );
  await mainTabs(app).getByRole('tab', { name: '스테이션' }).click();
  await page.getByText('일시적인 오류가 발생했어요').waitFor();
  // What a screen has failed over is reported.
  if (faults.splice(0).length === 0) throw new Error('Nobody hears of the failure');

  await mainTabs(app).getByRole('tab', { name: '마이페이지' }).click();
  await page.getByRole('button', { name: '프로필 수정' }).waitFor();
  await mainTabs(app).getByRole('tab', { name: '스테이션' }).click();
  await page.unrouteAll();
  await page.getByRole('button', { name: '다시 시도' }).click();
  await page.getByText('수락하기').first().waitFor();
});

journey('addresses about nothing lead home', async ({ startApp }) => {
  const account = findAccount({ gender: 'M', userState: 'active' });
  const app = await startApp({ account });
  await mainTabs(app).waitFor();
  const addresses = [
    '/profile-card',
    '/profile-card?deepLinkId=99999999',
    '/chat-room',
    '/community/detail',
    '/community/detail?postId=99999999&categoryId=1',
    '/profile/mbti',
    '/profile/mbti?mbti=abcd&from=link',
    '/my-page/mbti/sub',
    '/mbti/test-result',
    '/profile/edit/text-type/5',
    '/profile/edit/select-type/5',
    '/irregular-recommendation',
    '/explore/tag-detail',
    '/image-rejected',
  ];
  const walk = async () => {
    const page = await app.context.newPage();
    for (let path = addresses.shift(); path; path = addresses.shift()) {
      try {
        await page.goto(app.url + path);
        await page.getByRole('button', { name: '돌아가기' }).click();
        await page.waitForURL('**/main/home');
      } catch (error) {
        throw new Error(`${path}: ${String(error)}`);
      }
    }
  };
  await Promise.all([walk(), walk(), walk()]);
});

/** Pages of several lists: the call of one of them, what another one shows, and what the first one would. */
const pagesOfLists: readonly [string, string, shown: SourceText, missing: SourceText][] = [
  ['/community/activity/friend', 'community/v1/like/received', '보낸 친구 신청', '프로필 열기'],
  ['/main/station/received', 'relation/v2/station/receive-like', '내게 관심있는 친구', '수락하기'],
  ['/main/station/sent', 'relation/v1/station/send-rating', '보낸 친구 신청', '내가 관심있는 친구'],
];

journey('a list that fails leaves the others of its page in sight', async ({ startApp }) => {
  const text = textsOf('KR');
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const { page, backend, url } = await startApp({ account, path: '/setting' });
  const find = (words: SourceText) =>
    page.getByText(text(words), { exact: true }).filter({ visible: true }).first();
  for (const [path, call, shown, missing] of pagesOfLists) {
    backend.controls.faults = [{ method: 'GET', path: `/api/mirvo/${call}`, status: 500 }];
    await page.goto(url + path);
    await find(shown).waitFor();
    // Nobody knows yet whether there are any.
    await find('받은 친구 신청이 없어요').waitFor({ state: 'hidden' });
    backend.controls.faults = [];
    await find('다시 시도').click();
    await find(missing).waitFor();
    await find(shown).waitFor();
  }
});

const balance = /^내 비스킷, 비스킷 120개/;
const pack = /^비스킷 20개, /;
const [personalityTest, syncTest] = [/페치 문답/, /스킨십 (성향 )?문답/];

/** Pages of several calls: the one that fails, what the others show, and what it would. */
const pagesOfCalls: readonly [string, call: RegExp, shown: RegExp, missing: RegExp][] = [
  ['/store', /produce-items/, balance, pack],
  ['/store', /v1\/balance$/, pack, /^내 비스킷, /],
  ['/store/history', /v1\/balance$/, /^잔여 /, /^보유$/],
  ['/personality-test-list', /questionType=sync/, personalityTest, syncTest],
  ['/personality-test-list', /personality-test\/v1/, syncTest, personalityTest],
  ['/main/my-page', /questionType=personality_test/, syncTest, personalityTest],
];

journey('a call that fails leaves what the others have loaded in sight', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const { page, url } = await startApp({ account, path: '/setting' });
  const find = (words: RegExp) =>
    page.getByText(words).or(page.getByLabel(words)).filter({ visible: true }).first();
  const retry = page.getByRole('button', { name: '다시 시도' });
  for (const [path, call, shown, missing] of pagesOfCalls) {
    await page.route(call, failures['a failing server']);
    await page.goto(url + path);
    await retry.waitFor();
    await find(shown).waitFor();
    if (await find(missing).isVisible()) throw new Error(`${path} shows what it can’t know`);
    await page.unrouteAll();
    await retry.click();
    await find(missing).waitFor();
    await find(shown).waitFor();
  }

  await page.route(/balance\/expiring/, failures['a failing server']);
  await page.goto(`${url}/store`);
  await find(balance).waitFor();
  await find(pack).waitFor();
});
