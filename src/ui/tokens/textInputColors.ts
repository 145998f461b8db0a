import { MirvoColor } from './colors';

export const TextInputColors = {
  selectionColor: MirvoColor.MirvoPurpleOp20,
  cursorColor: MirvoColor.MirvoPurple,
  selectionHandleColor: MirvoColor.MirvoPurple,
} as const;
