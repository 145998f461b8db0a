import type { GetAccessToken } from './types';

/** Access tokens run out while the app is open: where the service refuses one, a new one is fetched. */
export async function connectWithToken<Answer>(
  getAccessToken: GetAccessToken | undefined,
  isRefusal: (error: unknown) => boolean,
  connect: (token: string | undefined) => Promise<Answer>,
): Promise<Answer> {
  const token = await getAccessToken?.({ isRefused: false });
  try {
    return await connect(token);
  } catch (error) {
    if (!getAccessToken || !isRefusal(error)) throw error;
    const newToken = await getAccessToken({ isRefused: true });
    if (newToken === token) throw error;
    return connect(newToken);
  }
}
