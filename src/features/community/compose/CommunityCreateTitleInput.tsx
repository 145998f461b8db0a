import { useTranslation } from 'react-i18next';

import { MirvoTextInput } from '@/ui/components/MirvoTextInput';

type CommunityCreateTitleInputProps = {
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
};

/** As high as its text, which has several lines but no line breaks. */
export function CommunityCreateTitleInput({
  value,
  onChangeText,
  onSubmit,
}: CommunityCreateTitleInputProps) {
  const { t } = useTranslation();
  return (
    <MirvoTextInput
      autoFocus
      multiline
      scrollEnabled={false}
      variant="subtitleSb"
      placeholder={t('제목을 입력해 주세요.t')}
      value={value}
      onChangeText={onChangeText}
      returnKeyType="next"
      submitBehavior="submit"
      // Browsers know only this one.
      blurOnSubmit
      onSubmitEditing={onSubmit}
      containerStyle={{ paddingTop: 16, paddingHorizontal: 16 }}
    />
  );
}
