import { Image } from 'expo-image';
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';

import avatar1 from '@/assets/png/signup_teaser_counter_avatar_01.jpg';
import avatar2 from '@/assets/png/signup_teaser_counter_avatar_02.jpg';
import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { useProfileDraft } from '../../state/useProfileDraft';
import { calculateChemistryGrade, calculateTopGoodMbtis } from '../chemistry/chemistry';
import { MATCH_CARD_GAP, MATCH_CARD_WIDTH, MbtiSignUpMatchCard } from './MbtiSignUpMatchCard';
import {
  resolveOppositeGenderProfile,
  signUpTeaserCards,
  withGoodMatches,
} from './signUpTeaserCards';
import { useInfiniteRollingX } from './useInfiniteRollingX';
import { useSignUpParticipantCount } from './useSignUpParticipantCount';

const CARDS_PER_ROW = signUpTeaserCards.length / 2;
const CARD_STEP = MATCH_CARD_WIDTH + MATCH_CARD_GAP;
const SET_WIDTH = CARDS_PER_ROW * CARD_STEP;
/** The second row stands half a card out of step with the first. */
const SECOND_ROW_OFFSET = -CARD_STEP / 2;
const ROUND_MS = 18_000;
const AVATAR_OVERLAP = 12;

export type MatchTeaserHandle = { pause: () => void; resume: () => void };

function ParticipantCounter() {
  const { t } = useTranslation();
  const count = useSignUpParticipantCount();
  return (
    <View style={styles.counter}>
      <View style={styles.avatars}>
        {[avatar1, avatar2].map((avatar) => (
          <Image aria-hidden key={avatar} source={avatar} style={styles.avatar} />
        ))}
      </View>
      <Typography variant="subButtonSb">
        {`${count.toLocaleString()}${t('명.t')} ${t('참여 중.t')}`}
      </Typography>
    </View>
  );
}

type MbtiSignUpMatchTeaserProps = { ref?: Ref<MatchTeaserHandle>; myMbti: string };

/** Shows a new user how well people whom they might meet suit them. */
export function MbtiSignUpMatchTeaser({ ref, myMbti }: MbtiSignUpMatchTeaserProps) {
  const { t } = useTranslation();
  const { lang } = useCountry();
  const { gender = 'M' } = useProfileDraft().draft;
  const first = useInfiniteRollingX({ startValue: 0, endValue: -SET_WIDTH, durationMs: ROUND_MS });
  const second = useInfiniteRollingX({
    startValue: SECOND_ROW_OFFSET,
    endValue: SECOND_ROW_OFFSET - SET_WIDTH,
    durationMs: ROUND_MS,
  });

  const pause = () => {
    first.pause();
    second.pause();
  };
  const resume = () => {
    first.resume();
    second.resume();
  };
  useImperativeHandle(ref, () => ({ pause, resume }));

  const goodTypes = calculateTopGoodMbtis(myMbti, lang, 3);
  const cards = withGoodMatches(signUpTeaserCards, goodTypes).map((card) => ({
    ...resolveOppositeGenderProfile(card, gender),
    mbti: card.mbti,
    grade: calculateChemistryGrade(myMbti, card.mbti, lang),
  }));
  const rows = [
    { rolling: first, set: cards.slice(0, CARDS_PER_ROW) },
    { rolling: second, set: cards.slice(CARDS_PER_ROW) },
  ];

  return (
    <View style={styles.block}>
      <Typography variant="titleB" align="center" role="heading">
        {t('당신과 딱 맞는 상대,\n놓치지 마세요.t')}
      </Typography>
      <ParticipantCounter />
      <View style={styles.rows} onTouchStart={pause} onTouchEnd={resume} onTouchCancel={resume}>
        {rows.map(({ rolling, set }, row) => (
          <View key={row} style={styles.row}>
            <Animated.View style={[styles.strip, rolling.style]}>
              {[...set, ...set].map(({ mbti, grade, photo, ageJob }, index) => (
                <View key={index} aria-hidden={index >= set.length}>
                  <MbtiSignUpMatchCard
                    mbti={mbti}
                    grade={grade}
                    imageSource={photo}
                    ageJob={ageJob}
                  />
                </View>
              ))}
            </Animated.View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, marginTop: 40 },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: MirvoColor.Gray200,
  },
  avatars: { flexDirection: 'row', marginLeft: AVATAR_OVERLAP },
  avatar: {
    width: 20,
    height: 20,
    marginLeft: -AVATAR_OVERLAP,
    borderWidth: 1,
    borderColor: MirvoColor.White,
    borderRadius: 10,
  },
  rows: { alignSelf: 'stretch', gap: MATCH_CARD_GAP },
  row: { marginLeft: 16, overflow: 'hidden' },
  strip: { flexDirection: 'row', gap: MATCH_CARD_GAP },
});
