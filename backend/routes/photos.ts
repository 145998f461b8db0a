import { Hono } from 'hono';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { drawSign, isSign } from '../pages/signs';
import { drawPortrait, drawThing } from '../portraits/drawPortrait';
import { invalidRequest, notFound } from '../refusal';

interface StoredFile {
  bytes: Uint8Array<ArrayBuffer>;
  type: string;
}

const largestFile = 20 * 1024 * 1024;

/** Uploaded files, kept in memory, and the drawn portraits of everybody else. */
export class Photos {
  private readonly files = new Map<string, StoredFile>();
  private count = 0;

  /** Keeps a file and gives its path on this server. */
  keep(bytes: Uint8Array<ArrayBuffer>, type: string): string {
    const path = `/photo/upload/${++this.count}.jpg`;
    this.put(path, bytes, type);
    return path;
  }

  put(path: string, bytes: Uint8Array<ArrayBuffer>, type: string): void {
    if (bytes.length === 0 || bytes.length > largestFile)
      throw invalidRequest('The file is empty or too large');
    this.files.set(path, { bytes, type: type.startsWith('image/') ? type : 'image/jpeg' });
  }

  get(path: string): StoredFile | undefined {
    return this.files.get(path);
  }
}

const headers = {
  'cache-control': 'public, max-age=86400',
  'cross-origin-resource-policy': 'cross-origin',
};

const portraitName = /^(KR|JP)-([MF])-(\d+)-(\d+)\.svg$/;

const sunset = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600"><defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5b3fa0"/><stop offset=".55" stop-color="#f58f7c"/><stop offset="1" stop-color="#ffd9a0"/></linearGradient></defs><rect width="800" height="600" fill="url(#sky)"/><circle cx="520" cy="390" r="56" fill="#fff1cf"/><path d="M0 430h90v-70h70v40h60v-120h80v150h50v-60h90v60h70v-90h60v90h90v-50h70v50h70v170H0z" fill="#2f2350"/></svg>`;

export function photoRoutes(photos: Photos) {
  const routes = new Hono();

  routes.get('/portrait/:name', (c) => {
    const [, country, gender, userId, variant] = portraitName.exec(c.req.param('name')) ?? [];
    if (country === undefined) throw notFound();
    const svg = drawPortrait({
      seed: Number(userId),
      country: country === 'JP' ? 'JP' : 'KR',
      gender: gender === 'M' ? 'M' : 'F',
      variant: Number(variant),
    });
    return c.body(svg, 200, { ...headers, 'content-type': 'image/svg+xml' });
  });

  routes.get('/icon/:name', (c) => {
    const name = c.req.param('name').replace(/\.svg$/, '');
    if (!isSign(name)) throw notFound();
    return c.body(drawSign(name), 200, { ...headers, 'content-type': 'image/svg+xml' });
  });

  routes.get('/scene/:name', (c) => {
    const name = c.req.param('name').replace(/\.svg$/, '');
    const picture = name === 'sunset' ? sunset : drawThing(name);
    if (picture === undefined) throw notFound();
    return c.body(picture, 200, { ...headers, 'content-type': 'image/svg+xml' });
  });

  routes.get('/banner/:name', async (c) => {
    const name = c.req.param('name');
    if (!/^\w+\.jpg$/.test(name)) throw notFound();
    const bytes = await readFile(join(__dirname, '../pictures', name)).catch(() => {
      throw notFound();
    });
    return c.body(new Uint8Array(bytes), 200, { ...headers, 'content-type': 'image/jpeg' });
  });

  routes.get('/upload/:name', (c) => {
    const file = photos.get(c.req.path);
    if (file === undefined) throw notFound();
    return c.body(file.bytes, 200, { ...headers, 'content-type': file.type });
  });

  return routes;
}
