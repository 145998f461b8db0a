import type { ReactElement } from 'react';

import type { BottomSheetOperations } from '@/ui/sheets';

import { PointButton } from '../points/PointButton';
import { personHeader, SparkBadge, type Person } from './personHeader';
import { SpecialLikeMessageInput } from './SpecialLikeMessageInput';

type SparkQuestion = {
  title: string;
  description?: string;
  /** What the message field starts with. */
  message?: string;
  profile?: Person;
  /** The sender. Without them no message can be written. */
  myProfile?: Person;
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  showPoint?: boolean;
  point?: number;
  buttonLabel?: string;
};

/** Asks whether to send a spark, and for the message that goes with it, which may be empty. */
export const askForSpark = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { title, description, myProfile, profile, customHeaderComponent, ...question }: SparkQuestion,
) =>
  sheets.ask<{ action: 'send-special-like'; value: { message: string } }>((choose, close) => {
    let message = question.message ?? '';
    const handleMessage = (text: string) => {
      message = text;
    };
    return {
      title,
      description,
      costs: true,
      HeaderComponent: personHeader(profile, customHeaderComponent, <SparkBadge />),
      Body2Component: myProfile && (
        <SpecialLikeMessageInput
          profile={myProfile}
          defaultValue={message}
          onChangeText={handleMessage}
        />
      ),
      ButtonComponent: (
        <PointButton
          size="large"
          label={question.buttonLabel ?? ''}
          showPoint={question.showPoint}
          point={question.point}
          onPress={() => {
            choose({ action: 'send-special-like', value: { message } });
            close();
          }}
        />
      ),
    };
  });
