import type { SettingChange, SettingType } from '@/core/api/records/setting';

/** Settings that analytics knows as properties of the user. */
const userProperties: Partial<Record<SettingType, string>> = {
  isIntroduceActive: 'is_introduce_active',
  newMessageConnection: 'is_agree_message_notice',
  receiveRatingUp: 'is_agree_receive_up',
  receiveLike: 'is_agree_receive_like',
  profileView: 'is_agree_profile_view_notice',
  nearbyNeighborhood: 'is_agree_irregular_recommendation_nearby_neighborhood',
  recentlyConnect: 'is_agree_irregular_recommendation_recently_connect',
  recentlyJoin: 'is_agree_irregular_recommendation_recently_join',
  highAttractive: 'is_agree_irregular_recommendation_hight_attractive',
  personalityTestYasu: 'is_agree_irregular_recommendation_personality_test_yasu',
  marketingConsent: 'is_agree_marketing_receive_notice',
};

const everythingOff = Object.fromEntries(
  Object.values(userProperties).map((property) => [property, false]),
);

/** What an accepted change means to analytics; nothing for a setting that it doesn't follow. */
export function getSettingProperties({
  type,
  value,
}: SettingChange): Record<string, boolean> | undefined {
  if (type === 'notificationOff') return everythingOff;
  const property = userProperties[type];
  return property ? { [property]: value } : undefined;
}
