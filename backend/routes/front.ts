import { Hono } from 'hono';
import type {
  GeoLookup,
  MaintenanceStatus,
  OtaPolicy,
  SupportVersion,
  WebVersion,
} from '../../src/core/api/records/configuration';
import type { Market } from '../../src/core/api/records/common';
import type { Services } from '../services';

const updateTexts: Record<Market, Omit<SupportVersion, 'version'>> = {
  KR: {
    title: '새로운 버전이 나왔어요',
    description: '더 편하게 사용할 수 있도록\n최신 버전으로 업데이트해주세요',
    primaryButtonLabel: '업데이트하기',
  },
  JP: {
    title: '新しいバージョンがあります',
    description: 'より快適にご利用いただくため\n最新版へのアップデートをお願いします',
    primaryButtonLabel: 'アップデートする',
  },
};

const countryNames: Record<Market, string> = { KR: 'South Korea', JP: 'Japan' };

/** What the app asks before anybody is signed in, and what the web front end publishes. */
export function frontRoutes({ controls }: Services) {
  const routes = new Hono();

  routes.get('/mirvo/geo', (c) => {
    const country = controls.geoCountry;
    return c.json({
      location: { country, countryName: countryNames[country] },
    } satisfies GeoLookup);
  });
  routes.get('/mirvo/maintenance', (c) =>
    c.json({ data: controls.maintenance satisfies MaintenanceStatus }),
  );
  routes.get('/mirvo/ota-policy', (c) => c.json({ data: controls.otaPolicy satisfies OtaPolicy }));
  routes.get('/version', (c) => c.json({ version: controls.webVersion } satisfies WebVersion));
  routes.get('/mirvo/support-version', (c) => {
    const texts = updateTexts[c.req.query('lang') === 'ja' ? 'JP' : 'KR'];
    return c.json({ version: controls.minimumVersion, ...texts } satisfies SupportVersion);
  });

  return routes;
}
