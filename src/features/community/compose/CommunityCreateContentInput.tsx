import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoTextInput, type TextField } from '@/ui/components/MirvoTextInput';

type CommunityCreateContentInputProps = {
  ref: Ref<TextField>;
  value: string;
  onChangeText: (text: string) => void;
};

export function CommunityCreateContentInput(props: CommunityCreateContentInputProps) {
  const { t } = useTranslation();
  return (
    <MirvoTextInput
      {...props}
      multiline
      scrollEnabled={false}
      variant="body3M"
      autoCapitalize="none"
      placeholder={t(
        '익명 커뮤니티에서 매너를 지켜주세요\n타 서비스 언급, 지나친 성적 표현, SNS 및 연락처 기재, 비방·욕설이 포함된 글 및 사진은 커뮤니티 이용이 제한될 수 있어요.t',
      )}
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { flexGrow: 1, alignItems: 'stretch', padding: 16 },
});
