import { Hono } from 'hono';
import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import { Refusal } from '../refusal';
import { origin, readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { minute, second } from '../world/time';
import type { Photos } from './photos';

const uploadLife = 10 * minute;

const request = v.object({
  uploadType: v.string(),
  files: v.pipe(
    v.array(v.object({ extension: v.string(), size: v.number() })),
    v.minLength(1),
    v.maxLength(10),
  ),
});

/** Addresses to which a file can be put without a token, for a while. */
export function uploadRoutes({ world }: Services, photos: Photos) {
  const open = new Map<string, number>();
  const storage = new Hono();
  const presigned = new Hono<SignedIn>();

  presigned.post('/presigned-url', async (c) => {
    const { files } = await readBody(c, request);
    return c.json({
      data: files.map(() => {
        const key = `photo/upload/${randomUUID()}.jpg`;
        open.set(key, world.now() + uploadLife);
        return { uploadUrl: `${origin(c)}/storage/${key}`, key, expiresIn: uploadLife / second };
      }),
    });
  });

  storage.put('/storage/*', async (c) => {
    const key = c.req.path.slice('/storage/'.length);
    if ((open.get(key) ?? 0) <= world.now()) throw new Refusal(403, 'forbidden_error');
    const bytes = new Uint8Array(await c.req.arrayBuffer());
    photos.put(`/${key}`, bytes, c.req.header('content-type') ?? '');
    return c.body(null, 200);
  });

  return { presigned, storage };
}
