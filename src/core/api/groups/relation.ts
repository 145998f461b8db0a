/*
 * Sends and accepts likes, rates people, opens locked profiles and keeps the lists of whom the
 * user has met. The writes differ in what a lost answer means. Ratings and deletions may be sent
 * again, while likes and unlocking are first looked up, because a second one could cost points or
 * fail misleadingly. Likes from the board are looked up among the board's own requests, others in
 * the relation shown on the person's profile. The key lists below say which cached lists a write
 * may have made stale.
 */
import { peopleCore, ratingCore } from '../answerCores';
import type { HttpCalls, WriteOptions } from '../HttpCalls';
import { repeatable, repeating } from '../lostAnswer';
import { getCardLimits } from '../manRating';
import type { ApiBody, EmptyRecord, Market } from '../records/common';
import type { RelationRecord } from '../records/person';
import type { UserProfileBody } from '../records/profile';
import type {
  LikeRequest,
  LikeResponse,
  ProfileLock,
  RatingResponse,
  StationBody,
  UnlockOutcome,
} from '../records/relation';
import { getCommunityData } from './community';

type Target = { targetProfileId: number };
/**
 * The id of a list entry, not of a person. Likes and ratings are deleted by it, visitors by
 * `targetProfileId`.
 */
type Entry = { id: number };
type Page = { page?: number };

type Rating = Target & {
  ratingType: 'up' | 'down';
  path?: string;
  score?: number;
  isQaCard?: boolean;
};

type Done = ApiBody<EmptyRecord>;

const relation = 'api/mirvo/relation/v1';
const station = `${relation}/station`;
/**
 * Received likes are read from v2, but deleted through the v1 `station` address.
 */
const receivedLikes = 'api/mirvo/relation/v2/station/receive-like';

/**
 * The first page and the further pages are cached under separate keys, so a change has to name
 * both. The same holds for the pairs below.
 */
const receivedLikeLists = ['StationReceiveLike', 'StationReceiveLikeMore'] as const;
const receivedRatingLists = ['StationReceiveRating', 'StationReceiveRatingMore'] as const;
const sentLikeLists = ['StationSendLike', 'StationSendLikeMore'] as const;
const sentRatingLists = ['StationSendRating', 'StationSendRatingMore'] as const;
const visitorLists = ['StationProfileView', 'StationProfileViewMore'] as const;

/** Whoever is liked, befriended or blocked comes into one of them and leaves others. */
export const listsOfMet = [
  ...receivedLikeLists,
  ...receivedRatingLists,
  ...sentLikeLists,
  ...sentRatingLists,
  ...visitorLists,
  'ChatChannels',
] as const;

/** The earlier call has told what it earned, and nobody has heard it. */
const ratedBefore: WriteOptions<ApiBody<RatingResponse>> = {
  core: ratingCore,
  ...repeating,
  answerIfDone: { data: { earnedPoints: [] } },
  changes: sentRatingLists,
};

/**
 * Serves both ways of learning that the profile is open already: the look-up and a refusal that
 * says "already done".
 */
const unlocked: ApiBody<UnlockOutcome> = { data: { state: 'unlock' } };

type SentLike = Target & Pick<LikeRequest, 'category'>;

/** Requests from the board carry this path. */
const boardPath = 'community';

/** How the user and the person stand to each other now. */
async function getRelationTo(client: HttpCalls, profileId: number) {
  // Reads the profile afresh from the server instead of the cache, which can't know what became of
  // the write. The result may be undefined, so callers have to allow for that.
  const { data } = await client.get<UserProfileBody>(`/api/mirvo/user/v1/profile/${profileId}`);
  return data.relation;
}

/** What the server would have answered to a like that stands between the two now. */
function findSentLike(
  { relation, data }: Partial<RelationRecord> = {},
  { targetProfileId, category }: SentLike,
): ApiBody<LikeResponse> | undefined {
  // Who answers a like with a like becomes a friend.
  if (relation === 'connection') return { data: { id: 0, category, type: 'connected' } };
  // Person and category must both match, as a like of another category is a different purchase. A
  // like with the board's path is passed over: otherwise an earlier board request could pass for a
  // like from elsewhere that was never carried out.
  const sent = data?.likes?.find(
    (like) =>
      like.targetProfileId === targetProfileId &&
      like.category === category &&
      like.path !== boardPath,
  );
  // Without a match this gives undefined, which tells the caller that the like wasn't carried out.
  return sent && { data: { ...sent, type: 'sent' } };
}

/** The board alone knows of its requests: what stands between the two elsewhere says nothing of them. */
async function findBoardRequest(
  client: HttpCalls,
  { targetProfileId, category }: SentLike,
): Promise<ApiBody<LikeResponse> | undefined> {
  // A failure here isn't caught. It must not turn into undefined, since that would mean "not
  // carried out" and allow a second payment.
  const { data } = await getCommunityData(client).getSentLikes({});
  const sent = data.items.find(
    (like) => like.profileId === targetProfileId && like.category === category,
  );
  // Puts the board's entry into the shape of a like's answer: `likeId` becomes `id`, and a null
  // message becomes undefined.
  return (
    sent && {
      data: { id: sent.likeId, category, message: sent.message ?? undefined, type: 'sent' },
    }
  );
}

export const getRelationData = (client: HttpCalls) => ({
  postLikeSend: ({
    targetProfileId,
    category,
    message,
    path,
    tags,
    targetNickname,
    sourceType,
    sourceId,
  }: Target & LikeRequest) =>
    client.post<ApiBody<LikeResponse>>(
      `${relation}/like/${targetProfileId}/send`,
      {
        category,
        message,
        path,
        tags,
        targetNickname,
        sourceType,
        sourceId,
      },
      {
        lostAnswer: 'paid',
        // Another press may come from another screen, or bring other words.
        asksFor: { category, isOnBoard: path === boardPath },
        changes: path === boardPath ? ['CommunitySentLikes'] : listsOfMet,
        // Chooses the same side as `changes` and `asksFor` above; the three have to agree. A
        // request with path "community" is sought on the board, and one with any other path, or
        // none, in the relation between the two.
        lookUp: async () =>
          path === boardPath
            ? findBoardRequest(client, { targetProfileId, category })
            : findSentLike(await getRelationTo(client, targetProfileId), {
                targetProfileId,
                category,
              }),
      },
    ),
  postLikeAccept: ({
    targetProfileId,
    category,
    path,
  }: Target & Pick<LikeRequest, 'category' | 'path'>) =>
    client.post<Done>(
      `${relation}/like/${targetProfileId}/accept`,
      {
        category,
        path,
      },
      {
        lostAnswer: 'look-up',
        changes: [...listsOfMet, 'CommunityReceivedLikes', 'CommunitySentLikes'],
        // "Not found" may also mean that the like has been taken back.
        lookUp: async () => {
          // Only a friendship proves that the like was accepted. Any other relation gives
          // undefined, so that "not found" for a like taken back remains a failure.
          const now = await getRelationTo(client, targetProfileId);
          return now?.relation === 'connection' ? { data: {} } : undefined;
        },
      },
    ),

  // A rating that turns out to have been given already succeeds with no earned points, so callers
  // must cope with an empty list.
  postRating: ({ targetProfileId, ratingType, path, score, isQaCard }: Rating) =>
    client.post<ApiBody<RatingResponse>>(
      `${relation}/rating/${targetProfileId}/${ratingType}`,
      {
        path,
        score,
        isQaCard,
      },
      ratedBefore,
    ),
  // Same address and same handling as `postRating`, with the limits for the country added to the
  // body.
  postRatingMan: ({
    targetProfileId,
    ratingType,
    path,
    score,
    isQaCard,
    country,
  }: Rating & { country: Market }) =>
    client.post<ApiBody<RatingResponse>>(
      `${relation}/rating/${targetProfileId}/${ratingType}`,
      {
        path,
        score,
        isQaCard,
        cardLimits: getCardLimits(country),
      },
      ratedBefore,
    ),

  // With no path, or an empty one, the query string is left off altogether.
  putProfileView: ({ targetProfileId, path }: Target & { path?: string }) =>
    client.put<Done>(
      `${relation}/profile-view/${targetProfileId}${path ? `?path=${path}` : ''}`,
      undefined,
      repeatable,
    ),
  /** Costs points. `isOpen` asks whether the profile is open now. */
  deleteProfileLock: (
    {
      profileId,
      feature,
      featureId,
    }: Pick<ProfileLock, 'feature' | 'featureId'> & { profileId: number },
    isOpen: () => Promise<boolean>,
  ) =>
    client.delete<ApiBody<UnlockOutcome>>(`${relation}/profile-lock/${profileId}`, {
      data: { feature, featureId },
      lostAnswer: 'paid',
      // `isOpen` should reject when it can't find out. Answering false would say that nothing was
      // paid, and the next press would pay again.
      lookUp: async () => ((await isOpen()) ? unlocked : undefined),
      answerIfDone: unlocked,
    }),

  getStationReceiveLike: () => client.get<StationBody>(receivedLikes, { core: peopleCore }),
  // Likes and special likes are paged separately, so this takes two page numbers where the other
  // lists take one.
  getStationReceiveLikeMore: (params: {
    likePageNumber?: number;
    specialLikePageNumber?: number;
  }) => client.get<StationBody>(`${receivedLikes}/more`, { core: peopleCore, params }),
  getStationReceiveRating: () =>
    client.get<StationBody>(`${station}/receive-rating`, { core: peopleCore }),
  getStationReceiveRatingMore: (params: Page) =>
    client.get<StationBody>(`${station}/receive-rating/more`, { core: peopleCore, params }),
  getStationSendLike: () => client.get<StationBody>(`${station}/send-like`, { core: peopleCore }),
  getStationSendLikeMore: (params: Page) =>
    client.get<StationBody>(`${station}/send-like/more`, { core: peopleCore, params }),
  getStationSendRating: () =>
    client.get<StationBody>(`${station}/send-rating`, { core: peopleCore }),
  getStationSendRatingMore: (params: Page) =>
    client.get<StationBody>(`${station}/send-rating/more`, { core: peopleCore, params }),

  deleteStationReceiveLike: ({ id }: Entry) =>
    client.delete<Done>(`${station}/receive-like/${id}`, {
      ...repeatable,
      changes: receivedLikeLists,
    }),
  deleteStationReceiveRating: ({ id }: Entry) =>
    client.delete<Done>(`${station}/receive-rating/${id}`, {
      ...repeatable,
      changes: receivedRatingLists,
    }),
  deleteStationSendLike: ({ id }: Entry) =>
    client.delete<Done>(`${station}/send-like/${id}`, { ...repeatable, changes: sentLikeLists }),
  deleteStationSendRating: ({ id }: Entry) =>
    client.delete<Done>(`${station}/send-rating/${id}`, {
      ...repeatable,
      changes: sentRatingLists,
    }),

  // Pages by the last id seen, unlike the likes and ratings, which count pages.
  getProfileView: (params?: { lastId?: number }) =>
    client.get<StationBody>(`${station}/profile-view`, { core: peopleCore, params }),
  deleteProfileView: ({ targetProfileId }: Target) =>
    client.delete<Done>(`${station}/profile-view/${targetProfileId}`, {
      ...repeatable,
      changes: visitorLists,
    }),
});
