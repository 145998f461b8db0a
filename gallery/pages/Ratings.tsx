/*
 * Shows the star rating widgets with sample data, one labelled specimen after another. DeckStars
 * and TagStars hold the state that their selectors report through callbacks, so a tap has a
 * visible result. The two review forms share one string instead: whichever form is finished last
 * writes its review there, and the title of the edit specimen prints it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ExploreTagReviewComponent } from '@/ui/components/ExploreTagReviewComponent';
import { ExploreTagReviewStarRatingSelector } from '@/ui/components/ExploreTagReviewStarRatingSelector';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StarRatingLabel } from '@/ui/components/StarRatingLabel';
import {
  StarRatingSelector,
  type StarRatingSelectorHandle,
} from '@/ui/components/StarRatingSelector';
import { getTagReviewRatingText } from '@/ui/components/tagReviewTexts';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

/**
 * One value per star, in rising steps of 20. The array lives outside the component so that it
 * stays the same object from render to render.
 */
const deckValues = [20, 40, 60, 80, 100];

/**
 * The selector is given no current rating, so it keeps its own, and the reset button has to reach
 * it through the ref. The two numbers below it are copies of what the callbacks last reported.
 */
function DeckStars() {
  const handle = useRef<StarRatingSelectorHandle>(null);
  // Undefined until the first onChange, and the flickering runs just that long. The test is
  // against undefined, so a reported 0 would end it as well.
  const [changed, setChanged] = useState<number>();
  const [submitted, setSubmitted] = useState<number>();
  return (
    <View style={styles.column}>
      <StarRatingSelector
        ref={handle}
        ratingValues={deckValues}
        enableFlickering={changed === undefined}
        containerStyle={styles.dark}
        onChange={setChanged}
        onSubmit={setSubmitted}
      />
      <Typography variant="caption2R">
        changed: {changed ?? 'none'}, submitted: {submitted ?? 'none'}
      </Typography>
      <MirvoButton size="small" onPress={() => handle.current?.resetRating()}>
        reset
      </MirvoButton>
    </View>
  );
}

/**
 * Here the rating is owned outside the selector and handed back on each change. `initial` seeds
 * the state on mount only, while defaultScore keeps the starting value: 4 stays 4 after a new
 * choice, and 0 becomes undefined, meaning no earlier score.
 */
function TagStars({ category, initial = 0 }: { category: string; initial?: number }) {
  const [rating, setRating] = useState(initial);
  return (
    <ExploreTagReviewStarRatingSelector
      category={category}
      rating={rating}
      defaultScore={initial || undefined}
      onChangeRating={setRating}
    />
  );
}

/**
 * Holds both languages to show mixed text. The edit form takes slice(0, 22), which stops just
 * before the slash and so keeps the Korean sentence with its trailing space.
 */
const comment = '산책하면서 이야기하는 걸 제일 좋아해요 / 散歩しながら話すのが一番好きです';

export default function Ratings() {
  // JSON text of the last finished review, empty until then. The review is turned into text
  // because it goes into a specimen's title.
  const [done, setDone] = useState('');
  return (
    <Sheet>
      <Specimen name="StarRatingSelector of the rating deck">
        <DeckStars />
      </Specimen>
      <Specimen name="Tag stars: lifestyle, avoid, mbti" style={styles.column}>
        <TagStars category="lifestyle" />
        <TagStars category="avoid" initial={4} />
        <TagStars category="mbti" initial={2} />
      </Specimen>
      <Specimen name="StarRatingLabel" style={styles.column}>
        <StarRatingLabel
          rating={3}
          ratingText={getTagReviewRatingText({ rating: 3, category: 'interest' })}
          comment={comment}
        />
        <StarRatingLabel rating={0} />
      </Specimen>
      <Specimen name="ExploreTagReviewComponent, new" style={styles.wide}>
        <ExploreTagReviewComponent
          category="interest"
          prevRating={4}
          onPressDone={(review) => setDone(JSON.stringify(review))}
        />
      </Specimen>
      <Specimen name={`ExploreTagReviewComponent, edit ${done}`} style={styles.wide}>
        <ExploreTagReviewComponent
          mode="edit"
          category="datingStyle"
          prevRating={2}
          prevComment={comment.slice(0, 22)}
          onPressDone={(review) => setDone(JSON.stringify(review))}
        />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  dark: { backgroundColor: MirvoColor.Gray800, padding: 12 },
  wide: { marginHorizontal: -16 },
});
