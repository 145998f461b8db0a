import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { ContainedButton } from '@/ui/components/ContainedButton';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { Typography } from '@/ui/components/Typography';
import {
  InternalNotificationProvider,
  ModalProvider,
  useInternalNotification,
  useModal,
  useTagNotification,
  type ModalOption,
} from '@/ui/overlays';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  ko: [
    '민지님이 내 프로필을 봤어요',
    '새 메시지: 오늘 저녁에 시간 괜찮으면 한강에서 같이 자전거 탈래요? 날씨도 좋고 노을도 예쁠 것 같아요!',
  ],
  ja: [
    '美咲さんがあなたのプロフィールを見ました',
    '新着メッセージ：今日の夜、もし時間があれば川沿いを一緒にサイクリングしませんか？夕焼けもきれいだと思います！',
  ],
};

const Press = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <OutlinedButton size="small" onPress={onPress}>
    {label}
  </OutlinedButton>
);

function Banners() {
  const { putNotification, muteNotification } = useInternalNotification();
  const { open: openToast } = useTagNotification();
  const { lang } = useCountry();
  const [short = '', long = ''] = texts[lang];
  const put = (body: string, action?: string) =>
    putNotification({
      body,
      action,
      iconPath: body === short ? undefined : 'https://example.invalid/none.png',
      onPress: () => openToast({ type: 'accent', message: body }),
    });
  return (
    <Specimen name="In-app banners" style={styles.row}>
      <Press label="short" onPress={() => put(short)} />
      <Press label="long, with picture" onPress={() => put(long)} />
      <Press
        label="three, one of room A"
        onPress={() =>
          [short, long, short].forEach((body, index) => put(body, index === 1 ? 'A' : undefined))
        }
      />
      <Press label="mute room A" onPress={() => muteNotification('A')} />
      <Press label="lift the mute" onPress={() => muteNotification('')} />
    </Specimen>
  );
}

function Modals() {
  const { open, close } = useModal();
  const { lang } = useCountry();
  const content: ReactNode = (
    <View style={styles.content}>
      <Typography>{texts[lang][1]}</Typography>
      <ContainedButton onPress={close}>OK</ContainedButton>
    </View>
  );
  const options: Record<string, ModalOption> = {
    'small card': { content },
    'medium card, stays on a tap beside it': { content, size: 'M', backDropAction: 'none' },
    'full page': { content, size: 'Full', radius: 0, animation: 'slide' },
  };
  return (
    <Specimen name="Modal" style={styles.row}>
      {Object.entries(options).map(([label, option]) => (
        <Press key={label} label={label} onPress={() => open?.(option)} />
      ))}
    </Specimen>
  );
}

export default function BannersAndModalPage() {
  return (
    <InternalNotificationProvider>
      <ModalProvider>
        <Sheet>
          <Banners />
          <Modals />
        </Sheet>
      </ModalProvider>
    </InternalNotificationProvider>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  content: { gap: 16, padding: 20 },
});
