import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';

import type { MbtiTestResult } from './calculateMbtiTestResult';
import { MbtiTest } from './MbtiTest';

/** Takes the MBTI test and puts its result on the user's profile. */
export function MbtiTestAgainScreen() {
  const { t } = useTranslation();
  const { updateProfile } = useProfileMutation();
  /** A result that the server has refused; nobody wants to answer sixteen questions again. */
  const [unsaved, setUnsaved] = useState<MbtiTestResult>();
  const whenInFront = useWhenInFront();

  const save = async (result: MbtiTestResult) => {
    const { mbti, mbtiDetail } = result;
    try {
      await updateProfile.mutateAsync({ property: { mbti, mbtiDetail } });
    } catch {
      setUnsaved(result);
      return;
    }
    whenInFront(() =>
      safeRouter.dismissTo({
        pathname: ScreenName.MyPageMbtiScreen,
        params: { scrollToTop: 'true' },
      }),
    );
  };

  if (unsaved) {
    return (
      <Stack.View backButtonType="back">
        <StatusView.NetworkError
          description={t('테스트 결과를 저장하지 못했어요.t')}
          isLoading={updateProfile.isPending}
          onRetry={() => void save(unsaved)}
        />
      </Stack.View>
    );
  }
  return <MbtiTest onClose={safeRouter.back} onAnalyzingComplete={(result) => void save(result)} />;
}
