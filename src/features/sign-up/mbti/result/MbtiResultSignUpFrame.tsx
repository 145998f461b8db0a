import type { ReactNode } from 'react';
import { StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';

import type { MbtiResult } from '@/features/personality-tests/mbti/buildMbtiResult';
import { MbtiResultBackButton } from '@/features/personality-tests/mbti/MbtiResultBackButton';
import { MbtiResultCard } from '@/features/personality-tests/mbti/MbtiResultCard';
import { MbtiResultTopFadeHeader } from '@/features/personality-tests/mbti/MbtiResultTopFadeHeader';
import { ContainedButton } from '@/ui/components/ContainedButton';
import { getMbti } from '@/ui/components/getMbti';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { MirvoColor } from '@/ui/tokens/colors';

import { useMbtiResultSignUpScreen } from './useMbtiResultSignUpScreen';

type MovementEvents = Pick<
  ScrollViewProps,
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd'
>;

type MbtiResultSignUpFrameProps = {
  mbti: string;
  /** Leaves room for a bar above the card. */
  hasTopNavigation?: boolean;
  movementEvents?: MovementEvents;
  continueLabel: string;
  onContinue: () => void;
  onRetake: () => void;
  /** What the market shows between the card and the way to take the test again. */
  children: (result: MbtiResult) => ReactNode;
};

/** The result page of a new user's type; empty for a type without texts or colours. */
export function MbtiResultSignUpFrame({
  mbti,
  hasTopNavigation = false,
  movementEvents,
  continueLabel,
  onContinue,
  onRetake,
  children,
}: MbtiResultSignUpFrameProps) {
  const { t } = useTranslation();
  const { result, mbtiStyle, insets, ...page } = useMbtiResultSignUpScreen(mbti);
  if (!result || !mbtiStyle) return null;
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={page.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        {...movementEvents}
      >
        <MbtiResultCard
          mbti={mbti}
          result={result}
          hasTopNavigation={hasTopNavigation}
          onLayout={page.handleCardLayout}
        />
        {children(result)}
        <View style={styles.retake}>
          <OutlinedButton size="large" onPress={onRetake}>
            {t('테스트 다시하기.t')}
          </OutlinedButton>
        </View>
      </Animated.ScrollView>
      <View style={[styles.footer, { paddingBottom: insets.bottom + 8 }]}>
        <ContainedButton size="large" onPress={onContinue}>
          {continueLabel}
        </ContainedButton>
      </View>
      <MbtiResultTopFadeHeader
        icon={getMbti(mbti, 20)?.smallIcon?.()}
        title={result.title}
        groundColor={mbtiStyle.color}
        groundStyle={page.groundStyle}
        headerStyle={page.headerStyle}
      />
      <MbtiResultBackButton
        baseColor={mbtiStyle.text}
        activeIconStyle={page.activeIconStyle}
        onPress={page.handlePressBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: MirvoColor.White },
  retake: { marginTop: 16, paddingHorizontal: 16, paddingBottom: 16 },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});
