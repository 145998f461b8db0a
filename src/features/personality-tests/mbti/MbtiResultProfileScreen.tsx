import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMyProfile, useUserProfile } from '@/core/session';

import { MbtiResultPage } from './MbtiResultPage';
import { useGoToSubMbti } from './useGoToSubMbti';
import { useMbtiResult } from './useMbtiResult';
import { useViewMbtiResultLog } from './useViewMbtiResultLog';

type MbtiResultProfileScreenProps = {
  mbti: string;
  isSub: boolean;
  /** Whose type it is; the community doesn't tell. */
  profileId?: number;
  from?: string;
};

/** Another person's type, and how it gets on with the user's own. */
export function MbtiResultProfileScreen({
  mbti,
  isSub,
  profileId,
  from = '',
}: MbtiResultProfileScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const result = useMbtiResult({ mbti, enabled: true });
  const { data: me } = useMyProfile();
  const { data: viewed } = useUserProfile(profileId ?? 0, { enabled: profileId !== undefined });
  const shares = isSub ? undefined : viewed?.data.profile.property.mbtiDetail?.type;
  const subMbti = shares?.sub?.[0];
  const goToSubMbti = useGoToSubMbti({ screenName: 'ProfileMbtiSubScreen', mbti, subMbti });

  useViewMbtiResultLog({ source: from, mbti, isMine: '' });

  return (
    <MbtiResultPage
      result={result}
      myMbti={me?.data.profile.property.mbti}
      purity={shares?.public?.[1]}
      subMbti={subMbti}
      onClickSubMbti={goToSubMbti}
    >
      <View style={{ height: bottom + 8 }} />
    </MbtiResultPage>
  );
}
