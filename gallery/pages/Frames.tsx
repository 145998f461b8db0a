import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useCountry } from '@/core/market';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { Divider } from '@/ui/components/Divider';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoLogo } from '@/ui/components/MirvoLogo';
import { Stack } from '@/ui/components/Stack';
import { AnimatedText, Text } from '@/ui/components/Text';
import { TopHeader } from '@/ui/components/TopHeader';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { fontFamilyByWeight, type FontWeightName } from '@/ui/tokens/fonts';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  KR: {
    title: '프로필 수정',
    long: '한 줄에 다 들어가지 않는 아주아주 긴 화면 제목이 여기에 있어요',
    body: '함께 걸을 친구를 찾고 있어요',
  },
  JP: {
    title: 'プロフィール編集',
    long: '一行には収まりきらない、とてもとても長い画面タイトルがここにあります',
    body: '一緒に歩く友達を探しています',
  },
};

const weights = Object.keys(fontFamilyByWeight) as FontWeightName[];
const notch = { top: 28, bottom: 20, left: 0, right: 0 };

/** A small screen of a phone with a notch. */
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext.Provider value={notch}>
    <View style={styles.phone}>{children}</View>
  </SafeAreaInsetsContext.Provider>
);

const IconButton = ({ label, icon }: { label: string; icon: ReactNode }) => (
  <Touchable label={label} style={styles.iconButton}>
    {icon}
  </Touchable>
);

function FadingText({ text }: { text: string }) {
  const [isFaint, setIsFaint] = useState(false);
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const toggle = () => {
    setIsFaint(!isFaint);
    opacity.set(withTiming(isFaint ? 1 : 0.2, { duration: 600 }));
  };
  return (
    <View style={styles.row}>
      <AnimatedText weight="bold" size={20} lineHeight={28} style={fade}>
        {text}
      </AnimatedText>
      <MirvoButton size="small" type="outlined" onPress={toggle}>
        fade
      </MirvoButton>
    </View>
  );
}

export default function Frames() {
  const { title, long, body } = useCountry().selectByCountry(texts) ?? texts.KR;
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const more = <IconButton label="More" icon={<Icon name="MoreOutlined" />} />;
  const content = <Typography style={styles.content}>{body}</Typography>;
  return (
    <Sheet>
      <Specimen name={`Stack.View (back presses: ${presses})`} style={styles.phones}>
        <Phone>
          <Stack.View title={title} onPressBack={press} HeaderRightComponent={more}>
            {content}
          </Stack.View>
        </Phone>
        <Phone>
          <Stack.View title={long} backButtonType="close" onPressBack={press}>
            {content}
          </Stack.View>
        </Phone>
        <Phone>
          <Stack.View title={title} backButtonType="none" HeaderLeftComponent={more}>
            {content}
          </Stack.View>
        </Phone>
        <Phone>
          <Stack.View
            title={title}
            titleColor="white"
            onPressBack={press}
            headerStyle={styles.floating}
            headerBackgroundStyle={{ backgroundColor: MirvoColor.BlackOp40 }}
          >
            <View style={styles.picture} />
          </Stack.View>
        </Phone>
        <Phone>
          <Stack.View showHeaderComponent={false}>
            <TopHeader
              left={<MirvoLogo />}
              right={<Icon name="NotiBellOutline" />}
              style={styles.topHeader}
            />
            {content}
          </Stack.View>
        </Phone>
        <Phone>
          <CommonSafeAreaView edges={['top', 'bottom']} style={styles.safeArea}>
            <View style={styles.picture} />
          </CommonSafeAreaView>
        </Phone>
      </Specimen>
      <Specimen name="Text">
        {weights.map((weight) => (
          <Text key={weight} weight={weight}>{`${weight} ${body}`}</Text>
        ))}
        <Text size={13} lineHeight={18} color="mirvo-purple" numberOfLines={1}>
          {long + long}
        </Text>
      </Specimen>
      <Specimen name="AnimatedText">
        <FadingText text={title} />
      </Specimen>
      <Specimen name="Divider: plain, with margins, thick" style={styles.dividers}>
        <Divider />
        <Divider margin={16} weight={0.5} color={MirvoColor.BlackOp20} />
        <Divider weight={8} />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  phones: { gap: 12 },
  phone: {
    height: 150,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: MirvoColor.Gray300,
  },
  content: { padding: 16 },
  iconButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  floating: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  picture: { flex: 1, backgroundColor: MirvoColor.MirvoPurpleOp40 },
  topHeader: { paddingHorizontal: 16 },
  safeArea: { backgroundColor: MirvoColor.Gray200 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dividers: { gap: 12, marginHorizontal: -16 },
});
