import { useTranslation } from 'react-i18next';

import { PointButton } from '../bodies/PointButton';
import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';
import { personHeader, type Person } from './personHeader';

export type ConsumePointOptions = {
  title: string;
  description?: string;
  profile?: Person;
  /** What the action costs. */
  point: number;
  buttonTitle: string;
  onPrimaryAction?: () => void | Promise<void>;
  onClose?: () => void;
};

/** Asks before points are spent. */
export function useConsumePointBottomSheet() {
  const { t } = useTranslation();

  const openConsumePointBottomSheet: OpenSheet<ConsumePointOptions> = (options, host) => {
    const { title, description, profile, point, buttonTitle, onPrimaryAction, onClose } = options;
    const press = thenClose(host);
    host.open({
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
          onPress={() => press(() => onPrimaryAction?.())}
        />
      ),
      secondaryButton: { label: t('돌아가기.t'), onPress: () => true },
      onClose,
    });
  };

  return { openConsumePointBottomSheet };
}
