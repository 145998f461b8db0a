import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { mbtiResultStyles } from '@/features/personality-tests/mbti/mbtiResultStyles';
import { useMbtiResult } from '@/features/personality-tests/mbti/useMbtiResult';
import { useTopFadeHeader } from '@/features/personality-tests/mbti/useTopFadeHeader';
import { useViewMbtiResultLog } from '@/features/personality-tests/mbti/useViewMbtiResultLog';
import { Size } from '@/ui/tokens/sizes';

/** What the result pages of both markets show of a type, and how their header fades in. */
export function useMbtiResultSignUpScreen(mbti: string) {
  const insets = useSafeAreaInsets();
  const result = useMbtiResult({ mbti, enabled: false });
  const { onCardLayout, ...header } = useTopFadeHeader({
    headerHeight: insets.top + Size.Navigation.HeaderHeight,
  });
  useViewMbtiResultLog({ source: 'sign-up', mbti, isMine: 'sign-up' });

  return {
    ...header,
    result,
    mbtiStyle: mbtiResultStyles[mbti],
    insets,
    handlePressBack: safeRouter.back,
    handleCardLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      onCardLayout(nativeEvent.layout.height),
  };
}
