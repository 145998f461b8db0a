import type { MyProfileRecord } from '@/core/api/records/profile';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';

import type { PromptAnswerToggle } from '../deck/ratingDeck';
import { RatingCardAction } from './RatingCardAction';
import { RatingCardPage } from './RatingCardPage';
import { RatingCardStarRatingSelector } from './RatingCardStarRatingSelector';

type SlideRatingCardItemProps = {
  item: RatingItem;
  my: MyProfileRecord;
  /** The stars just given. */
  defaultScore?: number;
  onTogglePromptAnswer: (answer: PromptAnswerToggle) => void;
};

/** What a rated card looks like on its way out: the same, but nothing of it can be used. */
export const SlideRatingCardItem = ({
  item,
  my,
  defaultScore,
  onTogglePromptAnswer,
}: SlideRatingCardItemProps) => (
  <RatingCardPage
    item={item}
    my={my}
    onTogglePromptAnswer={onTogglePromptAnswer}
    controls={
      my.gender === 'M' ? (
        <RatingCardAction disabled />
      ) : (
        <RatingCardStarRatingSelector
          disabled
          enableFlickering={false}
          defaultScore={defaultScore}
        />
      )
    }
  />
);
