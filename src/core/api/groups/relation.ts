import type { HttpCalls } from '../HttpCalls';
import { getCardLimits } from '../manRating';
import type { ApiBody, EmptyRecord, Market } from '../records/common';
import type {
  LikeAccepted,
  LikeRequest,
  LikeResponse,
  ProfileLock,
  RatingResponse,
  StationBody,
  UnlockOutcome,
} from '../records/relation';

type Target = { targetProfileId: number };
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
const receivedLikes = 'api/mirvo/relation/v2/station/receive-like';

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
    client.post<ApiBody<LikeResponse>>(`${relation}/like/${targetProfileId}/send`, {
      category,
      message,
      path,
      tags,
      targetNickname,
      sourceType,
      sourceId,
    }),
  postLikeAccept: ({
    targetProfileId,
    category,
    path,
  }: Target & Pick<LikeRequest, 'category' | 'path'>) =>
    client.post<ApiBody<LikeAccepted>>(`${relation}/like/${targetProfileId}/accept`, {
      category,
      path,
    }),

  postRating: ({ targetProfileId, ratingType, path, score, isQaCard }: Rating) =>
    client.post<ApiBody<RatingResponse>>(`${relation}/rating/${targetProfileId}/${ratingType}`, {
      path,
      score,
      isQaCard,
    }),
  postRatingMan: ({
    targetProfileId,
    ratingType,
    path,
    score,
    isQaCard,
    country,
  }: Rating & { country: Market }) =>
    client.post<ApiBody<RatingResponse>>(`${relation}/rating/${targetProfileId}/${ratingType}`, {
      path,
      score,
      isQaCard,
      cardLimits: getCardLimits(country),
    }),

  putProfileView: ({ targetProfileId, path }: Target & { path?: string }) =>
    client.put<Done>(`${relation}/profile-view/${targetProfileId}${path ? `?path=${path}` : ''}`),
  deleteProfileLock: ({
    profileId,
    feature,
    featureId,
  }: Pick<ProfileLock, 'feature' | 'featureId'> & { profileId: number }) =>
    client.delete<ApiBody<UnlockOutcome>>(`${relation}/profile-lock/${profileId}`, {
      data: { feature, featureId },
    }),

  getStationReceiveLike: () => client.get<StationBody>(receivedLikes),
  getStationReceiveLikeMore: (params: {
    likePageNumber?: number;
    specialLikePageNumber?: number;
  }) => client.get<StationBody>(`${receivedLikes}/more`, { params }),
  getStationReceiveRating: () => client.get<StationBody>(`${station}/receive-rating`),
  getStationReceiveRatingMore: (params: Page) =>
    client.get<StationBody>(`${station}/receive-rating/more`, { params }),
  getStationSendLike: () => client.get<StationBody>(`${station}/send-like`),
  getStationSendLikeMore: (params: Page) =>
    client.get<StationBody>(`${station}/send-like/more`, { params }),
  getStationSendRating: () => client.get<StationBody>(`${station}/send-rating`),
  getStationSendRatingMore: (params: Page) =>
    client.get<StationBody>(`${station}/send-rating/more`, { params }),

  deleteStationReceiveLike: ({ id }: Entry) => client.delete<Done>(`${station}/receive-like/${id}`),
  deleteStationReceiveRating: ({ id }: Entry) =>
    client.delete<Done>(`${station}/receive-rating/${id}`),
  deleteStationSendLike: ({ id }: Entry) => client.delete<Done>(`${station}/send-like/${id}`),
  deleteStationSendRating: ({ id }: Entry) => client.delete<Done>(`${station}/send-rating/${id}`),

  getProfileView: (params?: { lastId?: number }) =>
    client.get<StationBody>(`${station}/profile-view`, { params }),
  deleteProfileView: ({ targetProfileId }: Target) =>
    client.delete<Done>(`${station}/profile-view/${targetProfileId}`),
});
