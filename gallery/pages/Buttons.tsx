import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { ContainedButton } from '@/ui/components/ContainedButton';
import { CustomButton } from '@/ui/components/CustomButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { TextButton } from '@/ui/components/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

const wrappers = { ContainedButton, OutlinedButton, TextButton, CustomButton };

export default function ButtonsPage() {
  const { t } = useTranslation();
  const [count, setCount] = useState(0);
  const press = () => setCount(count + 1);
  return (
    <Sheet>
      {Object.entries(wrappers).map(([name, Button]) => (
        <Specimen
          key={name}
          name={`${name}: large, medium, small, disabled, loading`}
          style={styles.row}
        >
          <Button size="large" onPress={press}>
            {t('다시 시도.t')}
          </Button>
          <Button onPress={press}>{t('확인.t')}</Button>
          <Button size="small" onPress={press}>
            {t('취소.t')}
          </Button>
          <Button disabled>{t('완료.t')}</Button>
          <Button loadingIndicatorVisible>{t('다음.t')}</Button>
        </Specimen>
      ))}
      <Specimen name="TextButton, subType primary" style={styles.row}>
        <TextButton subType="primary">{t('다음.t')}</TextButton>
        <TextButton subType="primary" disabled>
          {t('다음.t')}
        </TextButton>
      </Specimen>
      <Specimen name="full width, a long text">
        <MirvoButton size="large" onPress={press}>
          {t('일시적인 오류가 발생했어요.t')}
        </MirvoButton>
      </Specimen>
      <Specimen name="own style and text style, an icon beside the text" style={styles.row}>
        <CustomButton
          label={t('다음.t')}
          style={(pressed) => ({
            gap: 4,
            borderRadius: 18,
            backgroundColor: pressed ? MirvoColor.MirvoPurpleOp15 : MirvoColor.MirvoPurpleOp07,
          })}
          textStyle={{ fontWeight: 700, color: MirvoColor.MirvoPurple }}
        >
          {[
            t('다음.t'),
            <Icon key="icon" name="RightOutlined" size={16} color={MirvoColor.MirvoPurple} />,
          ]}
        </CustomButton>
        <CustomButton label={t('닫기.t')} style={styles.square} size="large">
          {(pressed) => (
            <Icon name="CloseOutlined" color={pressed ? MirvoColor.Gray600 : MirvoColor.Black} />
          )}
        </CustomButton>
      </Specimen>
      <Specimen name="presses so far">
        <OutlinedButton onPress={press}>{`${count}`}</OutlinedButton>
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  square: { width: 44 },
});
