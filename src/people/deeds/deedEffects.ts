import type { QueryKeyName } from '@/core/api';

import type { ListChange, ListChanges } from '../lists/changeLists';
import { namelessListNames, peopleListNames } from '../lists/listsOfPeople';
import type { PeopleListName } from '../lists/listsOfPeople';

export type Deed =
  | 'like'
  /** Asks somebody of the board, whose face the user doesn't know. */
  | 'ask-on-board'
  /** A like that was sent becomes a spark. */
  | 'raise-like'
  | 'accept-like'
  | 'pass-received-like'
  | 'pass-received-up'
  | 'delete-sent-like'
  | 'delete-sent-up'
  | 'pass-card'
  | 'rate-up'
  | 'rate-down'
  | 'unlock'
  | 'block'
  /** Hides what somebody writes on the board, and nothing else. */
  | 'hide';

/** What a deed does to the cached lists. */
type DeedEffects = {
  changes: ListChanges;
  /** Who comes into a list, and what stands in those without names, is known to the server alone. */
  reloads?: readonly QueryKeyName[];
};

const everywhere = (lists: readonly PeopleListName[], change: ListChange): ListChanges =>
  Object.fromEntries(lists.map((list) => [list, change]));

const remove = (...lists: PeopleListName[]) => everywhere(lists, 'remove');

/** Their people are there to be met: whoever has been asked isn't any more. */
const suggestions: readonly PeopleListName[] = [
  'MatchRecommendationData',
  'RecommendationIrregularData',
  'ExploreMatchTagCardList',
  'NearbyCardList',
  'MatchRatingCard',
  'RatingDeck',
];

const receivedLikes = ['StationReceiveLike', 'StationReceiveLikeMore'] as const;
const receivedUps = ['StationReceiveRating', 'StationReceiveRatingMore'] as const;
const sentLikes = ['StationSendLike', 'StationSendLikeMore'] as const;
const sentUps = ['StationSendRating', 'StationSendRatingMore'] as const;
const visitors = ['StationProfileView', 'StationProfileViewMore'] as const;

const asked = remove(...suggestions, ...receivedUps, ...sentUps);

export const deedEffects: Record<Deed, DeedEffects> = {
  like: { changes: asked, reloads: [...sentLikes, ...visitors, 'CommunitySentLikes'] },
  // Whoever vanished from another list would be the one who was asked.
  'ask-on-board': { changes: {}, reloads: ['CommunitySentLikes'] },
  'raise-like': { changes: { ...asked, ...everywhere(sentLikes, 'markSpark') } },
  'accept-like': {
    changes: remove(
      ...suggestions,
      ...receivedLikes,
      ...receivedUps,
      ...sentLikes,
      ...sentUps,
      ...visitors,
    ),
    reloads: ['ChatChannels', 'CommunityReceivedLikes', 'CommunitySentLikes', 'CommunityActivity'],
  },
  'pass-received-like': { changes: remove(...receivedLikes) },
  'pass-received-up': { changes: remove(...receivedUps) },
  'delete-sent-like': { changes: remove(...sentLikes) },
  'delete-sent-up': { changes: remove(...sentUps) },
  'pass-card': { changes: remove('MatchRecommendationData') },
  'rate-up': { changes: remove('MatchRatingCard', 'RatingDeck'), reloads: sentUps },
  'rate-down': { changes: remove('MatchRatingCard', 'RatingDeck') },
  unlock: { changes: everywhere(peopleListNames, 'unlock') },
  block: { changes: remove(...peopleListNames), reloads: namelessListNames },
  // The lists of posts are awaited by the page from which the author is hidden.
  hide: {
    changes: {},
    reloads: ['CommunityMyUpvotedPosts', 'CommunityPostVoters', 'CommunityCommentVoters'],
  },
};
