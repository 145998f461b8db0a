import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { envConfig } from '@/core/config/envConfig';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';

import { stepStyles } from './stepStyles';

/** The number from which the server's messages come; a setting of the deployment. */
const senderNumber = envConfig.SMS_SENDER_NUMBER;

type RetryGuideStepProps = {
  phoneNumber: string;
  onPressPhoneNumber: () => void;
  onPressRetry: () => void;
};

/** For users whom no code has reached. */
export function RetryGuideStep({
  phoneNumber,
  onPressPhoneNumber,
  onPressRetry,
}: RetryGuideStepProps) {
  const { t } = useTranslation();
  return (
    <View style={stepStyles.step}>
      <View style={styles.guide}>
        <Typography variant="titleB" role="heading">
          {t('인증번호를 받지 못했나요?.t')}
        </Typography>
        <Advice icon="PhoneOutlined" text={t('입력한 내용이 맞는지 확인해주세요.t')}>
          <Touchable label={phoneNumber} onPress={onPressPhoneNumber}>
            <Typography variant="bigBody2Sb" color="mirvo-purple">
              {phoneNumber}
            </Typography>
          </Touchable>
        </Advice>
        {senderNumber !== undefined && (
          <Advice
            icon="InfoOutlined"
            text={t('{{value}} 번호가 차단되어 있다면 차단을 해제해주세요.t', {
              value: senderNumber,
            })}
          >
            <Typography variant="caption1M" color="black-op-60">
              {t('이 번호로 인증 메시지가 발송됩니다.t')}
            </Typography>
          </Advice>
        )}
      </View>
      <View style={stepStyles.buttons}>
        <MirvoButton type="contained" size="large" onPress={onPressRetry}>
          {t('다시 인증번호 받기.t')}
        </MirvoButton>
      </View>
    </View>
  );
}

type AdviceProps = { icon: IconName; text: string; children: ReactNode };

const Advice = ({ icon, text, children }: AdviceProps) => (
  <View style={styles.advice}>
    <Icon name={icon} size={24} />
    <View style={styles.words}>
      <Typography variant="bigBody2Sb">{text}</Typography>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  guide: { gap: 28 },
  advice: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, alignItems: 'flex-start', gap: 6 },
});
