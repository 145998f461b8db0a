import type { EventProperties } from '@/core/analytics';
import type { UserSetting } from '@/core/api/records/setting';
import type { AppVersion } from '@/core/config/useAppVersion';
import { toLocalDateText } from '@/core/dates/serverTime';
import type { InitData } from '@/core/session';
import { convertAgeGroup } from '@/core/session/convertAgeGroup';

/** What analytics knows of a member, from their profile. */
export function getProfileProperties({ gateway, myProfile }: InitData): EventProperties {
  const { profile, verification } = myProfile.data;
  const [liveness] = verification;
  return {
    account_status: gateway.data.userState,
    ...(liveness && { liveness_verification_state: liveness.state }),
    num_of_profile_images: profile.images.length,
    num_of_prompt: profile.property.promptAnswers?.length ?? 0,
    attractive_score_norm: profile.attractiveScore,
    preferred_gender: profile.preference?.genders,
    nickname: profile.nickname,
    country: profile.country,
    current_country: profile.currentCountry,
    attractive_score_original: profile.attractiveScore,
    age_group_kr: convertAgeGroup(profile.age),
    age_kr: profile.age,
    user_id: profile.userId,
    gender: profile.gender,
    mbti: profile.property.mbti,
    is_introduce_active: profile.isIntroduceActive,
    created_at: toLocalDateText(profile.createdAt),
  };
}

type DeviceFacts = {
  setting: UserSetting;
  version: AppVersion;
  isAgreeLocationPermission: boolean;
  isAgreeNotificationPermission: boolean;
};

/** What changes seldom, and goes out with a session's first set alone. */
export function getDeviceProperties(facts: DeviceFacts): EventProperties {
  const { setting, version } = facts;
  return {
    is_agree_message_notice: setting.newMessageConnection,
    is_agree_receive_up: setting.receiveRatingUp,
    is_agree_receive_like: setting.receiveLike,
    is_agree_profile_view_notice: setting.profileView,
    is_agree_irregular_recommendation_nearby_neighborhood: setting.nearbyNeighborhood,
    is_agree_irregular_recommendation_recently_connect: setting.recentlyConnect,
    is_agree_irregular_recommendation_recently_join: setting.recentlyJoin,
    is_agree_irregular_recommendation_hight_attractive: setting.highAttractive,
    is_agree_irregular_recommendation_personality_test_yasu: setting.personalityTestYasu,
    is_agree_marketing_receive_notice: setting.marketingConsent,
    is_agree_sync_location: setting.syncLocation,
    version_web: version.webVersion,
    version_code_push: version.appVersion,
    app_version_code: version.buildNumber,
    is_agree_location_permission: facts.isAgreeLocationPermission,
    is_agree_notification_permission: facts.isAgreeNotificationPermission,
  };
}

/** Whether two sets say the same, list members included. */
export function areSameProperties(a: EventProperties, b: EventProperties): boolean {
  const names = new Set([...Object.keys(a), ...Object.keys(b)]);
  return [...names].every((name) => JSON.stringify(a[name]) === JSON.stringify(b[name]));
}
