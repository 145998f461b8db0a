import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { ProfileProperty } from '@/core/api/records/person';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { sortDatingStyleKeywords, sortKeywordsByMatch } from './keywordOrder';
import { listShortFormAnswers } from './pickShortFormAnswers';
import { ProfileCardInterleavedList } from './ProfileCardInterleavedList';
import { ProfileCardKeywordSection } from './ProfileCardKeywordSection';
import { ProfileCardMatchShortFormSection } from './ProfileCardMatchShortFormSection';
import { ProfileCardPromptSection } from './ProfileCardPromptSection';
import { SectionIcon } from './SectionIcon';

/** What the person has in common with the one who looks at the card comes first, in colour. */
type CardViewer = Pick<ProfileProperty, 'interests' | 'avoid' | 'lifestyles' | 'datingStyle'> & {
  answeredQuestionCount: number;
};

type ProfileCardAboutProps = {
  detail: ProfileCardDetail;
  /** Absent on one's own card. */
  viewer?: CardViewer;
  onPressAddAnswer?: () => void;
};

/** How the person lives and loves, between their further photos. */
export function ProfileCardAbout({ detail, viewer, onPressAddAnswer }: ProfileCardAboutProps) {
  const { t } = useTranslation();
  const { interests, avoid, lifestyles, promptAnswers, images, mbti } = detail;
  const matchShortFormAnswers = viewer && detail.matchShortFormAnswers;

  const compare = (keywords: string[], myKeywords: string[] = []) => ({
    keywords: sortKeywordsByMatch(keywords, myKeywords),
    highlightedKeywords: myKeywords,
  });

  const blocks = [
    interests.length + avoid.length > 0 && (
      <View key="interests" style={styles.block}>
        <ProfileCardKeywordSection
          title={t('좋아해요#관심사.t')}
          leftIcon={<SectionIcon name="RatingUp" />}
          {...compare(interests, viewer?.interests)}
        />
        <ProfileCardKeywordSection
          title={t('싫어해요#관심사.t')}
          leftIcon={<SectionIcon name="RatingDown" />}
          {...compare(avoid, viewer?.avoid)}
        />
      </View>
    ),
    promptAnswers.length > 0 && (
      <ProfileCardPromptSection
        key="prompts"
        promptAnswers={promptAnswers}
        answeredQuestionCount={viewer?.answeredQuestionCount}
        onPressAddAnswer={onPressAddAnswer}
        containerStyle={styles.prompts}
      />
    ),
    lifestyles.length + listShortFormAnswers(matchShortFormAnswers).length > 0 && (
      <View key="lifestyle" style={styles.block}>
        <ProfileCardKeywordSection
          title={t('라이프 스타일.t')}
          leftIcon={<SectionIcon name="HomeSimple" />}
          {...compare(lifestyles, viewer?.lifestyles)}
        />
        <ProfileCardMatchShortFormSection
          mbti={mbti}
          matchShortFormAnswers={matchShortFormAnswers}
        />
      </View>
    ),
  ];

  return (
    <>
      <ProfileCardKeywordSection
        title={t('연애 성향.t')}
        leftIcon={<SectionIcon name="HeartOverlap" />}
        keywords={sortDatingStyleKeywords({
          datingStyle: detail.datingStyle,
          myDatingStyle: viewer ? (viewer.datingStyle ?? []) : detail.datingStyle,
          desiredRelationship: detail.resource?.datingStyle?.desiredRelationship ?? [],
          dateStyle: detail.resource?.datingStyle?.dateStyle ?? [],
        })}
        highlightedKeywords={viewer?.datingStyle}
        containerStyle={styles.datingStyle}
      />
      <View style={styles.list}>
        <ProfileCardInterleavedList
          infoElements={blocks.filter((block) => block !== false)}
          images={images}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  datingStyle: { marginTop: 32 },
  list: { marginTop: 32 },
  block: { gap: 32, marginBottom: 32 },
  prompts: { marginBottom: 32 },
});
