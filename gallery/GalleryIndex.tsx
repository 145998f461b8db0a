import { Text } from 'react-native';

export function GalleryIndex() {
  return <Text style={{ fontFamily: 'PretendardBold', fontSize: 24 }}>톨반 ソルヴァン 確認</Text>;
}
