/** The places from which a profile card is opened. */
export const USER_PROFILE_CARD_FUNNEL = {
  HOME_TAB_RECOMMENDATION: 'recommendation',
  STATION_RECEIVE_LIKE: 'station-receive-like',
  STATION_RECEIVE_RATING: 'station-receive-rating',
  STATION_SEND_LIKE: 'station-send-like',
  STATION_SEND_RATING: 'station-send-rating',
  PROFILE_VIEW: 'profile_view',
  IRREGULAR_PICK_NEARBY_NEIGHBORHOOD: 'nearby_neighborhood',
  IRREGULAR_PICK_NEARBY_AREA: 'nearby_area',
  IRREGULAR_PICK_CURRENTLY_CONNECT: 'currently_connect',
  IRREGULAR_PICK_RECENTLY_CONNECT: 'recently_connect',
  IRREGULAR_PICK_RECENTLY_JOIN: 'recently_join',
  IRREGULAR_PICK_HIGH_ATTRACTIVE: 'high_attractive',
  IRREGULAR_PICK_PERSONALITY_TEST_YASU: 'personality_test_yasu',
  IRREGULAR_PICK_PERSONALITY_TEST_BDSM: 'personality_test_bdsm',
  IRREGULAR_PICK_TALLER_FRIEND: 'taller_friend',
  CHAT_ROOM_CHAT_LIST: 'chat-list',
  CHAT_ROOM_CHAT_ROOM: 'chat-room',
  NEARBY: 'nearby',
  EXPLORE: 'explore',
  COMMUNITY: 'community',
} as const;

export type UserProfileCardFunnel =
  (typeof USER_PROFILE_CARD_FUNNEL)[keyof typeof USER_PROFILE_CARD_FUNNEL];
