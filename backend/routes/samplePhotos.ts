import { Hono } from 'hono';
import { drawPortrait } from '../portraits/drawPortrait';
import { origin } from '../http/requests';
import { notFound } from '../refusal';
import { day, hour } from '../world/time';

/** Width and height in pixels; real libraries hold all of these. */
const shapes = {
  upright: [900, 1200],
  wide: [4000, 3000],
  square: [1080, 1080],
  tall: [900, 1950],
  tiny: [90, 120],
} as const;

type Shape = keyof typeof shapes;

const isShape = (name: string): name is Shape => Object.hasOwn(shapes, name);

/** Portraits vary with the number; every fourth picture shows things instead of people. */
const albums: { id: string; title: { ko: string; ja: string }; count: number; shapes: Shape[] }[] =
  [
    {
      id: 'camera',
      title: { ko: '카메라', ja: 'カメラ' },
      count: 48,
      shapes: ['upright', 'upright', 'wide', 'upright', 'square'],
    },
    {
      id: 'trip',
      title: { ko: '제주 여행', ja: '沖縄旅行' },
      count: 14,
      shapes: ['wide', 'upright'],
    },
    {
      id: 'screenshots',
      title: { ko: '스크린샷', ja: 'スクリーンショット' },
      count: 4,
      shapes: ['tall', 'tiny'],
    },
  ];

/** Pictures for the photo library of browsers, which have none of their own. */
export function samplePhotoRoutes(now: () => number) {
  const routes = new Hono();

  routes.get('/samples', (c) => {
    const language = c.req.query('language') === 'ja' ? 'ja' : 'ko';
    const country = language === 'ja' ? 'JP' : 'KR';
    const photosOf = ({ id, count, shapes: kinds }: (typeof albums)[number], album: number) =>
      Array.from({ length: count }, (_, index) => {
        const shape = kinds[index % kinds.length] ?? 'upright';
        const [width, height] = shapes[shape];
        const filename = `${country}-${id}-${index}-${shape}.svg`;
        const time = now() - album * day - index * 5 * hour;
        return {
          id: filename,
          filename,
          uri: new URL(`/photo/sample/${filename}`, origin(c)).href,
          mediaType: 'photo',
          width,
          height,
          creationTime: time,
          modificationTime: time,
          duration: 0,
        };
      });
    return c.json({
      data: albums.map((album, index) => ({
        id: album.id,
        title: album.title[language],
        photos: photosOf(album, index),
      })),
    });
  });

  routes.get('/sample/:name', (c) => {
    const [, country, album, index, shape = ''] =
      /^(KR|JP)-(\w+)-(\d+)-(\w+)\.svg$/.exec(c.req.param('name')) ?? [];
    if (!isShape(shape)) throw notFound();
    const [width, height] = shapes[shape];
    const svg = drawPortrait({
      seed: `${album}${Math.floor(Number(index) / 4)}`,
      country: country === 'JP' ? 'JP' : 'KR',
      gender: Number(index) % 8 < 4 ? 'F' : 'M',
      variant: Number(index),
    }).replace(
      /width="\d+" height="\d+"/,
      `width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
    );
    return c.body(svg, 200, {
      'cache-control': 'public, max-age=86400',
      'cross-origin-resource-policy': 'cross-origin',
      'content-type': 'image/svg+xml',
    });
  });

  return routes;
}
