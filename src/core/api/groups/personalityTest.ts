/*
 * Reads the personality test results of one profile; the answer is a list, so callers must be
 * ready for none or several.
 */
import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';

export type PersonalityTestResult = {
  id: number;
  personalityTestId: number;
  personalityTestDetailId: number;
};

export const getPersonalityTestData = (client: HttpCalls) => ({
  getPersonalityTestResult: ({ profileId }: { profileId: number }) =>
    client.get<ApiBody<PersonalityTestResult[]>>(
      `/api/mirvo/personality-test/v1/profile/${profileId}`,
    ),
});
