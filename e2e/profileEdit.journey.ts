import { until } from './support/expect';
import { journey } from './support/journey';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

const changes = {
  KR: {
    job: '별자리 연구원',
    introduction: '밤마다 별을 세는 사람이에요',
    category: 'OTT',
    like: '시트콤',
    lifestyle: '반려묘',
  },
  JP: {
    job: '星の研究員',
    introduction: '毎晩、星を数えています',
    category: 'YouTube',
    like: 'ASMR',
    lifestyle: '猫がいる',
  },
};

for (const market of ['KR', 'JP'] as const) {
  const account = findAccount({ market, userState: 'active' });
  const text = textsOf(market);
  const { job, introduction, category, like, lifestyle } = changes[market];

  journey(`the own card shows what has been edited, in ${market}`, async ({ startApp }) => {
    const app = await startApp({
      account,
      prepare: (backend) => {
        const { property } = personOf({ backend }, account);
        property.interests = [];
        property.lifestyles = [];
      },
    });
    const { page, url } = app;
    const press = (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).last().click();
    const isBack = () => page.getByText(text('프로필 수정'), { exact: true }).last().waitFor();
    const profile = encodeURIComponent(JSON.stringify({ id: personOf(app, account).profileId }));
    await page.goto(`${url}/profile-card?isMyProfile=true&profile=${profile}`);
    await press(text('프로필 수정'));

    await press(new RegExp(`^${text('직업')}, `));
    await page.getByPlaceholder(text('직업')).fill(job);
    await press(text('완료'));
    await press(new RegExp(`^${text('자기소개')}`));
    await page.getByRole('textbox', { name: text('자기소개') }).fill(introduction);
    await press(text('완료'));

    await press(text('좋아해요#관심사').replace(/#.*/, ''));
    await press(category);
    await press(like);
    await press(text('완료'));
    await press(text('라이프 스타일'));
    await press(lifestyle);
    await press(text('완료'));
    await isBack();

    await press(text('닫기'));
    for (const shown of [job, introduction, like, lifestyle]) {
      await page.getByText(shown, { exact: true }).last().waitFor();
    }
  });
}

journey('tags stay that another device has added meanwhile', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'active' });
  const app = await startApp({
    account,
    path: '/my-page/profile/edit',
    prepare: (backend) => {
      personOf({ backend }, account).property.lifestyles = [];
    },
  });
  const press = (name: string) => app.page.getByRole('button', { name }).last().click();
  await press('라이프 스타일');
  await press('반려묘');
  personOf(app, account).property.lifestyles = ['아침형'];
  await press('완료');
  await until('the server has both', () => {
    return personOf(app, account).property.lifestyles?.join() === '반려묘,아침형';
  });
});

journey('a change whose answer is lost shows, and can be taken back', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', userState: 'active' });
  const path = '/my-page/profile/edit';
  const app = await startApp({ account, path });
  const { page, backend } = app;
  const text = textsOf('KR');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const enter = async (job: string) => {
    await page.getByPlaceholder(text('직업')).fill(job);
    await press(text('완료'));
  };
  const failure = page.getByText(text('{{value}}수정 중 오류가 발생했어요', '직업 ')).first();
  const job = page.getByRole('button', { name: /^직업, / });

  backend.controls.faults = [
    { method: 'PUT', path: '/api/mirvo/user/v1/profile', answerLost: true },
  ];
  await job.click();
  await enter('정원사');
  await failure.waitFor();
  await press(text('뒤로 가기'));
  await page.getByRole('button', { name: '직업, 정원사' }).waitFor();

  await job.click();
  await enter('별자리 연구원');
  await failure.waitFor();
  backend.controls.faults = [];
  await enter('정원사');
  await page.getByRole('button', { name: '직업, 정원사' }).waitFor();
  await until('the server has it', () => personOf(app, account).property.job === '정원사');
});

journey('who lacks biscuits for a new nickname buys some and goes on', async ({ startApp }) => {
  const account = findAccount({ market: 'KR', gender: 'M', phone: '010-0000-1002' });
  const app = await startApp({
    account,
    path: '/my-page/profile/edit',
    prepare: (backend) => {
      const { id } = personOf({ backend }, account);
      backend.world.freeUses.add({
        userId: id,
        action: 'change_nickname',
        at: backend.world.now(),
      });
    },
  });
  const { page } = app;
  const text = textsOf('KR');
  const sheet = page.getByRole('dialog');
  const press = (name: string) => sheet.getByRole('button', { name, exact: true }).click();
  await page.getByRole('button', { name: /^닉네임, / }).click();
  await page.getByPlaceholder(text('새 닉네임')).fill('새벽별');
  await page.getByRole('button', { name: text('닉네임 변경') }).click();
  await sheet.getByText(text('{{value}}비스킷으로 닉네임을 변경하시겠어요?', '12')).waitFor();
  await press(text('닉네임 변경'));
  await press(text('구매하기'));
  await press('구매');
  await press(text('닉네임 변경'));
  await page.getByRole('button', { name: '닉네임, 새벽별' }).waitFor();
  await until('the server has it', () => personOf(app, account).nickname === '새벽별');
});

journey('test results are hidden when their list is left', async ({ startApp }) => {
  const account = findAccount({ market: 'JP', gender: 'M', userState: 'active' });
  const app = await startApp({ account, path: '/my-page/profile/edit' });
  const { page } = app;
  const text = textsOf('JP');
  const shown = () => personOf(app, account).property.personalityTestTags ?? [];
  const count = shown().length;
  const open = () =>
    page.getByRole('button', { name: text('성향 테스트 결과'), exact: true }).click();
  const publicResults = page
    .getByRole('button')
    .filter({ hasText: new RegExp(`${text('공개')}$`) });

  await open();
  await publicResults.last().click();
  await page.getByRole('heading', { name: text('비공개'), exact: true }).waitFor();
  const goBack = () =>
    page
      .getByRole('button', { name: text('뒤로 가기') })
      .last()
      .click();
  app.backend.controls.faults = [
    { method: 'PUT', path: '/api/mirvo/user/v1/profile', status: 500, times: 1 },
  ];
  await goBack();
  await page
    .getByText(text('{{value}}수정 중 오류가 발생했어요', text('성향 테스트 결과')))
    .first()
    .waitFor();
  // The choice is still there.
  await page.getByRole('heading', { name: text('비공개'), exact: true }).waitFor();
  await goBack();
  await until('one result is hidden', () => shown().length === count - 1);

  // The browser's own button tells nobody before it closes the list.
  await open();
  await page.getByRole('heading', { name: text('비공개'), exact: true }).waitFor();
  await page
    .getByRole('button')
    .filter({ hasText: new RegExp(`${text('비공개')}$`) })
    .last()
    .click();
  await page.goBack();
  await until('all results show again', () => shown().length === count);
});
