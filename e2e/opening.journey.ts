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
