import type { PersonProfile, ShortFormAnswer } from '@/core/api/records/person';
import { translate } from '@/core/i18n';

type Facts = Pick<PersonProfile, 'gender'> &
  Pick<PersonProfile['property'], 'height' | 'lifestyles'> & {
    profileShortFormAnswers: readonly ShortFormAnswer[];
  };

/** Centimetres. */
const TALL = 177;

/** What stands out about the person at once. */
function selectLeadingChip({ gender, height = 0, lifestyles = [] }: Facts): string | undefined {
  if (gender === 'M') return height > TALL ? `📏 ${height}cm` : undefined;
  const livesAlone = translate('혼자 살아요.t');
  return lifestyles.includes(livesAlone) ? livesAlone : undefined;
}

/** The person's own answers, or only the first one behind something that says more. */
export function selectProfileChips(person: Facts): string[] {
  const answers = person.profileShortFormAnswers.map(({ answer }) => answer);
  const leading = selectLeadingChip(person);
  return leading ? [leading, ...answers.slice(0, 1)] : answers;
}
