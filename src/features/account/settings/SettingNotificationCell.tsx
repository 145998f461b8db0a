import { SwitchCell } from '@/ui/components/SwitchCell';

import { settingCard } from './settingCard';

type SettingNotificationCellProps = {
  title: string;
  caption?: string;
  value: boolean;
  onChangeValue?: (value: boolean) => void;
};

/** One notification and its switch, on a card of its own. */
export const SettingNotificationCell = ({
  onChangeValue = () => undefined,
  ...cellProps
}: SettingNotificationCellProps) => (
  <SwitchCell {...cellProps} onChangeValue={onChangeValue} style={settingCard} />
);
