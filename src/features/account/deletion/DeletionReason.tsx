import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useUrl } from '@/core/config/useUrl';
import { reportBugsnag } from '@/core/crash';
import { useCountry } from '@/core/market';
import { deviceLinking } from '@/platform/linking';
import { ClearButton } from '@/ui/components/ClearButton';
import { ContainedButton } from '@/ui/components/ContainedButton';
import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useTextLimitToast } from '@/ui/hooks/useTextLimitToast';

const FOCUS_DELAY_MS = 300;
const REASON_LENGTH = 80;

/** Japanese needs the smaller size to fit both parts into one line. */
const storyTexts = {
  KR: { fontSize: 13, lineHeight: 18 },
  JP: { fontSize: 11, lineHeight: 14 },
};

type DeletionReasonProps = {
  /** True when the deletion went through. */
  onPrimaryAction: (reason: string) => Promise<boolean>;
  close: () => void;
};

/** Asks why the user leaves, and deletes the account. */
export function DeletionReason({ onPrimaryAction, close }: DeletionReasonProps) {
  const { t } = useTranslation();
  const { external } = useUrl();
  const storyText = useCountry().selectByCountry(storyTexts, storyTexts.KR);
  const input = useRef<TextField>(null);
  const [isDeleting, setDeleting] = useState(false);
  const { value, setValue, handleChange } = useTextLimitToast({
    maxLength: REASON_LENGTH,
    message: t('최대 {{value}}자까지 입력할 수 있어요.t', { value: REASON_LENGTH }),
    type: 'negative',
    throttleMs: 3000,
  });

  useEffect(() => {
    const focusing = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(focusing);
  }, []);

  const handlePress = async () => {
    input.current?.blur();
    setDeleting(true);
    try {
      if (await onPrimaryAction(value)) {
        // The button stays busy: it can still be tapped while the sheet goes down.
        close();
        return;
      }
    } catch (error) {
      reportBugsnag(error, { section: 'bottomSheet', values: {} });
    }
    setDeleting(false);
    input.current?.focus();
  };

  return (
    <View style={styles.body}>
      <MirvoTextInput
        ref={input}
        variant="bigBody3M"
        multiline
        value={value}
        placeholder={t('궁합 딱 맞는 친구 만나서 연애 중입니다.t')}
        containerStyle={styles.field}
        onChangeText={handleChange}
        right={
          value === '' ? undefined : (
            <ClearButton style={styles.clear} onPress={() => setValue('')} />
          )
        }
      />
      <View style={styles.story}>
        <Typography {...storyText} fontFamily="PretendardMedium" color="black-op-40">
          {t('혹시 톨반에서 친구를 만나셨나요?.t')}
        </Typography>
        <Touchable
          role="link"
          label={t('사연 제보하기.t')}
          hitSlop={8}
          onPress={() => deviceLinking.openUrl(external.storyReport)}
        >
          <Typography {...storyText} fontFamily="PretendardBold" color="mirvo-purple">
            {t('사연 제보하기.t')}
          </Typography>
        </Touchable>
      </View>
      <ContainedButton
        size="large"
        loadingIndicatorVisible={isDeleting}
        style={styles.button}
        onPress={handlePress}
      >
        {t('계정 삭제하기.t')}
      </ContainedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingTop: 16 },
  field: { height: 80, alignItems: 'flex-start' },
  story: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 8 },
  clear: { marginLeft: 8, marginTop: 2 },
  button: { marginTop: 16 },
});
