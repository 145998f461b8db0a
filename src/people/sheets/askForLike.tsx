import type { ReactElement } from 'react';
import { Dimensions } from 'react-native';

import type { BottomSheetOperations } from '@/ui/sheets';

import { personHeader, type Person } from './personHeader';
import { SendLikeButtonGroup } from './SendLikeButtonGroup';

type LikeQuestion = {
  title: string;
  description?: string;
  profile?: Person;
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  point?: number;
  /** The request costs points, and its price shows. */
  showPoint?: boolean;
  /** Tells what a spark is good for. */
  showOnboarding?: boolean;
};

/**
 * The texts keep clear of the hint that stands above the spark's button. In narrower windows it takes
 * two lines.
 */
const HINT_ON_ONE_LINE = 360;
const hintRoom = () => ({
  paddingTop: Dimensions.get('window').width < HINT_ON_ONE_LINE ? 94 : 72,
});

/** Offers the friend request, and the spark as the stronger choice. */
export const askForLike = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { title, description, profile, customHeaderComponent, ...question }: LikeQuestion,
) =>
  sheets.ask<{ action: 'send-like' | 'special-like' }>((choose, close) => {
    const press = (action: 'send-like' | 'special-like') => () => {
      choose({ action });
      close();
    };
    return {
      title,
      description,
      costs: true,
      HeaderComponent: personHeader(profile, customHeaderComponent),
      buttonContainerStyle: question.showOnboarding && hintRoom(),
      ButtonComponent: (
        <SendLikeButtonGroup
          point={question.point}
          showPoint={question.showPoint}
          showTooltip={question.showOnboarding}
          onPressSendLike={press('send-like')}
          onPressSpecialLike={press('special-like')}
        />
      ),
    };
  });
