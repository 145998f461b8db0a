import * as v from 'valibot';

import { parsePayload, type ParamValue } from '@/core/navigation/routeParams';

/** Anybody can write a link: what makes no sense in it counts as left out. */
const ifUsable = <Schema extends v.GenericSchema>(schema: Schema) =>
  v.fallback(v.optional(schema), undefined);

const text = ifUsable(v.string());
const id = v.pipe(v.union([v.number(), v.string()]), v.transform(Number));

const cardParams = v.object({
  /** Whose card; the name and the picture greet cards that the community opens. */
  profile: ifUsable(v.object({ id, nickname: text, images: ifUsable(v.array(v.string())) })),
  /** Where it was opened: one of `USER_PROFILE_CARD_FUNNEL`, or a theme that the server has named. */
  from: text,
  isMyProfile: ifUsable(v.boolean()),
  /** Whose card, when a link names the person. */
  deepLinkId: ifUsable(id),
  /** Metres to the person, as the list has shown them. */
  distance: ifUsable(v.number()),
  /** The person's place, as the list has shown it. */
  address: text,
  /** When the like came that the card is about: it shows how long there is to accept it. */
  receivedCreatedAt: text,
  /** The tag page that it was opened from, as its address names it. */
  exploreParams: ifUsable(
    v.object({ tagId: id, category: v.string(), emoji: text, name: v.string() }),
  ),
});

/** What a screen tells the profile card that it opens. */
export type ProfileCardParams = v.InferOutput<typeof cardParams>;

function parseRecord(payload: ParamValue): unknown {
  try {
    return parsePayload(payload);
  } catch {
    return undefined;
  }
}

/** Screens wrap the whole record in one parameter; links bring each member on its own. */
export function readProfileCardParams({
  payload,
  profile,
  ...others
}: Record<string, ParamValue>): ProfileCardParams {
  const record = payload ? parseRecord(payload) : { ...others, profile: parseRecord(profile) };
  return v.parse(v.fallback(cardParams, {}), record);
}

/** Whose card to show; not a number when nobody is named. */
export function selectProfileCardTarget({
  isMyProfile,
  deepLinkId,
  profile,
}: ProfileCardParams): 'me' | number {
  if (isMyProfile === true) return 'me';
  return deepLinkId && Number.isFinite(deepLinkId) ? deepLinkId : Number(profile?.id);
}
