import { followBanner } from './support/banner';
import { settled, until } from './support/expect';
import { journey } from './support/journey';
import { logIn } from './support/login';
import { answerAll } from './support/mbtiTest';
import { openAs } from './support/startApp';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const account = findAccount({ gender: 'F', userState: 'active' });

journey('an opened address lies on top of home', async ({ startApp }) => {
  const app = await startApp({ account, path: '/store/history?from=mail' });
  await app.page.waitForURL('**/store/history?from=mail');
  await app.page.goBack();
  await app.page.waitForURL('**/main/home');

  await app.page.goto(`${app.url}/main/station/sent`);
  await app.page.getByRole('tab', { name: '보낸 관심', selected: true }).waitFor();
  await mainTabs(app).getByRole('tab', { name: '스테이션', selected: true }).waitFor();
});

journey('addresses without a screen lead back at once', async ({ startApp }) => {
  const app = await startApp({ account });
  for (const path of ['/no/such/screen', '/action/app-settings', '/action/unknown']) {
    await app.page.goto(app.url + path);
    // Whatever stayed on top of home would cover the tabs by the second press.
    for (const name of ['스테이션', '대화', '홈']) {
      const tab = mainTabs(app).getByRole('tab', { name });
      await tab.click();
      await mainTabs(app).getByRole('tab', { name, selected: true }).waitFor();
    }
  }
});

journey(
  "the browser's back button closes a sheet before it leaves the screen",
  async ({ startApp }) => {
    const { page } = await startApp({ account, path: '/favor-setting' });
    await page.getByRole('button', { name: /^상대 성별/ }).click();
    const options = page.getByRole('radio', { name: '모두' });
    await options.waitFor();
    await page.goBack();
    await options.waitFor({ state: 'detached' });
    await page.waitForURL('**/favor-setting');
    await page.goBack();
    await page.waitForURL('**/main/home');
  },
);

journey("home is there after the browser's forward button", async ({ startApp }) => {
  const { page } = await startApp({ account });
  const settings = page.getByRole('button', { name: '추천 조건 설정' });
  await settings.click();
  const back = page.getByRole('button', { name: '뒤로 가기' });
  await back.waitFor();
  await page.goBack();
  await settings.waitFor();
  await page.goForward();
  await back.click();
  await settings.waitFor();
});

journey('an address that a guest opened shows again after the sign-in', async ({ startApp }) => {
  const app = await startApp({ path: '/setting' });
  await app.page.waitForURL('**/setting');
  await app.page.goBack();
  await app.page.waitForURL('**/intro');
  await logIn(app, account);
  await app.page.waitForURL('**/setting');
  await app.page.goBack();
  await mainTabs(app).waitFor();
});

journey("Korea's community can't be reached from Japan", async ({ startApp }) => {
  const member = findAccount({ market: 'JP', userState: 'active' });
  const app = await startApp({ account: member, path: '/community/best' });
  await app.page
    .getByRole('button', { name: textsOf('JP')('현재 지역에서는 이용할 수 없는 서비스입니다') })
    .waitFor();
  await mainTabs(app).waitFor();
  const homes = await app.page.getByRole('tab', { name: 'ホーム', includeHidden: true }).count();
  if (homes !== 1) throw new Error(`Home is open ${homes} times`);
});

journey("a stranger's link leads to nothing of the stranger's", async ({ startApp }) => {
  const app = await startApp({ account });
  const { page, context, url } = app;
  await context.route(/^https?:\/\/stranger\.example/, (route) => {
    app.faults.push(`${route.request().url()} was opened`);
    return route.abort();
  });
  page.on('dialog', (question) => void question.accept());
  const strange = 'https://stranger.example/login';
  for (const path of [
    '//stranger.example/login',
    '/mirvo:///stranger.example/login',
    `/web-view?uri=${strange}&headerType=none`,
    `/modal-web-view?uri=%2568ttps://stranger.example/login`,
    `/external-web-view?uri=${strange}`,
  ]) {
    await page.goto(url + path);
    await mainTabs(app).waitFor();
    const shown = await settled(async () => page.url());
    if (shown !== `${url}/main/home`) throw new Error(`${path} has led to ${shown}`);
  }
  for (const returnTo of [`javascript://%0Afetch('${strange}')`, `/web-view?uri=${strange}`]) {
    await page.goto(
      `${url}/gallery?limit=5&returnTo=${encodeURIComponent(encodeURIComponent(returnTo))}`,
    );
    await page.getByRole('checkbox').first().click();
    await page.getByRole('button', { name: '완료' }).click();
    await page.waitForURL('**/main/home');
  }

  await followBanner(app, `web-view?uri=${url}/metadata.json`);
  await page.locator(`iframe[src="${url}/metadata.json"]`).waitFor();
});

journey('addresses for other states leave users on their own screen', async ({ startApp }) => {
  const app = await startApp();
  const { page } = app;
  const waiting = findAccount({ gender: 'M', userState: 'review' });
  for (const [member, path, own] of [
    [account, '/profile/profileImage/upload', '/main/home'],
    [waiting, '/profile/profileImage/upload', '/waiting-for-approval'],
    [waiting, '/main/chat-list', '/waiting-for-approval'],
  ] as const) {
    await openAs(app, member, path);
    await page.waitForURL(`**${own}`);
    // The link follows a moment after the user's own screen.
    await page.waitForTimeout(1000);
    await page.waitForURL(`**${own}`);
    const screens = await page.getByRole('heading', { includeHidden: true }).allTextContents();
    if (new Set(screens).size < screens.length) throw new Error(`${own} is open twice`);
  }
});

journey('a result of no type leaves a newcomer a way back', async ({ startApp }) => {
  const newcomer = findAccount({ market: 'KR', userState: 'sign_up_progressing' });
  const { page } = await startApp({ account: newcomer, path: '/mbti/test-result?mbti=zzzz' });
  await page.getByRole('button', { name: '돌아가기' }).click();
  await page.waitForURL('**/sign-up/agreement');
});

journey("in Japan a card's address tells no more than the card", async ({ startApp }) => {
  const { page } = await startApp({
    account: findAccount({ market: 'JP', gender: 'M', userState: 'active' }),
    prepare: ({ world }) => {
      for (const person of world.people.filter(({ market }) => market === 'JP')) {
        person.nickname = 'すず';
        Object.assign(person.property, {
          geolocation: ['東京都', '渋谷区'],
          isLocationVisible: false,
        });
      }
    },
  });
  await page.getByRole('button', { name: 'すず', exact: true }).first().click();
  await page.waitForURL('**/profile-card?*');
  const address = decodeURIComponent(page.url());
  if (/distance|渋谷区/.test(address)) throw new Error(address);
});

journey('a banner costs no half-written post unasked', async ({ startApp }) => {
  const app = await startApp({ account, path: '/community/create' });
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const title = page.getByLabel('제목을 입력해 주세요');
  const expectDraft = async () => {
    await page.waitForURL('**/community/create');
    if ((await title.inputValue()) !== '쓰던 글') throw new Error('The post is lost');
  };
  await title.fill('쓰던 글');

  await followBanner(app, 'store');
  await button('뒤로 가기').click();
  await expectDraft();

  await followBanner(app, 'community/sent-pending');
  await followBanner(app, 'store');
  await followBanner(app, 'main/chat-list');
  await button('이어서 작성하기').click();
  await button('이어서 작성하기').waitFor({ state: 'detached' });
  await expectDraft();

  await followBanner(app, 'main/chat-list');
  await button('그만하기').click();
  await mainTabs(app).getByRole('tab', { name: '대화', selected: true }).waitFor();
});

journey('an MBTI result that is being saved waits below a banner', async ({ startApp }) => {
  const app = await startApp({ account, path: '/my-page/mbti-test/again' });
  const { page, backend } = app;
  let save: (() => Promise<void>) | undefined;
  await page.route(`${backend.url}/api/mirvo/user/v1/profile`, (route) => {
    if (route.request().method() !== 'PUT') return route.continue();
    save = () => route.continue();
    return undefined;
  });
  await answerAll(app, 1);
  await until('the result is sent', () => save !== undefined);
  await followBanner(app, 'setting');
  await save?.();
  await until('it is saved', () => personOf(app, account).property.mbti === 'intp');
  const shown = await settled(async () => page.url());
  if (!shown.endsWith('/setting')) throw new Error(`The result has led to ${shown}`);
  await page.goBack();
  await page.getByRole('heading', { name: '상상력 부자 레서 판다' }).waitFor();
  await page.waitForURL('**/my-page/mbti*');
  await page.goBack();
  await page.waitForURL('**/main/home');
});

/** Taps a banner while a call is held, and lets it through below the banner's screen. */
async function coverCall(app: RunningApp, call: RegExp, send: () => Promise<void>) {
  const { page } = app;
  let answer = () => undefined as void;
  const held = new Promise<void>((resolve) => (answer = resolve));
  await page.route(call, (route) => held.then(() => route.continue()));
  await send();
  await followBanner(app, 'customer-center');
  const answered = page.waitForResponse(call);
  answer();
  await answered;
  await page.waitForTimeout(1000);
  if (!page.url().endsWith('/customer-center')) throw new Error(`It has led to ${page.url()}`);
}

journey('the page of a face check leads on only once it is in front', async ({ startApp }) => {
  const app = await startApp({
    account: findAccount({ market: 'KR', reviewState: 'liveness_image_server_request' }),
  });
  const { page, context, url } = app;
  const press = (name: string) =>
    page.frameLocator('iframe').last().getByRole('button', { name, exact: true }).click();
  await context.grantPermissions(['camera'], { origin: url });
  await press('인증 시작하기');
  const camera = page.frameLocator('iframe').last().locator('video');
  await until('the camera runs', () =>
    camera.evaluate((video: HTMLVideoElement) => video.videoWidth > 0),
  );
  await coverCall(app, /user\/v1\/liveness$/, () => press('촬영하기'));
  await page.goBack();
  await page.waitForURL('**/mirvo/liveness/succeed');
  await press('확인');
  await mainTabs(app).waitFor();
});

journey('an approved man enters the app only from his own screen', async ({ startApp }) => {
  const waiting = findAccount({ market: 'KR', gender: 'M', userState: 'review' });
  const app = await startApp({ account: waiting });
  const { page } = app;
  await page.getByText('가입 승인을 대기 중이에요').waitFor();
  personOf(app, waiting).userState = 'active';
  await page.reload();
  const approval = page.getByText('가입 승인이 완료되었어요');
  await approval.waitFor();
  await coverCall(app, /badge/, () => page.getByRole('button', { name: '시작하기' }).click());
  await page.goBack();
  await mainTabs(app).waitFor();
  await approval.waitFor({ state: 'detached' });
});
