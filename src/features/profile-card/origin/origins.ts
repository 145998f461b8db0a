import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import type { UserProfileCardFunnel } from '@/core/profile/userProfileCardFunnel';

/** What a like or a rating from the card says of the place in which the card was opened. */
type Origin = {
  /** For the server. */
  likePath: string;
  /** For analytics, like the next. */
  likeSource: string;
  ratingSource: string;
};

const alike = (name: string): Origin => ({ likePath: name, likeSource: name, ratingSource: name });

const station = (name: string): Origin => ({ ...alike(name), ratingSource: 'station' });

const chat: Origin = { ...alike('etc'), ratingSource: 'chat' };

const theme = (category: string): Origin => ({
  ...alike('irregular_recommendation'),
  likeSource: category,
});

const origins: Record<UserProfileCardFunnel, Origin> = {
  recommendation: alike('recommendation'),
  'station-receive-like': station('profile_card_received_like'),
  'station-receive-rating': station('profile_card_received_up'),
  'station-send-like': station('profile_card_sent_like'),
  'station-send-rating': station('profile_card_sent_up'),
  profile_view: station('profile_card_profile_view'),
  nearby_neighborhood: theme('nearby_neighborhood'),
  nearby_area: theme('nearby_area'),
  currently_connect: theme('currently_connect'),
  recently_connect: theme('recently_connect'),
  recently_join: theme('recently_join'),
  high_attractive: theme('high_attractive'),
  personality_test_yasu: theme('personality_test_yasu'),
  personality_test_bdsm: theme('personality_test_bdsm'),
  taller_friend: theme('taller_friend'),
  'chat-list': chat,
  'chat-room': chat,
  nearby: alike('nearby'),
  explore: alike('explore'),
  community: alike('community'),
};

const elsewhere: Origin = { ...alike('etc'), ratingSource: 'others' };

const findOrigin = (from = ''): Origin =>
  Object.hasOwn(origins, from) ? origins[from as UserProfileCardFunnel] : elsewhere;

export const convertFunnelToLikePath = (from?: string) => findOrigin(from).likePath;
export const convertFunnelToLikeSource = (from?: string) => findOrigin(from).likeSource;
export const convertFunnelToRatingSource = (from?: string) => findOrigin(from).ratingSource;

const {
  STATION_SEND_LIKE,
  STATION_RECEIVE_LIKE,
  CHAT_ROOM_CHAT_LIST,
  CHAT_ROOM_CHAT_ROOM,
  COMMUNITY,
} = USER_PROFILE_CARD_FUNNEL;

/** Cards from these places offer no like. */
export const invalidSendLikeFunnelList: readonly string[] = [
  STATION_SEND_LIKE,
  CHAT_ROOM_CHAT_LIST,
  CHAT_ROOM_CHAT_ROOM,
  COMMUNITY,
];

export const invalidSendSpecialLikeFunnelList: readonly string[] = [
  CHAT_ROOM_CHAT_LIST,
  CHAT_ROOM_CHAT_ROOM,
  STATION_RECEIVE_LIKE,
  COMMUNITY,
];

export const invalidRatingFunnelList: readonly string[] = [
  CHAT_ROOM_CHAT_LIST,
  CHAT_ROOM_CHAT_ROOM,
];
