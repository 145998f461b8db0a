import type { ReactNode } from 'react';

import { NavigationCell } from '@/ui/components/NavigationCell';

type MyPageMenuItemProps = {
  title: string;
  /** Stands after the title. */
  LeftComponent?: ReactNode;
  /** Stands before the chevron. */
  RightComponent?: ReactNode;
  isShowDot?: boolean;
  onClick: () => void;
};

export const MyPageMenuItem = ({ RightComponent, onClick, ...cell }: MyPageMenuItemProps) => (
  <NavigationCell {...cell} RightComponet={RightComponent} onPress={onClick} />
);
