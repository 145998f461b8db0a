import { readId, readText, type RouteParams } from '@/core/navigation/routeParams';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { MbtiResultMyPageScreen } from './MbtiResultMyPageScreen';
import { MbtiResultProfileScreen } from './MbtiResultProfileScreen';

/** A type that stands beside the main one. */
function readSubType(params: RouteParams) {
  const mbti = readText(params.mbti);
  return mbti && { mbti, isSub: true };
}

function readProfileType(params: RouteParams) {
  const mbti = readText(params.mbti);
  const from = readText(params.from);
  return mbti && from && { mbti, from, profileId: readId(params.profileId), isSub: false };
}

export const MyPageMbtiScreen = () => <MbtiResultMyPageScreen />;

export const MyPageMbtiSubScreen = withRouteParams(readSubType, MbtiResultMyPageScreen);

export const ProfileMbtiScreen = withRouteParams(readProfileType, MbtiResultProfileScreen);

export const ProfileMbtiSubScreen = withRouteParams(readSubType, MbtiResultProfileScreen);
