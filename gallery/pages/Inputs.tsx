import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useCountry } from '@/core/market';
import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { SearchBar } from '@/ui/components/SearchBar';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  ko: { name: '닉네임', search: '관심사 검색', tip: '함께 보낼 메시지를 작성해보세요.' },
  ja: {
    name: 'ニックネーム',
    search: '趣味を検索',
    tip: '一緒に送るメッセージを書いてみましょう。',
  },
};

export default function InputsPage() {
  const { name, search, tip } = texts[useCountry().lang];
  const [value, setValue] = useState('');
  const field = { value, onChangeText: setValue };
  const clear = value !== '' && <ClearButton onPress={() => setValue('')} />;
  return (
    <Sheet>
      <Specimen name="bigTitleB, mirvo-purple, with a clear button">
        <MirvoTextInput
          {...field}
          variant="bigTitleB"
          color="mirvo-purple"
          placeholder={name}
          maxLength={11}
          containerStyle={styles.large}
          right={clear}
        />
      </Specimen>
      <Specimen name="body3M in a box, an icon on the left">
        <MirvoTextInput
          {...field}
          placeholder={search}
          containerStyle={styles.box}
          left={<Icon name="SearchOutlined" size={20} color={MirvoColor.Gray500} />}
          right={clear}
        />
      </Specimen>
      <Specimen name="search for one word">
        <SearchBar placeholder={search} maxLength={15} onChangeSearchKeyword={() => undefined} />
      </Specimen>
      <Specimen name="several lines, 44 to 94 high">
        <MirvoTextInput
          {...field}
          multiline
          variant="bigBody3M"
          placeholder={tip}
          containerStyle={styles.bubble}
          inputStyle={styles.lines}
          right={clear}
        />
      </Specimen>
      <Specimen name="not editable">
        <MirvoTextInput editable={false} placeholder={name} containerStyle={styles.box} />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  large: { height: 44 },
  box: {
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  bubble: {
    minHeight: 44,
    maxHeight: 94,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  lines: { paddingVertical: 10 },
});
