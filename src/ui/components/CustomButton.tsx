import { MirvoButton, type MirvoButtonProps } from './MirvoButton';

export const CustomButton = (props: MirvoButtonProps) => <MirvoButton type="custom" {...props} />;
