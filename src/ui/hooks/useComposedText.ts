import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { whenComposed } from '@/platform/text-composition';

type FieldText = Pick<TextInputProps, 'value' | 'onChange'>;

/**
 * A browser gives up a composition, such as kana that are still to become a word, when the field's text is
 * changed meanwhile. So the field shows what is being composed, and only then what its owner makes of it.
 */
export function useComposedText({ value, onChange }: FieldText): FieldText {
  const [composed, setComposed] = useState<{ text: string; made?: string }>();
  const isNew = composed?.made === undefined;
  if (composed && isNew && value !== undefined) setComposed({ ...composed, made: value });
  // The owner has put in another text, as a sent message leaves none.
  if (composed && !isNew && value !== composed.made) setComposed(undefined);
  return {
    value: value === undefined ? undefined : (composed?.text ?? value),
    onChange: (event) => {
      const isComposing = whenComposed(event, () => setComposed(undefined));
      setComposed(isComposing ? { text: event.nativeEvent.text } : undefined);
      onChange?.(event);
    },
  };
}
