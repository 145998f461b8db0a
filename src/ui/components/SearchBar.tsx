import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { debounce } from '@/core/debounce';
import { deviceKeyboard } from '@/platform/keyboard';
import { useThrottledToast } from '@/ui/hooks/useThrottledToast';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { ClearButton } from './ClearButton';
import { MirvoTextInput, type TextField } from './MirvoTextInput';
import { Touchable } from './Touchable';
import { Typography } from './Typography';

export type SearchBarHandle = { focus: () => void; reset: () => void };

type CommonProps = { placeholder: string; containerStyle?: StyleProp<ViewStyle> };

type SearchFieldProps = CommonProps & {
  type?: 'search';
  maxLength: number;
  autoFocus?: boolean;
  /** Told once the user pauses in typing, and at once when the field is emptied. */
  onChangeSearchKeyword: (keyword: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onReset?: () => void;
  ref?: Ref<SearchBarHandle>;
};

type SearchButtonProps = CommonProps & { type: 'button'; onPress: () => void };

const TYPING_PAUSE_MS = 200;
const FOCUS_DELAY_MS = 200;

const searchIcon = <Icon name="SearchOutlined" size={20} color={MirvoColor.BlackOp40} />;

function SearchField({
  placeholder,
  containerStyle,
  maxLength,
  autoFocus = false,
  onChangeSearchKeyword,
  onFocus,
  onBlur,
  onReset,
  ref,
}: SearchFieldProps) {
  const { t } = useTranslation();
  const warn = useThrottledToast();
  const field = useRef<TextField>(null);
  const [text, setText] = useState('');
  const [tellLater] = useState(() =>
    debounce((tell: (keyword: string) => void, keyword: string) => tell(keyword), TYPING_PAUSE_MS),
  );
  useEffect(() => tellLater.cancel, [tellLater]);

  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const reset = () => {
    deviceKeyboard.dismiss();
    tellLater.cancel();
    setText('');
    onChangeSearchKeyword('');
    onReset?.();
  };
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), reset }));

  const handleChange = (typed: string) => {
    const next = typed.replaceAll('.', '');
    if (next.length > maxLength) {
      warn({
        type: 'negative',
        message: t('최대 {{value}}자까지 등록할 수 있어요.t', { value: maxLength }),
      });
    } else if (!/\s/.test(next)) {
      setText(next);
      tellLater(onChangeSearchKeyword, next);
    }
  };

  return (
    <MirvoTextInput
      ref={field}
      variant="bigBody3M"
      placeholder={placeholder}
      autoCapitalize="none"
      value={text}
      onChangeText={handleChange}
      onFocus={onFocus}
      onBlur={onBlur}
      containerStyle={[styles.box, containerStyle]}
      left={
        // The field itself has this name already.
        <Touchable
          label={placeholder}
          aria-hidden
          tabIndex={-1}
          hitSlop={12}
          onPress={() => field.current?.focus()}
        >
          {searchIcon}
        </Touchable>
      }
      right={text !== '' && <ClearButton onPress={reset} />}
    />
  );
}

const SearchButton = ({ placeholder, containerStyle, onPress }: SearchButtonProps) => (
  <Touchable label={placeholder} onPress={onPress} style={[styles.box, containerStyle]}>
    {searchIcon}
    <Typography variant="bigBody3M" color="black-op-20" numberOfLines={1} style={styles.hint}>
      {placeholder}
    </Typography>
  </Touchable>
);

/** Takes single words. As a button it looks the same and leads to where one can type. */
export const SearchBar = (props: SearchFieldProps | SearchButtonProps) =>
  props.type === 'button' ? <SearchButton {...props} /> : <SearchField {...props} />;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: MirvoColor.Gray200,
  },
  hint: { flex: 1 },
});
