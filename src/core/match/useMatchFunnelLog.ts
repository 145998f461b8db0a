import { userEvent, UserEventTarget } from '@/core/analytics';
import type { RelationRecord, SubRelation } from '@/core/api/records/person';
import type { LikeResponse } from '@/core/api/records/relation';
import type { EventValue } from '@/platform/analytics/types';

import { createProfileEventProperties } from './createProfileEventProperties';
import type { EventProfile } from './createProfileEventProperties';
import { isMutualHighRating } from './ratingRules';
import { sampleAndExecute } from './sampleAndExecute';

/** What events read of a `UserData`. */
type Person = {
  profile: EventProfile;
  relation?: Pick<RelationRecord, 'subRelation' | 'data'>;
};

const { AMPLITUDE, BRAZE, FIREBASE, SINGULAR } = UserEventTarget;
const allTargets = [AMPLITUDE, BRAZE, FIREBASE, SINGULAR];

const isRelated = ({ relation }: Person, subRelation: SubRelation) =>
  relation?.subRelation === subRelation;

const ratingsOf = ({ relation }: Person) => relation?.data?.ratings ?? [];

/** One of the two met the other on a card with a question. */
const hasQaRating = (person: Person) => ratingsOf(person).some(({ isQaCard }) => isQaCard);

/** Advertising networks learn of every step towards a match under one name. */
const logMatchStep = () => userEvent.log('send_or_accept_like', undefined, [SINGULAR]);

export type GiveRatingEvent = {
  source: EventValue;
  context: EventValue;
  score: EventValue;
  is_shortform_recommendation: EventValue;
  is_both_up: EventValue;
  profile: Person;
};

function logGiveRating({ profile: person, ...given }: GiveRatingEvent): void {
  const properties = {
    ...given,
    is_sent_like: isRelated(person, 'send_like'),
    is_received_up: isRelated(person, 'rated_up'),
    is_received_like: isRelated(person, 'receive_like'),
    ...createProfileEventProperties(person.profile),
  };
  userEvent.log('give_rating', properties, allTargets);
  // For evaluations that would be flooded by every single rating.
  sampleAndExecute(() => userEvent.log('give_rating_sampling', properties, allTargets));
}

export type SendLikeEvent = {
  source: EventValue;
  content?: EventValue;
  isSpecial?: boolean;
  isBothUp?: boolean;
  isResendSpecial?: boolean;
  profileTags?: string[] | null;
  likeResponse?: Partial<Pick<LikeResponse, 'category' | 'message' | 'type'>>;
  profile: Person;
};

function logSendLike({
  source,
  content,
  likeResponse,
  isSpecial = likeResponse?.category === 'special_like',
  isBothUp = false,
  isResendSpecial = false,
  profileTags = null,
  profile: person,
}: SendLikeEvent): void {
  userEvent.log(
    'send_like',
    {
      source,
      content,
      is_special: isSpecial,
      is_special_message: Boolean(likeResponse?.message),
      is_sent_up: isRelated(person, 'rating_up'),
      is_received_up: isRelated(person, 'rated_up'),
      is_shortform_recommendation: hasQaRating(person),
      is_both_up: isBothUp,
      is_resend_special: isResendSpecial,
      profile_tags: profileTags,
      type: likeResponse?.type,
      ...createProfileEventProperties(person.profile),
    },
    allTargets,
  );
  logMatchStep();
}

export type AcceptLikeEvent = {
  source: EventValue;
  isSpecial?: boolean;
  isSpecialMessage?: boolean;
  myUserId?: number;
  profile: Person;
};

function logAcceptLike({
  source,
  isSpecial,
  isSpecialMessage,
  myUserId,
  profile: person,
}: AcceptLikeEvent): void {
  const isBothUp = isMutualHighRating({
    targetUserRatingList: ratingsOf(person),
    myUserId,
    targetUserId: person.profile.userId,
  });
  userEvent.log(
    'accept_like',
    {
      source,
      is_special: isSpecial,
      is_special_message: isSpecialMessage,
      is_sent_up: isRelated(person, 'rating_up'),
      is_received_up: isRelated(person, 'rated_up'),
      is_shortform_recommendation: hasQaRating(person),
      is_both_up: isBothUp,
      is_nearby: Boolean(person.relation?.data?.likes?.some(({ path }) => path === 'nearby')),
      ...createProfileEventProperties(person.profile),
    },
    [AMPLITUDE, BRAZE, FIREBASE],
  );
  logMatchStep();
}

type LookupProfileEvent = { context: EventValue; profile: Person };

function logLookupProfile({ context, profile: person }: LookupProfileEvent): void {
  userEvent.log(
    'lookup_profile',
    {
      context,
      ...createProfileEventProperties(person.profile),
      // This event alone has always carried the letter.
      target_user_gender: person.profile.gender,
    },
    allTargets,
  );
}

const matchFunnelLog = { logGiveRating, logSendLike, logAcceptLike, logLookupProfile };

/** Tells analytics of the four moments on the way to a match. */
export const useMatchFunnelLog = () => matchFunnelLog;
