import { useCountry } from '@/core/market';
import { MirvoButton } from '@/ui/components/MirvoButton';

type ActionButtonProps = { text: string; disabled?: boolean; onPress?: () => void };

/** The button at the end of a row. Korean ones are equally wide, Japanese texts differ too much. */
export function ActionButton({ text, disabled, onPress }: ActionButtonProps) {
  const { selectByCountry } = useCountry();
  return (
    <MirvoButton
      type="outlined"
      size="small"
      disabled={disabled}
      onPress={onPress}
      style={{ minWidth: selectByCountry({ KR: 96, JP: 0 }) }}
    >
      {text}
    </MirvoButton>
  );
}
