import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { useIsLowWindow } from '@/ui/hooks/useIsLowWindow';
import { MirvoColor } from '@/ui/tokens/colors';

import { useProfileDraft } from '../../state/useProfileDraft';
import { buildHandPickedMbti, mbtiAxes } from './mbtiAxes';
import { MbtiTitleType } from './MbtiTitleType';
import { TypeSelectArea } from './TypeSelectArea';

const noPicks = mbtiAxes.map(() => '');

/** Where new users who know their type say how clear it is. */
export function MbtiTestSelect() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The last axis must be scrolled to there, and its head has to show that it is there.
  const isLow = useIsLowWindow();
  const { selectByCountry } = useCountry();
  const { draft, changeDraft } = useProfileDraft();
  const storedType = draft.mbtiDetail?.type.private?.[0];
  const [{ source, picks }, setState] = useState({
    source: storedType,
    picks: storedType ? [...storedType] : noPicks,
  });
  // A test, or an earlier pick, tells the letters with their strength.
  if (source !== storedType) {
    setState({ source: storedType, picks: storedType ? [...storedType] : picks });
  }

  const pick = (axis: number, option: string) =>
    setState({ source, picks: picks.map((before, at) => (at === axis ? option : before)) });

  const complete = () => {
    const { mbti, mbtiDetail } = buildHandPickedMbti(picks);
    changeDraft({ mbti, mbtiDetail });
    userEvent.log('click_manual_mbti_complete_button', {}, [
      UserEventTarget.AMPLITUDE,
      UserEventTarget.FIREBASE,
    ]);
    safeRouter.navigate(
      selectByCountry({
        KR: ScreenName.SyncPromptQnaSignUpScreen,
        JP: ScreenName.ProfilePromptQnaSignUpScreen,
      }),
    );
  };

  return (
    <Stack.View>
      <View role="heading" aria-label={picks.join('') || undefined} style={styles.title}>
        {picks.some(Boolean) ? (
          <>
            {picks.map((letter, axis) => (
              <MbtiTitleType key={axis} mbti={letter} />
            ))}
            <Typography variant="titleB">{t('유형.t')}</Typography>
          </>
        ) : (
          <Typography variant="titleB">{t('성격 유형이 무엇인가요?.t')}</Typography>
        )}
      </View>
      <ScrollView
        style={styles.list}
        contentContainerStyle={[styles.areas, isLow && styles.closeAreas]}
      >
        {mbtiAxes.map(({ options, leftText, rightText }, axis) => (
          <TypeSelectArea
            key={leftText}
            name={`${options[0]} / ${options[3]}`}
            options={options}
            selectedOption={picks[axis]}
            leftText={t(leftText)}
            rightText={t(rightText)}
            onChange={(option) => pick(axis, option)}
          />
        ))}
      </ScrollView>
      <View style={styles.edge}>
        <LinearGradient colors={['rgba(255, 255, 255, 0)', MirvoColor.White]} style={styles.fade} />
      </View>
      <View style={[styles.buttons, { paddingBottom: 8 + bottom }]}>
        <MirvoButton size="large" disabled={!picks.every(Boolean)} onPress={complete}>
          {t('선택 완료.t')}
        </MirvoButton>
        <MirvoButton
          type="text"
          size="large"
          onPress={() => safeRouter.navigate(ScreenName.MbtiScreen)}
        >
          {t('내 성격 유형을 모르시나요?.t')}
        </MirvoButton>
      </View>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 30,
    marginTop: 16,
    paddingHorizontal: 16,
  },
  list: { flex: 1 },
  areas: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 32,
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  closeAreas: { gap: 16, paddingTop: 12 },
  edge: { height: 0, pointerEvents: 'none' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: 24 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
});
