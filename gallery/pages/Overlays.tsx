import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import {
  SystemAlertBodyComponent,
  useGlobalLoading,
  usePopup,
  useTagNotification,
  type TagNotificationType,
} from '@/ui/overlays';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { LoadingModalWithDescription } from '@/ui/overlays/LoadingModalWithDescription';

import { Sheet, Specimen } from '../Specimen';

const types: TagNotificationType[] = ['accent', 'positive', 'negative', 'warn'];

const texts = {
  ko: {
    toast: '친구에게 마음을 보냈어요',
    longToast:
      '지금은 이 회원님께 메시지를 보낼 수 없어요. 상대방이 대화를 쉬고 있으니 조금만 기다려주세요',
    title: '다른 기기에서 로그인되었어요',
    description:
      '계속 이용하시려면 다시 로그인해주세요. 내가 한 일이 아니라면 고객센터로 알려주세요.',
  },
  ja: {
    toast: '友達に気持ちを送りました',
    longToast:
      '今はこのメンバーにメッセージを送れません。相手が会話をお休みしているので、もう少しお待ちください',
    title: '別の端末でログインされました',
    description:
      '続けて利用するには、もう一度ログインしてください。心当たりがない場合は、サポートまでご連絡ください。',
  },
};

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export default function OverlaysPage() {
  const { t } = useTranslation();
  const { lang } = useCountry();
  const popup = usePopup();
  const toast = useTagNotification();
  const veil = useGlobalLoading();
  const [modal, setModal] = useState<'plain' | 'described'>();
  const { title, description, ...messages } = texts[lang];

  const showFor = (kind: typeof modal) => {
    setModal(kind);
    setTimeout(() => setModal(undefined), 2000);
  };
  const confirm = { label: t('확인.t'), onPress: () => true };
  const slow = (answer: () => boolean) => async () => {
    await sleep(1500);
    return answer();
  };

  return (
    <Sheet>
      <Specimen name="toasts" style={styles.row}>
        {types.map((type) => (
          <OutlinedButton key={type} onPress={() => toast.open({ type, message: messages.toast })}>
            {type}
          </OutlinedButton>
        ))}
        <OutlinedButton
          onPress={() => toast.open({ type: 'negative', message: messages.longToast })}
        >
          long
        </OutlinedButton>
        <OutlinedButton
          onPress={() =>
            ['1', '2', '3'].forEach((message) => toast.open({ type: 'accent', message }))
          }
        >
          three at once
        </OutlinedButton>
      </Specimen>
      <Specimen name="popups" style={styles.row}>
        <OutlinedButton onPress={() => popup.open({ title, primaryButton: confirm })}>
          one button
        </OutlinedButton>
        <OutlinedButton
          onPress={() =>
            popup.open({
              title,
              description,
              BodyComponent: <SystemAlertBodyComponent />,
              primaryButton: confirm,
              secondaryButton: { label: t('닫기.t'), onPress: () => true },
            })
          }
        >
          everything
        </OutlinedButton>
        <OutlinedButton
          onPress={() =>
            popup.open({
              title,
              primaryButton: { label: t('확인.t'), onPress: slow(() => true) },
              secondaryButton: {
                label: t('다시 시도.t'),
                onPress: slow(() => {
                  throw new Error('refused');
                }),
              },
            })
          }
        >
          slow
        </OutlinedButton>
        <OutlinedButton
          onPress={() =>
            popup.open({
              title,
              options: { closingDisabled: true },
              primaryButton: {
                label: t('다음.t'),
                onPress: () => {
                  popup.open({ title: description, primaryButton: confirm });
                  return true;
                },
              },
            })
          }
        >
          pinned
        </OutlinedButton>
        <OutlinedButton
          onPress={() =>
            popup.open({ title, description: description.repeat(20), primaryButton: confirm })
          }
        >
          very long
        </OutlinedButton>
      </Specimen>
      <Specimen name="loading, two seconds each" style={styles.row}>
        <OutlinedButton
          onPress={() => {
            veil.open();
            setTimeout(veil.close, 2000);
          }}
        >
          veil
        </OutlinedButton>
        <OutlinedButton onPress={() => showFor('plain')}>modal</OutlinedButton>
        <OutlinedButton onPress={() => showFor('described')}>with description</OutlinedButton>
      </Specimen>
      <LoadingModal visible={modal === 'plain'} />
      <LoadingModalWithDescription visible={modal === 'described'} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
