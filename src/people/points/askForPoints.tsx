import { translate } from '@/core/i18n';
import type { BottomSheetOperations } from '@/ui/sheets';

import { personHeader, type Person } from '../sheets/personHeader';
import { PointButton } from './PointButton';

export type PointQuestion = {
  title: string;
  description?: string;
  profile?: Person;
  /** What the action costs. */
  point: number;
  buttonTitle: string;
};

/** Asks before points are spent. */
export const askForPoints = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { title, description, profile, point, buttonTitle }: PointQuestion,
) =>
  sheets.ask<{ action: 'primary' }>((choose, close) => ({
    title,
    description,
    costs: true,
    HeaderComponent: personHeader(profile),
    ButtonComponent: (
      <PointButton
        size="large"
        label={buttonTitle}
        showPoint
        point={point}
        onPress={() => {
          choose({ action: 'primary' });
          close();
        }}
      />
    ),
    secondaryButton: { label: translate('돌아가기.t'), onPress: () => true },
  }));
