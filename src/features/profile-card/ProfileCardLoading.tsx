import { StyleSheet, View } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileCardHeader } from './hero/ProfileCardHeader';
import { ProfileCardSkeleton } from './sections/ProfileCardSkeleton';

const hidden = { opacity: 0 };
const shown = { opacity: 1 };

/** Stands until the profile is there. The way back is open. */
export const ProfileCardLoading = () => (
  <View style={styles.page}>
    <ProfileCardSkeleton />
    <ProfileCardHeader
      backgroundStyle={hidden}
      activeIconStyle={shown}
      centerStyle={hidden}
      gradientStyle={hidden}
      isGradientVisible={false}
      onPressBack={safeRouter.back}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: MirvoColor.PureWhite } });
