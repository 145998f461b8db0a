import { usePathname } from 'expo-router';
import { Text, View } from 'react-native';

/** Stands on the routes of features that are not built yet. */
export function PlaceholderScreen() {
  const pathname = usePathname();
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 }}>
      <Text>준비 중인 화면이에요</Text>
      <Text>{pathname}</Text>
    </View>
  );
}
