import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { textFocus } from '@/platform/text-focus';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { MAX_ANSWER_COUNT } from './promptQuestion';

type ProfilePromptQnaDashboardAddBtnBoxProps = {
  /** Length of what has been written. */
  answerCount?: number;
  maxAnswerCount?: number;
  onCreateAnswer: () => void | Promise<void>;
};

export function ProfilePromptQnaDashboardAddBtnBox({
  answerCount = 0,
  maxAnswerCount = MAX_ANSWER_COUNT,
  onCreateAnswer,
}: ProfilePromptQnaDashboardAddBtnBoxProps) {
  const { t } = useTranslation();
  return (
    <View {...textFocus.besideField} style={styles.box}>
      <Typography variant="caption2R" color="black-op-40" align="right">
        {`${answerCount} / ${maxAnswerCount}`}
      </Typography>
      <MirvoButton size="large" disabled={answerCount === 0} onPress={onCreateAnswer}>
        {t('등록하기.t')}
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: MirvoColor.Gray300,
    backgroundColor: MirvoColor.White,
  },
});
