import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { getMbti } from '@/ui/components/getMbti';
import { MissingScreen } from '@/ui/components/MissingView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

import type { MbtiResult } from './buildMbtiResult';
import { MbtiChemiGraph } from './MbtiChemiGraph';
import { MbtiChemiList } from './MbtiChemiList';
import type { MbtiPurity } from './MbtiPurityDoughnut';
import { MbtiResultBackButton } from './MbtiResultBackButton';
import { MbtiResultCard } from './MbtiResultCard';
import { mbtiResultStyles } from './mbtiResultStyles';
import { MbtiResultTopFadeHeader } from './MbtiResultTopFadeHeader';
import { useTopFadeHeader } from './useTopFadeHeader';

type MbtiResultPageProps = {
  ref?: Ref<Animated.ScrollView>;
  result?: MbtiResult;
  /** The viewer's type, where it is marked among the others. */
  myMbti?: string;
  /** Without it, or at 0, there is no chart. */
  purity?: number;
  subMbti?: string;
  onClickSubMbti: MbtiPurity['onClickSubMbti'];
  /** What follows at the end of the page. */
  children?: ReactNode;
  /** What stays below the page. */
  footer?: ReactNode;
};

/** The page of a type outside the sign-up; empty for a type without texts or colours. */
export function MbtiResultPage({
  ref,
  result,
  myMbti,
  purity,
  subMbti,
  onClickSubMbti,
  children,
  footer,
}: MbtiResultPageProps) {
  const { top } = useSafeAreaInsets();
  const { onScroll, onCardLayout, headerStyle, groundStyle, activeIconStyle } = useTopFadeHeader({
    headerHeight: top + Size.Navigation.HeaderHeight,
  });

  useFocusedBackHandler(safeRouter.back);

  const look = result && mbtiResultStyles[result.mbti];
  if (!look) return <MissingScreen />;
  const { mbti, title, mbtiItems } = result;
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        ref={ref}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <MbtiResultCard
          mbti={mbti}
          result={result}
          hasTopNavigation
          onLayout={({ nativeEvent }) => onCardLayout(nativeEvent.layout.height)}
        />
        <MbtiChemiList mbti={mbti} mbtiItems={mbtiItems} myMbti={myMbti} />
        {purity ? (
          <MbtiChemiGraph
            mbti={mbti}
            subMbti={subMbti}
            purity={purity}
            onClickSubMbti={onClickSubMbti}
          />
        ) : null}
        {children}
      </Animated.ScrollView>
      {footer}
      <MbtiResultTopFadeHeader
        icon={getMbti(mbti, 20)?.smallIcon?.()}
        title={title}
        groundColor={look.color}
        groundStyle={groundStyle}
        headerStyle={headerStyle}
      />
      <MbtiResultBackButton
        baseColor={look.text}
        activeIconStyle={activeIconStyle}
        onPress={safeRouter.back}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: MirvoColor.PureWhite } });
