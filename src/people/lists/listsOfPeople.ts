import type { InfiniteData } from '@tanstack/react-query';

import type { QueryKeyName } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { CommunityLikeRecord, CommunityPage } from '@/core/api/records/community';
import type { RatingCards, RecommendationDeck } from '@/core/api/records/match';
import type { IrregularTheme } from '@/core/api/records/recommendation';
import type { StationBody, StationEntry } from '@/core/api/records/relation';

import { createPeopleList } from './peopleList';
import type { PeopleList } from './peopleList';

/** A page that people have been taken off. On the server those behind them have moved up. */
type StationPage = StationBody & { hasGap?: boolean };
export type StationPages = InfiniteData<StationPage, unknown>;

type Card = { profileId: number; isProfileUnlock: boolean };
type Cards<Item> = { cards: Item[] };

const open = <Lock extends { isProfileUnlock?: boolean }>(lock: Lock): Lock => ({
  ...lock,
  isProfileUnlock: true,
});

const stationEntry = {
  profileIdOf: ({ profile }: StationEntry) => profile.id,
  markSpark: (entry: StationEntry): StationEntry => ({
    ...entry,
    relation: { relation: 'like', ...entry.relation, subRelation: 'send_special_like' },
  }),
  unlock: (entry: StationEntry): StationEntry => ({
    ...entry,
    ...(entry.ratings && { ratings: entry.ratings.map(open) }),
    ...(entry.profileView && { profileView: entry.profileView.map(open) }),
  }),
};

/** The number of visitors, which each page tells, goes with those who are taken out. */
function editStationPages(
  pages: StationPage[],
  edit: (entries: StationEntry[], page: number) => StationEntry[],
): StationPage[] {
  const edited = pages.map(({ data }, index) => edit(data, index));
  const growth = edited.flat().length - pages.flatMap(({ data }) => data).length;
  return pages.map((page, index) => {
    const data = edited[index] ?? [];
    const { meta } = page;
    const profileViewCount = meta?.profileViewCount;
    return {
      ...page,
      data,
      ...(profileViewCount !== undefined && {
        meta: { ...meta, profileViewCount: profileViewCount + growth },
      }),
      ...(data.length < page.data.length && { hasGap: true }),
    };
  });
}

const shortStationList = createPeopleList<StationPage, StationEntry>({
  ...stationEntry,
  editPages: (body, edit) => editStationPages([body], edit)[0] ?? body,
});

const fullStationList = createPeopleList<StationPages, StationEntry>({
  ...stationEntry,
  editPages: (list, edit) => ({ ...list, pages: editStationPages(list.pages, edit) }),
});

const cardPages = createPeopleList<InfiniteData<ApiBody<Cards<Card>>>, Card>({
  profileIdOf: ({ profileId }) => profileId,
  unlock: open,
  editPages: (list, edit) => ({
    ...list,
    pages: list.pages.map((page, index) => ({
      ...page,
      data: { ...page.data, cards: edit(page.data.cards, index) },
    })),
  }),
});

const dayCards = createPeopleList<RecommendationDeck, RecommendationDeck['orderItem'][number]>({
  profileIdOf: ({ type, data }) => (type === 'recommendation_card' ? data.profileId : undefined),
  editPages: (deck, edit) => ({ ...deck, orderItem: edit(deck.orderItem, 0) }),
});

const themeCards = createPeopleList<IrregularTheme, IrregularTheme['cards'][number]>({
  profileIdOf: ({ id }) => id,
  unlock: open,
  editPages: (theme, edit) => ({ ...theme, cards: edit(theme.cards, 0) }),
});

type RatingBatch = { ratingData: ApiBody<RatingCards> };

const ratingBatch = createPeopleList<RatingBatch, RatingCards['cards'][number]>({
  profileIdOf: ({ profileId }) => profileId,
  editPages: (batch, edit) => {
    const { data } = batch.ratingData;
    return {
      ...batch,
      ratingData: { ...batch.ratingData, data: { ...data, cards: edit(data.cards, 0) } },
    };
  },
});

type RatingEntry = { type: string; data: { profileId?: number } };

/** A card that is leaving has been rated already. */
const ratingDeck = createPeopleList<{ waiting: readonly RatingEntry[] }, RatingEntry>({
  profileIdOf: ({ data }) => data.profileId,
  editPages: (deck, edit) => ({ ...deck, waiting: edit([...deck.waiting], 0) }),
});

/** Until the receiver has opened the sender's profile, nothing done to a face may find its request here. */
const communityRequests = createPeopleList<
  InfiniteData<ApiBody<CommunityPage<CommunityLikeRecord>>>,
  CommunityLikeRecord
>({
  profileIdOf: ({ profileId, isViewed }) => (isViewed ? profileId : undefined),
  editPages: (list, edit) => ({
    ...list,
    pages: list.pages.map((page, index) => {
      const items = edit(page.data.items, index);
      const { totalCount } = page.data;
      const gone = page.data.items.length - items.length;
      return {
        ...page,
        data: {
          ...page.data,
          items,
          ...(totalCount !== undefined && { totalCount: totalCount - gone }),
        },
      };
    }),
  }),
});

type Channel = { partner: { profileId?: number } };

const chats = createPeopleList<InfiniteData<{ channels: Channel[] }>, Channel>({
  profileIdOf: ({ partner }) => partner.profileId,
  editPages: (list, edit) => ({
    ...list,
    pages: list.pages.map((page, index) => ({ ...page, channels: edit(page.channels, index) })),
  }),
});

/** Shows people or their words without telling whose they are: only the server can take them out. */
const NAMELESS = 'nameless';

/** Holds nobody but the user, or people whom the user has chosen to look at. */
const NOBODY = 'nobody';

/**
 * Says of everything that the app caches whether it lists people, and how to reach them there. What users
 * do to each other finds its way into all lists through this table.
 */
export const listsOfPeople = {
  MatchRecommendationData: dayCards,
  RecommendationIrregularData: themeCards,
  ExploreMatchTagCardList: cardPages,
  NearbyCardList: cardPages,
  MatchRatingCard: ratingBatch,
  RatingDeck: ratingDeck,

  StationReceiveLike: shortStationList,
  StationReceiveLikeMore: fullStationList,
  StationReceiveRating: shortStationList,
  StationReceiveRatingMore: fullStationList,
  StationSendLike: shortStationList,
  StationSendLikeMore: fullStationList,
  StationSendRating: shortStationList,
  StationSendRatingMore: fullStationList,
  StationProfileView: shortStationList,
  StationProfileViewMore: fullStationList,

  ChatChannels: chats,
  CommunityReceivedLikes: communityRequests,
  CommunitySentLikes: communityRequests,

  CommunityPostList: NAMELESS,
  CommunityMyUpvotedPosts: NAMELESS,
  CommunityPostDetail: NAMELESS,
  CommunityCommentList: NAMELESS,
  CommunityCommentReplies: NAMELESS,
  CommunityPostVoters: NAMELESS,
  CommunityCommentVoters: NAMELESS,
  CommunityActivity: NAMELESS,
  ExploreTagRankList: NAMELESS,
  NearbyHexList: NAMELESS,

  UserProfile: NOBODY,
  PersonalityTestResult: NOBODY,

  AuthGateway: NOBODY,
  StoreTransactionHistory: NOBODY,
  StoreBalances: NOBODY,
  StoreExpiringBalances: NOBODY,
  StoreConsumableItem: NOBODY,
  ConsumableProductDetail: NOBODY,
  SubscriptionProductDetail: NOBODY,
  StoreSubscriptionStatus: NOBODY,
  StoreSubscriptionPlan: NOBODY,
  NotificationPermission: NOBODY,
  LocationPermission: NOBODY,
  IosTrackingPermission: NOBODY,
  QuestionList: NOBODY,
  Religion: NOBODY,
  resource: NOBODY,
  QuestionMetadata: NOBODY,
  QuestionCount: NOBODY,
  NotificationMessage: NOBODY,
  MyProfile: NOBODY,
  UserSetting: NOBODY,
  NearbyBadge: NOBODY,
  IrregularMenuData: NOBODY,
  ExploreTagSearchList: NOBODY,
  ExploreTagBadge: NOBODY,
  Maintenance: NOBODY,
  getBadge: NOBODY,
  IdentityVerification: NOBODY,
  ChatChannelStatus: NOBODY,
  ChatRoomChannel: NOBODY,
  ChatConnection: NOBODY,
  ChatMessages: NOBODY,
  ChatProfiles: NOBODY,
  ChatUnreadCount: NOBODY,
  ChatUnreadCountFetched: NOBODY,
  CommunityUser: NOBODY,
  CommunityMetadata: NOBODY,
  CommunityMyPostList: NOBODY,
  CommunityMyCommentList: NOBODY,
  CommunityBadge: NOBODY,
  CommunitySuspensionCheck: NOBODY,
  ratingCardLimit: NOBODY,
  'minimum-supported-version': NOBODY,
  'one-time-token': NOBODY,
  WEB_VERSION: NOBODY,
  ACCOUNT_SETTING: NOBODY,
  media: NOBODY,
} as const satisfies Record<QueryKeyName, PeopleList | typeof NAMELESS | typeof NOBODY>;

/** The names of the lists in which a person can be found. */
export type PeopleListName = {
  [Name in QueryKeyName]: (typeof listsOfPeople)[Name] extends PeopleList ? Name : never;
}[QueryKeyName];

const names = Object.keys(listsOfPeople) as QueryKeyName[];

const isFindable = (name: QueryKeyName): name is PeopleListName =>
  typeof listsOfPeople[name] === 'object';

export const peopleListNames = names.filter(isFindable);
export const namelessListNames = names.filter((name) => listsOfPeople[name] === NAMELESS);
