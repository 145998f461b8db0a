import { MirvoButton, type MirvoButtonProps } from './MirvoButton';

export const TextButton = (props: MirvoButtonProps) => <MirvoButton type="text" {...props} />;
