import { usePathname } from 'expo-router';
import { View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

/** Stands on the routes of features that are not built yet. */
export function PlaceholderScreen() {
  const pathname = usePathname();
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 }}>
      <Typography>준비 중인 화면이에요</Typography>
      <Typography>{pathname}</Typography>
    </View>
  );
}
