import { array, nonEmpty, number, object, pipe, string, unknown } from 'valibot';

/*
 * What an answer must hold where the whole app stands on it. Only that: one odd field more or less must
 * not keep anybody out.
 */

const text = pipe(string(), nonEmpty());
const tokens = { accessToken: text, refreshToken: text };

export const tokenCore = object({ data: object({ ...tokens, userState: text }) });
export const signInCore = object({
  data: object({ ...tokens, userState: text, userId: number() }),
});
export const signUpCore = object({
  data: object({ ...tokens, userId: number(), profileId: number() }),
});
export const gatewayCore = object({ data: object({ userState: text }) });

export const myProfileCore = object({
  data: object({
    profile: object({
      id: number(),
      userId: number(),
      images: array(unknown()),
      property: object({}),
      preference: object({ genders: array(unknown()) }),
    }),
    verification: array(unknown()),
  }),
});
