import {
  array,
  fallback,
  looseObject,
  nonEmpty,
  number,
  optional,
  pipe,
  record,
  string,
  transform,
  union,
  unknown,
} from 'valibot';
import type { GenericSchema, ObjectEntries } from 'valibot';

/*
 * What an answer must hold where the app can't go on without it; then the call has failed. All else may be
 * missing, and is given its empty value here, so that nobody who reads it has to ask.
 */

const text = pipe(string(), nonEmpty());
const list = fallback(array(unknown()), () => []);
const optionalNumber = fallback(optional(number()), undefined);

/** A server may write `null` for what isn't there. */
const facts = fallback(
  pipe(
    record(string(), unknown()),
    transform((given) =>
      Object.fromEntries(Object.entries(given).filter(([, value]) => value !== null)),
    ),
  ),
  () => ({}),
);

const tokens = { accessToken: text, refreshToken: text };

export const tokenCore = looseObject({ data: looseObject({ ...tokens, userState: text }) });
export const signInCore = looseObject({
  data: looseObject({ ...tokens, userState: text, userId: optionalNumber }),
});
export const signUpCore = looseObject({
  data: looseObject({ ...tokens, userId: optionalNumber, profileId: optionalNumber }),
});
export const gatewayCore = looseObject({ data: looseObject({ userState: text }) });

const person = { images: list, property: facts };
const meta = fallback(optional(looseObject({ resource: looseObject({}) })), undefined);

export const myProfileCore = looseObject({
  data: looseObject({
    profile: looseObject({ id: number(), userId: number(), ...person }),
    user: facts,
    verification: list,
  }),
  meta,
});

/** One odd entry must not take the others along: it stays as it came. */
const ifGiven = (schema: GenericSchema) => optional(union([schema, unknown()]));
const part = (entries: ObjectEntries) => ifGiven(looseObject(entries));
const parts = (entries: ObjectEntries) => ifGiven(array(part(entries)));

const someone = { profile: part(person) };

export const userProfileCore = looseObject({ data: part(someone), meta });
export const peopleCore = looseObject({ data: parts(someone) });
export const profilesCore = looseObject({ data: parts(person) });
export const cardsCore = looseObject({ data: part({ cards: parts({ profile: part(someone) }) }) });
export const themeCore = looseObject({ data: part({ cards: parts({ images: list }) }) });
export const deckCore = looseObject({
  data: part({ orderItem: parts({ data: part({ profile: part(someone) }) }) }),
});

/** Only the rounds of cards promise to tell what a rating earned. */
export const ratingCore = looseObject({
  data: fallback(looseObject({ earnedPoints: list }), () => ({ earnedPoints: [] })),
});
