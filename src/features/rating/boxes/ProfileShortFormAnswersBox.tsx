import { useTranslation } from 'react-i18next';

import { ChipRow } from './ChipRow';
import { RatingAdditionalChip } from './RatingAdditionalChip';
import { selectProfileChips } from './selectProfileChips';

export function ProfileShortFormAnswersBox(person: Parameters<typeof selectProfileChips>[0]) {
  // A chip follows the language.
  useTranslation();
  return (
    <ChipRow>
      {selectProfileChips(person).map((text) => (
        <RatingAdditionalChip key={text}>{text}</RatingAdditionalChip>
      ))}
    </ChipRow>
  );
}
