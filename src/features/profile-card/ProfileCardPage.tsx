import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { safeRouter } from '@/core/navigation/safeRouter';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ProfileCardDetail } from './detail/createProfileCardDetail';
import { ProfileCardHeader } from './hero/ProfileCardHeader';
import { useProfileCardHeaderFade } from './hero/useProfileCardHeaderFade';

type HeaderFade = ReturnType<typeof useProfileCardHeaderFade>;

type ProfileCardPageProps = {
  detail: Pick<ProfileCardDetail, 'firstImage' | 'nickname'>;
  onPressMore?: () => void;
  onReachBottom?: () => void;
  hero: (styles: HeaderFade['hero']) => ReactNode;
  /** The buttons over the lower edge, which report their height. */
  footer: (onLayout: (height: number) => void) => ReactNode;
  children: ReactNode;
};

/** Photo, header, content and buttons of a card, whosever it is. */
export function ProfileCardPage({
  detail,
  onPressMore,
  onReachBottom,
  hero,
  footer,
  children,
}: ProfileCardPageProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  const fade = useProfileCardHeaderFade({ onReachBottom });
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={fade.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: footerHeight + 16 }}
      >
        {hero(fade.hero)}
        {children}
      </Animated.ScrollView>
      {footer(setFooterHeight)}
      <ProfileCardHeader
        backgroundStyle={fade.backgroundStyle}
        activeIconStyle={fade.activeIconStyle}
        centerStyle={fade.centerStyle}
        titleStyle={fade.titleStyle}
        gradientStyle={fade.gradientStyle}
        thumbnailPath={detail.firstImage}
        nickname={detail.nickname}
        onPressBack={safeRouter.back}
        onPressMore={onPressMore}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: MirvoColor.PureWhite } });
