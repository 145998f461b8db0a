import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

const text = textsOf('KR');
const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const greeting = text('순한맛 고민부터 은밀한 매운맛까지,\n모두 익명으로 나눠보세요');

journey('a post with a photo shows in the feed of its place', async ({ startApp }) => {
  const app = await startApp({ account, path: '/main/community' });
  const { page, backend } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  page.on('dialog', (question) => void question.accept());
  await button(greeting).click();

  await button(text('글쓰기')).click();
  await page.getByRole('menuitem', { name: text('오프라인 약속') }).click();
  await page.getByLabel(text('제목을 입력해 주세요')).fill('제주에서 같이 걸어요');
  await page.getByLabel(/^익명 커뮤니티에서 매너를/).fill('올레길 7코스부터요.');
  const send = button(text('등록'));
  await send.and(page.locator(':disabled, [aria-disabled=true]')).waitFor();
  await button(text('지역을 선택해 주세요')).click();
  await page.getByRole('radio', { name: '서귀포시' }).click();
  await button(text('선택 완료')).click();

  backend.controls.faults = [
    { method: 'POST', path: '/api/mirvo/presigned', status: 500, times: 1 },
  ];
  await button(text('사진 추가')).click();
  for (const place of ['1', '2']) {
    const name = text('{{value}}번째 사진', place);
    await page.getByRole('checkbox', { name, exact: true }).click();
  }
  await button(text('완료')).click();
  await button(text('다시 시도')).click();
  await until('the photos have arrived', () => send.isEnabled());
  const boxOf = async (camera: string) => {
    const box = await page.locator(`img[src*="${camera}"]`).boundingBox();
    if (!box) throw new Error(`${camera} isn't there`);
    return box;
  };
  const { x, y } = await boxOf('camera-0');
  await page.mouse.move(x + 20, y + 40);
  const { width } = await boxOf('camera-0');
  await page.mouse.down();
  // Photos are lifted by a long press, and then drawn larger.
  await until('the photo is lifted', async () => (await boxOf('camera-0')).width > width);
  await page.mouse.move(x + 120, y + 40, { steps: 10 });
  await page.mouse.up();
  await until('the second photo comes first', async () => (await boxOf('camera-1')).x === x);
  await send.click();

  await until('the post is open', () => page.url().includes('/community/detail'));
  const post = backend.world.posts.find(({ title }) => title === '제주에서 같이 걸어요');
  const [photo = ''] = post?.images ?? [];
  if (!photo.startsWith('/photo/upload/')) throw new Error(`The post's photo is "${photo}"`);
  await page.locator(`img[src$="${photo}"]`).first().waitFor({ state: 'attached' });

  await page.goBack();
  await button(text('오프라인 약속')).click();
  await button(text('모든 지역')).click();
  await page.getByRole('checkbox', { name: '서귀포시' }).click();
  await button(text('선택 완료')).click();
  await button('제주에서 같이 걸어요').waitFor();
  await until(
    'only its place shows',
    async () => (await button('서울숲에서 같이 뛰어요').count()) === 0,
  );
});

journey('a barred member reads why, and is let in when it is over', async ({ startApp }) => {
  const app = await startApp({ account, path: '/main/community' });
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button(greeting).click();
  const me = personOf(app, account);
  me.boardBan = { until: Date.now() + 86_400_000, reasonType: 'TEMPORARY', reason: '도배' };

  // Inside the community the next call tells of it, and leads back to its front.
  await button(text('내 커뮤니티')).click();
  const sheet = page.getByRole('dialog', { name: text('커뮤니티 이용이 정지되었습니다') });
  await sheet.getByText('도배').waitFor();
  await sheet.getByRole('button', { name: text('확인') }).click();
  await until('the community is left', () => page.url().includes('/main/home'));

  me.boardBan = undefined;
  await mainTabs(app)
    .getByRole('tab', { name: text('커뮤니티') })
    .click();
  await button(text('글쓰기')).waitFor();
  if (await sheet.isVisible()) throw new Error('The suspension still shows');
});

journey('a barred member reads of it in the community only', async ({ startApp }) => {
  const app = await startApp({ account, path: '/main/station/received' });
  const { page } = app;
  const openTab = (name: '커뮤니티' | '스테이션') =>
    mainTabs(app)
      .getByRole('tab', { name: text(name) })
      .click();
  const sheet = page.getByRole('dialog', { name: text('커뮤니티 이용이 정지되었습니다') });
  await openTab('커뮤니티');
  await page.getByRole('button', { name: greeting, exact: true }).click();
  await openTab('스테이션');
  personOf(app, account).boardBan = {
    until: Date.now() + 86_400_000,
    reasonType: 'TEMPORARY',
    reason: '도배',
  };
  const news = page.waitForResponse((response) => response.url().includes('/post/me'));
  await leaveAndReturn(app);
  await news;
  await page.waitForTimeout(500);
  if (await sheet.isVisible()) throw new Error('The suspension shows over another tab');

  await openTab('커뮤니티');
  await sheet.getByRole('button', { name: text('확인') }).click();
  await until('he is back where he was', () => page.url().includes('/main/station'));
});
