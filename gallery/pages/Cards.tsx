import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useCountry } from '@/core/market';
import { getMbti } from '@/ui/components/getMbti';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { NotificationPermissionGuideCard } from '@/ui/components/NotificationPermissionGuideCard';
import { PersonalityTestCard } from '@/ui/components/PersonalityTestCard';
import {
  PersonalityTestListItem,
  type PersonalityTestListEntry,
} from '@/ui/components/PersonalityTestListItem';
import { Icon } from '@/ui/icons/Icon';
import { Illustration, type IllustrationType } from '@/ui/illustrations';

import { Sheet, Specimen } from '../Specimen';

const texts = {
  KR: {
    title: '알림을 켜주세요',
    message: '새로운 메시지가 와도 알 수 없어요. 설정에서 알림을 켜면 바로 알려드릴게요',
    button: '알림 켜기',
    result: '차분하고 다정한 토끼',
  },
  JP: {
    title: '通知をオンにしてください',
    message: '新しいメッセージに気づけません。設定で通知をオンにすると、すぐにお知らせします',
    button: '通知をオンにする',
    result: '落ち着いていて優しいうさぎ',
  },
};

const test = (picture: string, korean: string[], japanese: string[], isNew = false) => ({
  isNew,
  getCategoryName: (isJapan: boolean) => (isJapan ? japanese.join('') : korean.join(' ')),
  smallCard: (size: { width: number; height: number }) => (
    <Illustration type={`Qna${picture}SmallCard` as IllustrationType} {...size} />
  ),
});

const tests = [
  test('Toki', ['토끼', '성향'], ['うさぎ', '性格'], true),
  test('Love', ['오래오래 행복한', '연애'], ['ずっと幸せな', '恋愛'], true),
  test('Mbti', ['MBTI'], ['MBTI']),
];

function GuideCard() {
  const { selectByCountry } = useCountry();
  const { title, message, button } = selectByCountry(texts) ?? texts.KR;
  const [isShow, setIsShow] = useState(true);
  const close = () => setIsShow(false);
  return (
    <>
      <MirvoButton size="small" type="outlined" onPress={() => setIsShow(!isShow)}>
        show
      </MirvoButton>
      <NotificationPermissionGuideCard
        isShow={isShow}
        title={title}
        message={message}
        ctaButtonTitle={button}
        onPressCtaButton={close}
        onClose={close}
      />
      <NotificationPermissionGuideCard
        isShow
        title={title + message}
        message={message}
        ctaButtonTitle={button}
        ctaButtonType="outlined"
        onPressCtaButton={close}
      />
    </>
  );
}

export default function Cards() {
  const { selectByCountry } = useCountry();
  const { result, message } = selectByCountry(texts) ?? texts.KR;
  const [pressed, setPressed] = useState('');
  const entry: PersonalityTestListEntry = {
    id: 1,
    categoryType: 'toki',
    categoryTitle: 'Toki',
    title: result,
    backgroundColor: '#FFF1F6',
    icon: (size) => <Illustration type="QnaTokiIcon" width={size} height={size} />,
  };
  const mbti: PersonalityTestListEntry = {
    id: 999,
    categoryType: 'mbti',
    categoryTitle: 'MBTI',
    title: 'ENFP',
    backgroundColor: '#F3EBFF',
    isRequired: true,
    icon: (size) => getMbti('enfp', size).smallIcon?.(),
  };
  const press = ({ title }: PersonalityTestListEntry) => setPressed(title);
  return (
    <Sheet>
      <Specimen name="NotificationPermissionGuideCard" style={styles.cards}>
        <GuideCard />
      </Specimen>
      <Specimen name={`PersonalityTestCard (pressed: ${pressed})`}>
        <ScrollView horizontal contentContainerStyle={styles.row}>
          {tests.map((item) => (
            <PersonalityTestCard
              key={item.getCategoryName(false)}
              item={item}
              onPress={() => setPressed(item.getCategoryName(false))}
            />
          ))}
        </ScrollView>
      </Specimen>
      <Specimen name="PersonalityTestListItem">
        <PersonalityTestListItem item={entry} onPressItem={press} />
        <PersonalityTestListItem item={entry} isShowPublicTag isPublic onPressItem={press} />
        <PersonalityTestListItem
          item={{ ...entry, title: message }}
          isShowPublicTag
          onPressItem={press}
        />
        <PersonalityTestListItem item={mbti} isShowPublicTag onPressItem={press} />
        <PersonalityTestListItem
          item={entry}
          isShowPublicTag
          rightComponent={<Icon name="RightThinOutlined" size={16} />}
          onPressItem={press}
        />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12, marginHorizontal: -16 },
  row: { gap: 8 },
});
