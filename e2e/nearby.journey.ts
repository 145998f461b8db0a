import type { Locator, Page } from 'playwright-core';

import { balanceOf } from '../backend/world/wallet';
import { settled, until } from './support/expect';
import { journey } from './support/journey';
import { readMapGuide } from './support/mapGuide';
import { textsOf } from './support/texts';
import { findAccount, leaveAndReturn, personOf } from './support/user';

const path = '/main/home/nearby';

/** The first of them that stands on the part of the map in sight. */
async function inSight(markers: Locator): Promise<{ x: number; y: number }> {
  for (const marker of await markers.all()) {
    const box = await marker.boundingBox();
    if (!box) continue;
    const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    if (middle.x > 40 && middle.x < 350 && middle.y > 130 && middle.y < 560) return middle;
  }
  throw new Error('No cell is in sight');
}

/** Waits for the people of a cell, which cover the map, and lets them down. */
async function lowerList(page: Page) {
  await page
    .getByRole('button', { name: '친구 목록 내리기' })
    .click({ position: { x: 60, y: 60 } });
  await page.getByRole('button', { name: '친구 목록 내리기' }).waitFor({ state: 'detached' });
}

async function drag(page: Page, x: number, y: number) {
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195 + x, 300 + y, { steps: 10 });
  await page.mouse.up();
}

journey('a man looks for people around him on the map', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
  const app = await startApp({ account, path });
  const { page, context, backend } = app;
  const me = personOf(app, account);
  const countCells = () => backend.world.cellCards.filter(({ userId }) => userId === me.id).length;

  // The browser of a journey refuses until it is told otherwise.
  await page.getByRole('button', { name: '만나러 가기' }).click();
  const guide = page.getByRole('dialog', { name: '위치 접근 권한이 필요해요' });
  await guide.waitFor();
  if (!me.location) throw new Error('He lives nowhere');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(me.location);
  await leaveAndReturn(app);
  await guide.waitFor({ state: 'detached' });

  await page.getByRole('heading', { name: '마포구 친구' }).waitFor();
  await readMapGuide(page);

  const cells = page.getByRole('button', { name: /친구 보기$/ });
  await drag(page, 0, 120);
  const cell = await inSight(cells);
  const known = countCells();
  await page.mouse.click(cell.x, cell.y);
  await until('the cell has opened', () => countCells() > known);

  const before = balanceOf(backend.world, me);
  const more = page.getByRole('button', { name: '이 동네에서 더 찾기' });
  await more.click();
  await page.getByRole('button', { name: /^새로운 친구 찾기/ }).click();
  await until('he has paid', () => balanceOf(backend.world, me) === before - 2);

  await lowerList(page);
  await page.getByRole('button', { name: '내 위치로 돌아가기' }).click();
  await page.getByRole('button', { name: '동네 꿀팁 공유하기' }).click();
  await page.getByRole('textbox', { name: '동네 꿀팁' }).fill('밤 산책하기 좋아요');
  backend.controls.faults = [
    { method: 'PUT', path: '/api/mirvo/user/v1/profile', status: 500, times: 1 },
  ];
  await page.getByRole('button', { name: '등록하기' }).click();
  // The refused tip comes back with its text.
  await page.getByText('상태 메시지 업데이트에 실패했어요').first().waitFor();
  await page.getByRole('button', { name: '등록하기' }).click();
  await page.getByRole('button', { name: '내 메시지: 밤 산책하기 좋아요' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: '내 메시지: 밤 산책하기 좋아요' }).waitFor();
});

journey('who is liked from the map leaves the list', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'F', userState: 'active' });
  const text = textsOf('KR');
  const app = await startApp({
    account,
    prepare: (backend) => {
      // Nobody has met her yet.
      const { likes, connections } = backend.world;
      for (const { id } of likes.all()) likes.remove(id);
      for (const { id } of connections.all()) connections.remove(id);
    },
  });
  const { page, context, backend } = app;
  const me = personOf(app, account);
  if (!me.location) throw new Error('She lives nowhere');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(me.location);
  await page.getByRole('tab', { name: '동네' }).click();
  await page.getByRole('heading', { name: '마포구 친구' }).waitFor();
  await page.getByRole('button', { name: '친구 목록 내리기' }).waitFor();

  const [userId] = backend.world.cellCards.find((cards) => cards.userId === me.id)?.userIds ?? [];
  const liked = backend.world.people.get(userId ?? 0);
  if (!liked) throw new Error('Nobody lives around her');
  const row = page.getByRole('button', { name: liked.nickname, exact: true });
  await readMapGuide(page);
  const heading = page.getByRole('heading', { name: '마포구 친구' });
  const listTop = async () => Math.round((await heading.boundingBox())?.y ?? 0);
  const before = await settled(listTop);
  await row.click();
  await page.getByRole('button', { name: text('친구 신청') }).click();
  await page.getByRole('button', { name: /^무료 친구 신청/ }).click();
  await row.waitFor({ state: 'detached' });
  await until('the list stands where it stood', async () => (await listTop()) === before);
});
