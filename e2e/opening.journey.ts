import { journey } from './support/journey';

const markets = [
  { market: 'KR', name: 'Korea' },
  { market: 'JP', name: 'Japan' },
] as const;

for (const { market, name } of markets) {
  journey(`the app opens in ${name} and draws`, async ({ startApp }) => {
    const { page } = await startApp({ market });
    await page.getByText(/\S/).first().waitFor();
  });
}

journey('the launch picture stands until the splash takes over', async ({ startApp }) => {
  const { backend, page } = await startApp();
  backend.controls.faults = [{ path: '/api/mirvo/geo', delayMs: 2000 }];
  await page.reload({ waitUntil: 'commit' });
  const picture = page.locator('#launch');
  await picture.waitFor();
  await picture.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '시작하기' }).waitFor();
});
