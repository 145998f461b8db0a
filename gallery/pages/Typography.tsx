/*
 * Prints a sample sentence in each text variant, in the language of the current country. The list
 * is read from textStyles, so a new variant appears without a change here; colour and alignment
 * follow as two extra specimens.
 */
import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { textStyles, type TextVariant } from '@/ui/tokens/textStyles';

import { Sheet, Specimen } from '../Specimen';

const sentences = {
  ko: '오늘은 어떤 친구를 만나볼까요? 가까운 동네에서 취향이 꼭 맞는 사람을 찾아보세요 😊',
  ja: '今日はどんな友達に出会えるかな？近くで趣味の合う人を探してみましょう 😊',
};

/**
 * The last specimen repeats the sentence three times so that the limit of two lines has something
 * to cut.
 */
export default function TypographyPage() {
  const { lang } = useCountry();
  return (
    <Sheet>
      {(Object.keys(textStyles) as TextVariant[]).map((variant) => {
        const { fontSize, lineHeight } = textStyles[variant];
        return (
          <Specimen key={variant} name={`${variant} ${fontSize}/${lineHeight}`}>
            <Typography variant={variant}>{sentences[lang]}</Typography>
          </Specimen>
        );
      })}
      <Specimen name="black-op-40">
        <Typography color="black-op-40">{sentences[lang]}</Typography>
      </Specimen>
      <Specimen name="mirvo-purple, centred, two lines at most">
        <Typography color="mirvo-purple" align="center" numberOfLines={2}>
          {sentences[lang].repeat(3)}
        </Typography>
      </Specimen>
    </Sheet>
  );
}
