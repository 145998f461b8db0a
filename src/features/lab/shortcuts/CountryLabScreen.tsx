import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  clearLabCountryOverride,
  getLabCountryOverride,
  setLabCountryOverride,
  useCountry,
  type Country,
} from '@/core/market';
import { useSession } from '@/core/session';
import { reloadApp } from '@/core/updates/reloadApp';
import { showAlert } from '@/platform/alert';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { LabScreenTemplate } from '../LabScreenTemplate';

type Option = { key: Country | 'AUTO'; label: string; description: string };

const options: readonly Option[] = [
  { key: 'KR', label: '한국 (KR)', description: '국가를 한국으로 고정' },
  { key: 'JP', label: '일본 (JP)', description: '국가를 일본으로 고정' },
  {
    key: 'AUTO',
    label: '자동 (GEO)',
    description: '강제 해제 후 위치 기반 자동 감지로 복귀',
  },
];

/** Forces a market, which otherwise takes a look-up from within the country. */
export function CountryLabScreen() {
  const { country } = useCountry();
  const { hasSigninUserSession, revokeSession } = useSession();
  const [applied, setApplied] = useState<Option['key']>('AUTO');

  useEffect(() => {
    void getLabCountryOverride().then((override) => setApplied(override ?? 'AUTO'));
  }, []);

  const apply = async (key: Option['key']) => {
    try {
      // Signing out clears the device, the choice included: it is written afterwards.
      if (hasSigninUserSession) await revokeSession();
      await (key === 'AUTO' ? clearLabCountryOverride() : setLabCountryOverride(key));
      await reloadApp();
    } catch (error) {
      showAlert('국가 변경 실패', String(error));
    }
  };

  const choose = ({ key, label }: Option) => {
    if (key === applied) return showAlert('이미 적용된 설정입니다.');
    const question = hasSigninUserSession
      ? '로그인 상태에서 국가를 변경하면 로그아웃 후 앱이 재시작됩니다. 계속할까요?'
      : '국가 변경 후 앱이 재시작됩니다. 계속할까요?';
    return showAlert(label, question, [
      { label: '취소', style: 'cancel' },
      { label: '변경', style: 'destructive', onPress: () => void apply(key) },
    ]);
  };

  return (
    <LabScreenTemplate title="국가 변경 (VPN 없이)">
      <View style={styles.current}>
        <Typography variant="caption1M" color="black-op-40">
          현재 국가
        </Typography>
        <Typography variant="titleB">{country}</Typography>
      </View>
      {options.map((option) => {
        const isApplied = option.key === applied;
        return (
          <Touchable
            key={option.key}
            label={option.label}
            aria-selected={isApplied}
            style={[styles.option, isApplied && styles.applied]}
            onPress={() => choose(option)}
          >
            <Typography variant="bigBody2Sb">
              {isApplied ? `${option.label} (현재)` : option.label}
            </Typography>
            <Typography variant="caption1M" color="black-op-40">
              {option.description}
            </Typography>
          </Touchable>
        );
      })}
    </LabScreenTemplate>
  );
}

const styles = StyleSheet.create({
  current: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: MirvoColor.Gray200 },
  option: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: MirvoColor.Gray300,
  },
  applied: { borderColor: MirvoColor.MirvoPurple },
});
