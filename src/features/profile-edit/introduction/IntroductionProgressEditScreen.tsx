import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { TARGET_LENGTH } from './introductionRules';
import { useIntroductionEditScreen } from './useIntroductionEditScreen';

export function IntroductionProgressEditScreen() {
  const { t } = useTranslation();
  const editor = useIntroductionEditScreen();
  return (
    <CommonSafeAreaView edges={['bottom']}>
      <Stack.View
        title={t('자기소개.t')}
        HeaderLeftComponent={editor.headerLeftButton}
        HeaderRightComponent={editor.headerRightButton}
      >
        <View style={styles.guide}>
          <Typography variant="caption1M" color="black-op-40">
            {t(
              '만나고 싶은 친구나 라이프 스타일, 연애 성향, 관심사를 알려주면 궁합 딱 맞는 친구를 만날 수 있어요.t',
            )}
          </Typography>
        </View>
        <KeyboardAvoidingView style={styles.fill}>
          <MirvoTextInput
            multiline
            autoFocus
            scrollEnabled
            variant="bigBody2Sb"
            label={t('자기소개.t')}
            placeholder={t('나에 대해 더 많이 알려줄수록 더 많은 친구에게 노출될 수 있어요.t')}
            placeholderTextColor="gray-400"
            value={editor.newIntroduction}
            onChangeText={editor.handleChangeText}
            containerStyle={styles.field}
          />
          <View style={styles.captionRow}>
            <Typography variant="caption2R" color="black-op-40" style={styles.fill}>
              {editor.progressCaption}
            </Typography>
            <Typography variant="caption2R" color="black-op-40">
              {`${Math.min(editor.textLength, TARGET_LENGTH)}/${TARGET_LENGTH}`}
            </Typography>
          </View>
          <View>
            <ProgressBar
              value={editor.textProgress}
              wrapperStyle={styles.track}
              barStyle={[styles.bar, { backgroundColor: editor.progressColor }]}
            />
            <View style={[styles.marker, { backgroundColor: editor.markerColor }]} />
          </View>
        </KeyboardAvoidingView>
      </Stack.View>
      {editor.isLoading && (
        <View style={styles.cover}>
          <ActivitySpinner size={60} color={MirvoColor.MirvoPurple} />
        </View>
      )}
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  guide: {
    justifyContent: 'center',
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  field: { flex: 1, padding: 16 },
  captionRow: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  track: {
    width: '100%',
    height: 8,
    padding: 0,
    borderRadius: 0,
    backgroundColor: MirvoColor.BlackOp10,
  },
  bar: { borderRadius: 0 },
  /** Where the colours change. */
  marker: { position: 'absolute', left: `${(9.5 / TARGET_LENGTH) * 100}%`, width: 1, height: 8 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
