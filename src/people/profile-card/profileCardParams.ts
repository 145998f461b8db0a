import type { ParamValue } from '@/core/navigation/routeParams';

/** The tag page that a card was opened from, as its address names it. */
type ExploreParams = {
  tagId: number;
  category: string;
  emoji?: string;
  name: string;
};

/** What a screen tells the profile card that it opens. */
export type ProfileCardParams = {
  /** Whose card; the name and the picture greet cards that the community opens. */
  profile?: { id: number; nickname?: string; images?: string[] };
  /** Where it was opened: one of `USER_PROFILE_CARD_FUNNEL`, or a theme that the server has named. */
  from?: string;
  isMyProfile?: boolean;
  /** Whose card, when a link names the person. */
  deepLinkId?: number | string;
  /** Metres to the person, as the list has shown them. */
  distance?: number;
  /** The person's place, as the list has shown it. */
  address?: string;
  /** When the like came that the card is about: it shows how long there is to accept it. */
  receivedCreatedAt?: string;
  exploreParams?: ExploreParams;
};

function parseRecord(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}

/** Screens wrap the whole record in one parameter; links bring each member on its own. */
export function readProfileCardParams(params: Record<string, ParamValue>): ProfileCardParams {
  const { payload, profile, ...others } = params;
  if (typeof payload === 'string') return parseRecord(payload) ?? {};
  if (typeof profile !== 'string') return params;
  const record = parseRecord(profile);
  return (record ? { ...others, profile: record } : others) as ProfileCardParams;
}

/** Whose card to show; not a number when nobody is named. */
export function selectProfileCardTarget({
  isMyProfile,
  deepLinkId,
  profile,
}: ProfileCardParams): 'me' | number {
  if (isMyProfile === true) return 'me';
  const linkedId = Number(deepLinkId);
  return linkedId && Number.isFinite(linkedId) ? linkedId : Number(profile?.id);
}
