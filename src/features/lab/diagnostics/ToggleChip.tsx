import { LabChip } from '../LabChip';

type ToggleChipProps = { label: string; value: boolean; onToggle: () => void };

export const ToggleChip = ({ label, value, onToggle }: ToggleChipProps) => (
  <LabChip
    label={`${label}: ${value}`}
    selected={value}
    selectedColor="#7C3AED"
    onPress={onToggle}
  />
);
