import { useState } from 'react';

import { useBottomSheet } from '@/ui/sheets';

import { LabTextInput } from '../LabTextInput';
import { CODE_LENGTH, keepDigits } from './loginRules';

type CodeSheetOptions = {
  phoneNumber: string;
  /** Fails when the code isn't accepted. */
  onSubmit: (code: string) => Promise<void>;
  describeError: (error: unknown) => string;
};

function CodeField({ onChange }: { onChange: (code: string) => void }) {
  const [code, setCode] = useState('');
  const change = (text: string) => {
    const next = keepDigits(text, CODE_LENGTH);
    setCode(next);
    onChange(next);
  };
  return (
    <LabTextInput
      autoFocus
      value={code}
      keyboardType="number-pad"
      placeholder={`인증번호 ${CODE_LENGTH}자리`}
      containerStyle={{ marginHorizontal: 16, marginTop: 12 }}
      onChangeText={change}
    />
  );
}

/** Asks for the code of an SMS until one is accepted. */
export function useLabVerificationCodeSheet() {
  const sheet = useBottomSheet();

  const open = ({ phoneNumber, onSubmit, describeError }: CodeSheetOptions) => {
    let code = '';
    let isSubmitting = false;

    const submit = async () => {
      if (isSubmitting) return false;
      isSubmitting = true;
      try {
        await onSubmit(code);
        return true;
      } catch (error) {
        sheet.update({ description: describeError(error) });
        return false;
      } finally {
        isSubmitting = false;
      }
    };
    const primaryButton = () => ({
      label: '확인',
      disabled: code.length !== CODE_LENGTH,
      onPress: submit,
    });
    const changeCode = (next: string) => {
      code = next;
      sheet.update({ primaryButton: primaryButton() });
    };

    sheet.open({
      title: '인증번호 입력',
      description: `${phoneNumber}로 받은 인증번호를 입력하세요.`,
      Body2Component: <CodeField onChange={changeCode} />,
      primaryButton: primaryButton(),
      secondaryButton: { label: '취소', onPress: () => true },
    });
  };

  return { open };
}
