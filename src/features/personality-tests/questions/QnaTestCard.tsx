import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { MirvoButton } from '@/ui/components/MirvoButton';

import { QnaCard } from './QnaCard';

type QnaTestCardProps = {
  index: number;
  description?: string;
  question: string;
  answers: readonly string[];
  selectedAnswer: number | null;
  isShowSkipButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPressSkipCategory?: (index: number) => void;
  onChangeAnswer: (change: { index: number; answerValue: number }) => void;
};

/** A page of the question pager. */
export function QnaTestCard({
  index,
  isShowSkipButton = false,
  onPressSkipCategory,
  onChangeAnswer,
  ...cardProps
}: QnaTestCardProps) {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  return (
    // Five answers, or large letters, need more room than a small phone has.
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      <QnaCard
        {...cardProps}
        variant={isJapan ? 'compact' : 'default'}
        onSelectAnswer={(answerValue) => onChangeAnswer({ index, answerValue })}
        footerComponent={
          isShowSkipButton && onPressSkipCategory ? (
            <MirvoButton type="text" size="large" onPress={() => onPressSkipCategory(index)}>
              {t('질문 건너뛰기.t')}
            </MirvoButton>
          ) : null
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
