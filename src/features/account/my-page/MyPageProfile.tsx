import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import type { PersonalityTestEntry } from '@/core/session';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { MbtiChip } from '@/ui/components/MbtiChip';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { PHOTO_SIZE } from './photoSize';

const SHOWN_RESULTS = 2;

type Personality = Pick<PersonalityTestEntry, 'categoryType' | 'title'>;

type MyPageProfileProps = {
  nickname: string;
  /** Empty while there is no photo. */
  imageUrl: string;
  /** Lower case. */
  mbti?: string;
  isCheckBadge: boolean;
  personalities?: readonly Personality[];
  onClickProfile: () => void;
  onClickMbtiTag: () => void;
  onClickPersonalityTag: (personality: Personality) => void;
  onClickPersonalityMore: () => void;
};

const fadeWhilePressed = ({ pressed }: { pressed: boolean }) => pressed && styles.pressed;

/** Who the user is to others: photo, name and test results. */
export function MyPageProfile({
  nickname,
  imageUrl,
  mbti,
  isCheckBadge,
  personalities = [],
  onClickProfile,
  onClickMbtiTag,
  onClickPersonalityTag,
  onClickPersonalityMore,
}: MyPageProfileProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  return (
    <View style={styles.profile}>
      <Touchable label={nickname} style={fadeWhilePressed} onPress={onClickProfile}>
        <View style={styles.photo}>
          {imageUrl !== '' && (
            <Image
              aria-hidden
              source={imageUrl}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
      </Touchable>
      <View style={styles.texts}>
        <View style={styles.name}>
          {/* The photo says the name already. */}
          <Typography aria-hidden variant="bigBody1B" numberOfLines={1} style={styles.nickname}>
            {nickname}
          </Typography>
          {isCheckBadge && <Icon name="VerifiedCheckBadge" size={16} />}
        </View>
        <View style={styles.chips}>
          {Boolean(mbti) && (
            <MbtiChip
              mbti={mbti}
              displayText={getLocalizedMbtiText({ mbti, country })}
              size="sm"
              theme="light"
              onPress={onClickMbtiTag}
            />
          )}
          {personalities.slice(0, SHOWN_RESULTS).map((personality) => (
            <Touchable
              key={personality.categoryType}
              label={personality.title}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => onClickPersonalityTag(personality)}
              style={({ pressed }) => [
                styles.chip,
                { backgroundColor: getQnaTestItem(personality.categoryType)?.cardItemBgColor },
                pressed && styles.pressed,
              ]}
            >
              <Typography variant="subButtonSb" numberOfLines={1}>
                {personality.title}
              </Typography>
            </Touchable>
          ))}
          {personalities.length > SHOWN_RESULTS && (
            <Touchable
              label={t('더 보기.t')}
              hitSlop={8}
              style={({ pressed }) => [styles.more, pressed && styles.pressed]}
              onPress={onClickPersonalityMore}
            >
              <Typography variant="subButtonSb" color="black-op-40">
                {t('더 보기.t')}
              </Typography>
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  photo: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: PHOTO_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: MirvoColor.Gray300,
  },
  texts: { flex: 1, gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nickname: { flexShrink: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { justifyContent: 'center', height: 26, paddingHorizontal: 8, borderRadius: 6 },
  more: { justifyContent: 'center', height: 26 },
});
