import { rate } from '../backend/world/relations';
import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';
import type { Backend } from '../backend/server';

const text = textsOf('KR');
const man = findAccount({ market: 'KR', gender: 'M', userState: 'active' });
const woman = findAccount({ market: 'KR', gender: 'F', userState: 'active' });

/** His round has only her. */
function letHimRateHer(backend: Backend) {
  const { world } = backend;
  const her = personOf({ backend }, woman);
  world.ratingRounds.add({
    userId: personOf({ backend }, man).id,
    startsAt: world.now(),
    userIds: [her.id],
  });
  return her;
}

journey('a man who reloads still has the cards of his round', async ({ startApp }) => {
  const { page, backend } = await startApp({
    account: man,
    path: '/main/rating',
    prepare: (backend) => {
      letHimRateHer(backend);
      const { ratings } = backend.world;
      for (const { id } of ratings.all()) ratings.remove(id);
    },
  });
  await page.getByRole('button', { name: text('지금 친구 둘러보기') }).click();
  const him = personOf({ backend }, man);
  const name = page.getByText(personOf({ backend }, woman).nickname, { exact: true }).first();
  await name.waitFor();
  await page.reload();
  await name.waitFor();
  await page
    .getByRole('button', { name: text('호감이에요'), exact: true })
    .first()
    .click();
  await until('he has rated her', () =>
    Boolean(backend.world.ratings.find(({ userId }) => userId === him.id)),
  );
  await page.reload();
  await page.getByText(text('다음 소개까지')).waitFor();
});

journey('the hint after a mutual high rating leaves its tab free', async ({ startApp }) => {
  const app = await startApp({
    account: man,
    path: '/main/rating',
    prepare: (backend) => {
      const her = letHimRateHer(backend);
      const him = personOf({ backend }, man);
      const { ratings } = backend.world;
      for (const { id, userId } of ratings.all()) if (userId === her.id) ratings.remove(id);
      rate(backend.world, her, him, { type: 'up', isQaCard: false });
    },
  });
  const { page } = app;
  await page.getByRole('button', { name: text('지금 친구 둘러보기') }).click();
  await page
    .getByRole('button', { name: text('호감이에요'), exact: true })
    .first()
    .click();
  const hint = page.getByRole('button', { name: text('내게 호감있는 친구를 확인해보세요!') });
  await until('the hint stands above the tabs', async () => {
    const [shown, tabs] = [await hint.boundingBox(), await mainTabs(app).boundingBox()];
    return shown !== null && tabs !== null && shown.y + shown.height <= tabs.y;
  });
});

journey('who leaves before the bonus sheet has come gets it on return', async ({ startApp }) => {
  const app = await startApp({ account: man });
  const { page, backend } = app;
  const visitRating = () =>
    mainTabs(app)
      .getByRole('tab', { name: text('평가') })
      .click();
  const leave = () => mainTabs(app).getByRole('tab').first().click();
  const sheet = page.getByRole('dialog', { name: text('보너스 비스킷 얻기') });
  // The wait for the sheet begins with the cards, which come once he has left.
  let sendCards: () => void = () => undefined;
  const hasLeft = new Promise<void>((resolve) => (sendCards = resolve));
  const cards = `${backend.url}/api/mirvo/match/v1/card/rating*`;
  await page.route(cards, (route) => hasLeft.then(() => route.continue()));

  await Promise.all([page.waitForRequest(cards), visitRating()]);
  await leave();
  await page.waitForURL('**/main/home');
  const answer = page.waitForResponse(cards);
  sendCards();
  await answer;
  await page.waitForTimeout(1500);
  await visitRating();
  await sheet.getByRole('button', { name: text('지금 친구 둘러보기') }).click();

  await leave();
  await visitRating();
  await page.waitForTimeout(1500);
  if (await sheet.isVisible()) throw new Error('The sheet has come twice');
});
