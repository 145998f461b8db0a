import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { MirvoCell } from '@/ui/components/MirvoCell';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { Switch } from '@/ui/components/Switch';
import { SwitchCell } from '@/ui/components/SwitchCell';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  KR: {
    title: '새로운 메시지',
    caption: '최근 앱을 사용한 위치에서 주변 친구를 추천해 드려요',
    long: '내가 보낸 친구 신청을 상대가 읽었을 때 받는 알림을 켜고 끄는 아주 긴 제목',
    value: '서울 강남구',
  },
  JP: {
    title: '新しいメッセージ',
    caption: '最後にアプリを使った場所から、近くの友達をおすすめします',
    long: '送った友達申請を相手が読んだときに受け取る通知を切り替える、とても長いタイトル',
    value: '東京都 渋谷区',
  },
};

const ignore = () => undefined;

export default function Cells() {
  const { selectByCountry } = useCountry();
  const { title, caption, long, value } = selectByCountry(texts);
  const [isOn, setIsOn] = useState(true);
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  const badge = <View style={styles.badge} />;
  const text = (
    <Typography variant="caption1M" color="black-op-40">
      {value}
    </Typography>
  );
  return (
    <Sheet>
      <Specimen name={`MirvoCell (presses: ${presses})`} style={styles.wide}>
        <MirvoCell title={title} />
        <MirvoCell title={title} caption={caption} LeftComponent={badge} RightComponet={text} />
        <MirvoCell title={title} isShowDot onPress={press} />
        <MirvoCell title={title} caption={caption} onTitlePress={press} />
        <MirvoCell title={long} caption={caption} RightComponet={text} isShowDot />
      </Specimen>
      <Specimen name="NavigationCell" style={styles.wide}>
        <NavigationCell title={title} onPress={press} />
        <NavigationCell title={title} caption={caption} onPress={press} RightComponet={text} />
        <NavigationCell title={long} titleVariant="body2Sb" onPress={press} isShowDot />
      </Specimen>
      <Specimen name="SwitchCell; the last one's caller ignores the change" style={styles.wide}>
        <SwitchCell title={title} value={isOn} onChangeValue={setIsOn} />
        <SwitchCell
          title={long}
          caption={caption}
          value={!isOn}
          onChangeValue={() => setIsOn(!isOn)}
        />
        <SwitchCell title={title} value onChangeValue={ignore} />
      </Specimen>
      <Specimen name="Switch, disabled" style={styles.row}>
        <Switch label={title} value onChangeValue={ignore} disabled />
        <Switch label={title} value={false} onChangeValue={ignore} disabled />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  row: { flexDirection: 'row', gap: 16 },
  badge: { width: 14, height: 14, borderRadius: 7, backgroundColor: MirvoColor.MirvoPurpleOp40 },
});
