import { MirvoButton, type MirvoButtonProps } from './MirvoButton';

export const ContainedButton = (props: MirvoButtonProps) => (
  <MirvoButton type="contained" {...props} />
);
