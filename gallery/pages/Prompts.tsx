import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { ProfilePromptAddButton } from '@/features/prompts/ProfilePromptAddButton';
import { ProfilePromptCard } from '@/features/prompts/ProfilePromptCard';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import {
  INTRO_COVER_INDEX,
  QnaTestFlow,
} from '../../src/features/personality-tests/questions/QnaTestFlow';
import {
  QnaCard,
  type AnswerButtonState,
} from '../../src/features/personality-tests/questions/QnaCard';
import { questions } from '../../backend/world/questions';
import { Sheet, Specimen } from '../Specimen';

const longAnswer = {
  KR: '상대가 먼저 말을 꺼낼 때까지 차분히 기다렸다가 같이 이야기해요',
  JP: '相手が話し始めるまで落ち着いて待ってから、いっしょに話します',
};

/** As on a card that is drawn on black. */
const lookOnBlack = (chosen: number | null) => (state: AnswerButtonState) => {
  if (state.isSelected)
    return { backgroundColor: MirvoColor.MirvoPurple, textColor: 'white' as const };
  const backgroundColor = chosen === null ? MirvoColor.White : MirvoColor.WhiteOp40;
  return { backgroundColor, textColor: 'black' as const };
};

function QuestionCards() {
  const { country, selectByCountry } = useCountry();
  const [chosen, setChosen] = useState<number | null>(null);
  const [question] = questions[country].filter(({ questionType }) => questionType === 'sync');
  if (!question) return null;
  const card = {
    description: question.category,
    question: question.question,
    answers: [...question.answer.slice(0, 2), selectByCountry(longAnswer)],
    selectedAnswer: chosen,
    onSelectAnswer: setChosen,
  };
  return (
    <>
      <Specimen name="QnaCard" style={styles.card}>
        <QnaCard {...card} />
      </Specimen>
      <Specimen name="QnaCard, compact" style={styles.card}>
        <QnaCard {...card} variant="compact" />
      </Specimen>
      <Specimen name="QnaCard on black with two answers" style={styles.card}>
        <QnaCard
          {...card}
          description={undefined}
          maxAnswers={2}
          questionColor="white"
          backgroundColor={MirvoColor.Black}
          getAnswerButtonAppearance={lookOnBlack(chosen)}
        />
      </Specimen>
    </>
  );
}

function Test() {
  const { country } = useCountry();
  const [index, setIndex] = useState(INTRO_COVER_INDEX);
  const list = questions[country].filter(({ categoryType }) => categoryType === 'touch');
  return (
    <QnaTestFlow
      qnaList={list}
      selectedAnswerList={[]}
      focusedQnaIndex={index}
      introTitle={list[0]?.category ?? ''}
      introPrimaryButtonLabel="Start"
      coverImageView={() => <Illustration type="QnaTouchThumbnail" width={200} height={200} />}
      onIntroPrimaryButtonPress={() => setIndex(0)}
      onChangeIndex={(page) => setIndex(page.index)}
      onChangeAnswer={() => setIndex(INTRO_COVER_INDEX)}
    />
  );
}

function PromptCards() {
  const { country, selectByCountry } = useCountry();
  const [pressed, setPressed] = useState('');
  const prompts = questions[country].filter(({ questionType }) => questionType === 'prompt');
  const longest = [...prompts].sort((one, other) => other.question.length - one.question.length);
  const question = longest[0]?.question ?? '';
  return (
    <Specimen name={`ProfilePromptCard (pressed: ${pressed})`} style={styles.prompts}>
      <ProfilePromptCard
        question={question}
        onPress={() => setPressed('card')}
        onRemovePress={() => setPressed('remove')}
      >
        <Typography variant="bigBody1B" color="mirvo-purple">
          {selectByCountry(longAnswer)}
        </Typography>
      </ProfilePromptCard>
      <ProfilePromptCard question={question} disabled onPress={() => setPressed('disabled')} />
      <ProfilePromptAddButton label={question} onPress={() => setPressed('add')} />
    </Specimen>
  );
}

export default function Prompts() {
  return (
    <Sheet>
      <PromptCards />
      <QuestionCards />
      <Specimen name="QnaTestFlow">
        <View style={styles.test}>
          <Test />
        </View>
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: { height: 460 },
  prompts: { gap: 8 },
  test: { height: 560 },
});
