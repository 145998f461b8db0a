import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { Bubble, Button, ButtonGroup, LoadingIndicatorPure, Wrap } from '@/ui/components/chat';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  KR: {
    hello: '안녕하세요!',
    long: '주말에 시간 되시면 성수동에 새로 생긴 카페에 같이 가실래요? ☕️',
  },
  JP: {
    hello: 'こんにちは！',
    long: '週末お時間あれば、新しくできたカフェに一緒に行きませんか？ ☕️',
  },
};

const sizes = ['xlarge', 'large', 'medium', 'small'] as const;
const variants = ['primary', 'secondary', 'outline', 'text'] as const;

export default function Chat() {
  const { hello, long } = useCountry().selectByCountry(texts) ?? texts.KR;
  const [isLoading, setIsLoading] = useState(true);
  const toggle = () => setIsLoading(!isLoading);
  return (
    <Sheet>
      <Specimen name="Bubble" style={styles.room}>
        <Bubble containerStyle={styles.theirs} smallRadiusPosition={['left-bottom']}>
          {hello}
        </Bubble>
        <Bubble containerStyle={styles.theirs} smallRadiusPosition={['left-top']}>
          {long}
        </Bubble>
        <Bubble
          containerStyle={styles.mine}
          smallRadiusPosition={['right-top', 'right-bottom']}
          backgroundColor={MirvoColor.MirvoPurple}
          textColor="white"
        >
          {long}
        </Bubble>
        <Bubble containerStyle={styles.mine} numberOfLines={1}>
          {long}
        </Bubble>
      </Specimen>
      <Specimen name="Button: sizes, variants" style={styles.buttons}>
        {sizes.map((size) => (
          <View key={size} style={styles.row}>
            {variants.map((variant) => (
              <Button key={variant} size={size} variant={variant} onPress={toggle}>
                {variant}
              </Button>
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen name="Button: disabled, loading, icon, rounded, dark overlay" style={styles.row}>
        <Button isDisabled>{hello}</Button>
        <Button isDisabled variant="text">
          {hello}
        </Button>
        <Button isLoading={isLoading}>{hello}</Button>
        <Button isLoading={isLoading} variant="outline" loadingTheme="dark">
          {hello}
        </Button>
        <Button
          icon={<Icon name="ChatInputSend" size={20} color={MirvoColor.White} />}
          backgroundColor={MirvoColor.MirvoPurple}
          overlayType="dark"
          radius="rounded"
          onPress={toggle}
        >
          {hello}
        </Button>
        <Button label="send" radius="none" icon={<Icon name="ChatInputSend" size={20} />} />
      </Specimen>
      <Specimen name="ButtonGroup: row, column">
        <ButtonGroup>
          <Button variant="secondary" style={styles.fill}>
            {hello}
          </Button>
          <Button style={styles.fill}>{long}</Button>
        </ButtonGroup>
        <ButtonGroup direction="column" padding="8px">
          <Button variant="secondary">{hello}</Button>
          <Button>{hello}</Button>
        </ButtonGroup>
      </Specimen>
      <Specimen name="LoadingIndicatorPure" style={styles.row}>
        <LoadingIndicatorPure />
        <LoadingIndicatorPure size={48} />
        <View style={styles.dark}>
          <LoadingIndicatorPure theme="light" />
        </View>
      </Specimen>
      <Specimen name="Wrap" style={styles.dark}>
        <Wrap noFlex spacingY={8}>
          <Bubble>{hello}</Bubble>
        </Wrap>
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  room: { gap: 4, padding: 12, backgroundColor: MirvoColor.Gray200 },
  theirs: { alignSelf: 'flex-start', maxWidth: '80%' },
  mine: { alignSelf: 'flex-end', maxWidth: '80%' },
  buttons: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  dark: { padding: 8, backgroundColor: MirvoColor.Gray800 },
});
