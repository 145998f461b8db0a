import { toLocalDateText } from '@/core/dates/serverTime';
import { envConfig } from '@/core/config/envConfig';
import type { Country } from '@/core/market';
import type { InitData } from '@/core/session';
import { convertAgeGroup } from '@/core/session/convertAgeGroup';
import type { ExperimentUser } from '@/platform/experiments';

/** What experiments are targeted by. */
export function toExperimentUser(
  { gateway, myProfile }: InitData,
  country: Country,
): ExperimentUser {
  const { userId, gender, age, attractiveScore, createdAt } = myProfile.data.profile;
  return {
    userID: String(userId),
    custom: {
      version_code_push: envConfig.APP_VERSION ?? 'unknown',
      app_version_code: envConfig.BUILD_NUMBER,
      account_status: gateway.data.userState,
      country,
      gender,
      age_group_kr: convertAgeGroup(age),
      attractive_score_norm: attractiveScore,
      created_at: toLocalDateText(createdAt),
    },
  };
}
