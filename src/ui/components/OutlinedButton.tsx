import { MirvoButton, type MirvoButtonProps } from './MirvoButton';

export const OutlinedButton = (props: MirvoButtonProps) => (
  <MirvoButton type="outlined" {...props} />
);
