import { MirvoButton } from '@/ui/components/MirvoButton';

type TestButtonProps = { label: string; onPress: () => void; color?: string };

export const TestButton = ({ label, onPress, color = '#1976D2' }: TestButtonProps) => (
  <MirvoButton size="large" style={{ backgroundColor: color }} onPress={onPress}>
    {label}
  </MirvoButton>
);
