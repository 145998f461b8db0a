import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import type Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readFlag } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useMyProfile } from '@/core/session';
import { ContainedButton } from '@/ui/components/ContainedButton';
import { OutlinedButton } from '@/ui/components/OutlinedButton';

import { MbtiResultPage } from './MbtiResultPage';
import { useGoToSubMbti } from './useGoToSubMbti';
import { useMbtiResult } from './useMbtiResult';
import { useShareMyMbti } from './useShareMyMbti';
import { useViewMbtiResultLog } from './useViewMbtiResultLog';
import { withCopula } from './withCopula';

type MbtiResultMyPageScreenProps = {
  /** The user's stored type unless given. */
  mbti?: string;
  isSub?: boolean;
};

/** The user's own type, with the ways to take the test again and to share it. */
export function MbtiResultMyPageScreen({ mbti, isSub = false }: MbtiResultMyPageScreenProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { scrollToTop } = useScreenParams({ scrollToTop: readFlag });
  const scrollView = useRef<Animated.ScrollView>(null);
  const wasLeft = useRef(false);
  const share = useShareMyMbti();

  const { data, isFetching, refetch } = useMyProfile({ enabled: true, staleTime: 0 });
  const property = data?.data.profile.property;
  const type = mbti ?? property?.mbti;
  const shares = isSub ? undefined : property?.mbtiDetail?.type;
  const subMbti = shares?.sub?.[0];
  const purity = shares?.public?.[1];
  const result = useMbtiResult({ mbti: type, enabled: true });
  const goToSubMbti = useGoToSubMbti({ screenName: 'MyPageMbtiSubScreen', mbti: type, subMbti });

  useViewMbtiResultLog({ source: 'profile-edit', mbti: type, isMine: 'profile-edit' });

  useEffect(() => {
    if (!scrollToTop) return;
    scrollView.current?.scrollTo({ y: 0, animated: false });
    safeRouter.setParams({ scrollToTop: undefined });
  }, [scrollToTop]);

  // The test may have changed the type, or failed to.
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) void refetch();
      return () => {
        wasLeft.current = true;
      };
    }, [refetch]),
  );

  // Only what the server says now counts: the test may just have put a type there.
  const hasNoType = data !== undefined && !isFetching && !type;
  useFocusEffect(
    useCallback(() => {
      if (hasNoType) safeRouter.replace(ScreenName.MyPageMbtiTestAgainScreen);
    }, [hasNoType]),
  );

  if (!type) return null;

  const shareResult = () => {
    if (!result) return;
    const values = { mbti: type.toUpperCase(), title: withCopula(result.title) };
    void share({
      mbti: type,
      subMbti,
      purity,
      mbtiDescriptionValue: t(
        '난 {{mbti}} {{title}}라는데, 너는 어떤 유형일 지 궁금해🤔.t',
        values,
      ),
    });
  };

  return (
    <MbtiResultPage
      ref={scrollView}
      result={result}
      purity={purity}
      subMbti={subMbti}
      onClickSubMbti={goToSubMbti}
      footer={
        <View style={[styles.footer, { paddingBottom: bottom + 8 }]}>
          <ContainedButton size="large" onPress={shareResult}>
            {t('내 MBTI 결과 공유하기.t')}
          </ContainedButton>
        </View>
      }
    >
      <View style={styles.retake}>
        <OutlinedButton
          size="large"
          onPress={() => safeRouter.navigate(ScreenName.MyPageMbtiTestAgainScreen)}
        >
          {t('테스트 다시하기.t')}
        </OutlinedButton>
      </View>
    </MbtiResultPage>
  );
}

const styles = StyleSheet.create({
  retake: { paddingHorizontal: 16, paddingVertical: 24 },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});
