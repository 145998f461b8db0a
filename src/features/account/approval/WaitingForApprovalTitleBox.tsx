import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Typography } from '@/ui/components/Typography';

const halfPulse = { duration: 500 };

type WaitingForApprovalTitleBoxProps = { isReview: boolean };

/** Says whether the sign-up still waits for its approval; the title pulses for as long as it does. */
export function WaitingForApprovalTitleBox({ isReview }: WaitingForApprovalTitleBoxProps) {
  const { t } = useTranslation();
  const opacity = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    if (!isReview) return undefined;
    opacity.set(withRepeat(withSequence(withTiming(0.4, halfPulse), withTiming(1, halfPulse)), -1));
    return () => {
      cancelAnimation(opacity);
      opacity.set(1);
    };
  }, [isReview, opacity]);

  return (
    <View style={styles.box}>
      <Animated.View style={pulse}>
        <Typography variant="titleB" align="center" role="heading">
          {isReview ? t('가입 승인을 대기 중이에요.t') : t('가입 승인이 완료되었어요.t')}
        </Typography>
      </Animated.View>
      <Typography variant="bigBody3M" color="black-op-40" align="center">
        {isReview
          ? t('안전한 톨반을 위해 회원님의 정보를\n확인하고 있어요.t')
          : t('나와 궁합이 딱 맞는 친구를 만나러 가볼까요?.t')}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 8, paddingHorizontal: 16 } });
