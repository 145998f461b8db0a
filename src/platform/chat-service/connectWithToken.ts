import type { GetAccessToken } from './types';

/** Access tokens run out while the app is open: where the service refuses one, a new one is fetched. */
export async function connectWithToken<Answer>(
  getAccessToken: GetAccessToken | undefined,
  isRefusal: (error: unknown) => boolean,
  connect: (token: string | undefined) => Promise<Answer>,
): Promise<Answer> {
  try {
    return await connect(await getAccessToken?.({ isRefused: false }));
  } catch (error) {
    if (!getAccessToken || !isRefusal(error)) throw error;
    return connect(await getAccessToken({ isRefused: true }));
  }
}
