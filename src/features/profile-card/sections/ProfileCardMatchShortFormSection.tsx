import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { MatchShortFormAnswers } from '@/core/api/records/person';
import { useCountry } from '@/core/market';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';

import { pickShortFormAnswers } from './pickShortFormAnswers';
import { ProfileCardChip, ProfileCardChipGroup } from './ProfileCardChip';
import { ProfileCardSection } from './ProfileCardSection';
import { SectionIcon } from './SectionIcon';

/** The choice changes with the answers only: chips that jumped at each redraw could not be read. */
function usePickedAnswers(answers: MatchShortFormAnswers | undefined): string[] {
  const [picked, setPicked] = useState(() => ({ answers, texts: pickShortFormAnswers(answers) }));
  if (picked.answers === answers) return picked.texts;
  const next = { answers, texts: pickShortFormAnswers(answers) };
  setPicked(next);
  return next.texts;
}

type ProfileCardMatchShortFormSectionProps = {
  /** Lower case. */
  mbti?: string;
  matchShortFormAnswers?: MatchShortFormAnswers;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A few of the person's traits, others at each visit. */
export function ProfileCardMatchShortFormSection({
  mbti,
  matchShortFormAnswers,
  containerStyle,
}: ProfileCardMatchShortFormSectionProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const answers = usePickedAnswers(matchShortFormAnswers);
  if (answers.length === 0) return null;
  const mbtiText = getLocalizedMbtiText({ mbti, country });
  return (
    <ProfileCardSection
      title={t('특징.t')}
      leftIcon={<SectionIcon name="ShapesMenu" />}
      containerStyle={containerStyle}
    >
      <ProfileCardChipGroup>
        {mbtiText !== undefined && (
          <ProfileCardChip icon={getMbti(mbti, 16)?.smallIcon?.()}>{mbtiText}</ProfileCardChip>
        )}
        {answers.map((answer) => (
          <ProfileCardChip key={answer}>{answer}</ProfileCardChip>
        ))}
      </ProfileCardChipGroup>
    </ProfileCardSection>
  );
}
