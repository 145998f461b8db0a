import { Hono } from 'hono';
import { invalidRequest, notFound } from '../http/refusal';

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

/** Stands in until the drawn portraits are there. */
function plainPortrait(seed: number): string {
  const hue = (seed * 47) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400"><rect width="300" height="400" fill="hsl(${hue} 60% 85%)"/><circle cx="150" cy="165" r="62" fill="hsl(${hue} 35% 60%)"/><path d="M40 400c0-90 50-135 110-135s110 45 110 135z" fill="hsl(${hue} 35% 60%)"/></svg>`;
}

export function photoRoutes(photos: Photos) {
  const routes = new Hono();

  routes.get('/portrait/:name', (c) => {
    const [, userId = '', variant = ''] =
      /^(?:KR|JP)-[MF]-(\d+)-(\d+)\.svg$/.exec(c.req.param('name')) ?? [];
    if (userId === '') throw notFound();
    return c.body(plainPortrait(Number(userId) + Number(variant)), 200, {
      ...headers,
      'content-type': 'image/svg+xml',
    });
  });

  routes.get('/upload/:name', (c) => {
    const file = photos.get(c.req.path);
    if (file === undefined) throw notFound();
    return c.body(file.bytes, 200, { ...headers, 'content-type': file.type });
  });

  return routes;
}
