import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { getLibPhoneNumber } from '@/core/phone/getLibPhoneNumber';
import {
  useAccountSettingRepository,
  usePhoneVerificationMutation,
  useSession,
} from '@/core/session';
import { showAlert } from '@/platform/alert';
import { deviceKeyboard } from '@/platform/keyboard';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { runAfterKeyboardDismiss } from '@/ui/hooks/runAfterKeyboardDismiss';

import { LabChip } from '../LabChip';
import { LabTextInput } from '../LabTextInput';
import {
  describeLoginError,
  isSignedInPhoneNumber,
  keepDigits,
  prefixes,
  SUFFIX_LENGTH,
  type Prefix,
} from './loginRules';
import { useLabVerificationCodeSheet } from './useLabVerificationCodeSheet';
import { useReplaceSession } from './useReplaceSession';

function useDevLogin() {
  const { country } = useCountry();
  const { hasSigninUserSession } = useSession();
  const { setting } = useAccountSettingRepository({ enabled: hasSigninUserSession });
  const { mutateAsync: verifyPhone, isPending: isVerifying } = usePhoneVerificationMutation();
  const { isSigningIn, replaceSession } = useReplaceSession();
  const codeSheet = useLabVerificationCodeSheet();

  const signIn = async (prefix: Prefix, suffix: string) => {
    const number = await getLibPhoneNumber({ phoneNumber: prefix + suffix, country });
    const { phoneNumber } = number;
    if (isSignedInPhoneNumber(setting?.phoneNumber, number.nationalNumber)) {
      return showAlert('이미 로그인된 번호입니다.');
    }
    const developerCode = envConfig.DEVELOPER_CODE;
    if (prefix === '077' && !developerCode) {
      return showAlert('로그인 실패', '이 빌드에는 개발자 인증번호(DEVELOPER_CODE)가 없습니다.');
    }
    const { phoneVerificationId } = (await verifyPhone(number)).data;
    const submit = (code: string) => replaceSession({ phoneVerificationId, phoneNumber, code });
    if (prefix === '077') return submit(developerCode ?? '');
    return runAfterKeyboardDismiss(() =>
      codeSheet.open({
        phoneNumber,
        onSubmit: submit,
        describeError: (error) => describeLoginError(error, prefix),
      }),
    );
  };

  const logIn = async (prefix: Prefix, suffix: string) => {
    deviceKeyboard.dismiss();
    try {
      await signIn(prefix, suffix);
    } catch (error) {
      showAlert('로그인 실패', describeLoginError(error, prefix));
    }
  };

  return { isBusy: isVerifying || isSigningIn, logIn };
}

/** Signs in as another account, without the way through the intro. */
export function LabDevLogin() {
  const [prefix, setPrefix] = useState<Prefix>('077');
  const [suffix, setSuffix] = useState('');
  const { isBusy, logIn } = useDevLogin();
  return (
    <View style={styles.row}>
      {prefixes.map((each) => (
        <LabChip
          key={each}
          label={each}
          selected={each === prefix}
          onPress={() => setPrefix(each)}
        />
      ))}
      <LabTextInput
        value={suffix}
        placeholder="뒤 8자리"
        keyboardType="number-pad"
        containerStyle={styles.field}
        onChangeText={(text) => setSuffix(keepDigits(text, SUFFIX_LENGTH))}
      />
      <MirvoButton
        size="large"
        disabled={suffix.length !== SUFFIX_LENGTH || isBusy}
        onPress={() => logIn(prefix, suffix)}
      >
        로그인
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  field: { flex: 1 },
});
