import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type BlurEvent } from 'react-native';

import { textFocus } from '@/platform/text-focus';
import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { useOwnSheet } from '@/ui/sheets/useOwnSheet';

import { limitLines } from './promptQuestion';

type PromptAnswerInputProps = {
  question: string;
  savedAnswer: string;
  maxAnswerCount: number;
  onChangeInput: (text: string) => void;
  onContinue: () => void;
  onGiveUp: () => void;
};

/** Takes the answer to the open question. Whoever leaves it is asked whether to give it up. */
export function PromptAnswerInput({
  question,
  savedAnswer,
  maxAnswerCount,
  onChangeInput,
  onContinue,
  onGiveUp,
}: PromptAnswerInputProps) {
  const { t } = useTranslation();
  const { open: ask } = useOwnSheet();
  const field = useRef<TextField>(null);
  const [text, setText] = useState(savedAnswer);

  const change = (typed: string) => {
    const limited = limitLines(typed);
    setText(limited);
    onChangeInput(limited);
  };

  const leave = (event: BlurEvent) => {
    // A field that goes away once its answer is saved loses the focus as well.
    if (!field.current || !textFocus.hasLeft(event)) return;
    ask({
      title: t('작성을 그만두시겠어요?.t'),
      description: t('작성한 내용은 저장되지 않아요.t'),
      preventClosingUnlessClickButton: true,
      primaryButton: {
        label: t('이어서 쓰기.t'),
        onPress: () => {
          onContinue();
          return true;
        },
        // Until the sheet has gone it holds the focus.
        onClose: () => field.current?.focus(),
      },
      secondaryButton: {
        label: t('그만두기.t'),
        onPress: () => {
          onChangeInput('');
          onGiveUp();
          return true;
        },
      },
    });
  };

  return (
    <MirvoTextInput
      ref={field}
      autoFocus
      multiline
      scrollEnabled={false}
      variant="bigBody1B"
      color="mirvo-purple"
      label={question}
      placeholder={t('회원님에 대해 알려주세요.t')}
      placeholderTextColor="black-op-20"
      maxLength={maxAnswerCount}
      value={text}
      onChangeText={change}
      onFocus={() => onChangeInput(text)}
      onBlur={leave}
      inputStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { minHeight: 72 } });
