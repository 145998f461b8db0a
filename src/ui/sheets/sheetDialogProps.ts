import type { PropsWithChildren } from 'react';

export type SheetDialogProps = PropsWithChildren<{
  title?: string;
  onHeight?: (height: number) => void;
}>;
