import type { RatingCard } from '@/core/api/records/match';
import type {
  MatchShortFormAnswers,
  PersonProfile,
  ProfileImage,
  PromptAnswer,
  ShortFormAnswer,
  SyncResult,
} from '@/core/api/records/person';

type RatingImage = { path: string; index: number };

type RatingPrompt =
  | { type: 'prompt'; promptIndex: number; isOpenPromptAnswer: boolean }
  | { type: 'profile_short_form' }
  | { type: 'match_short_form' };

/** One page of a card in the deck: a photo, with something to read on it or not. */
type RatingCardItem = { prompt?: RatingPrompt; image: RatingImage };

export type RatingItem = Pick<RatingCard, 'id' | 'profileId' | 'userId' | 'cardIndex'> & {
  card: RatingCard;
  promptAnswers: PromptAnswer[];
  profileShortFormAnswers: ShortFormAnswer[];
  matchShortFormAnswers: MatchShortFormAnswers;
  syncAnswers?: Record<string, SyncResult>;
  /** The page shown. */
  currentIndex: number;
  /** The answer on a prompt card that brought this card into the deck. */
  nightAndDayQnaAnswer?: string;
  profileImageUrls: string[];
  ratingCardItems: RatingCardItem[];
  isExpandedSyncTag: boolean;
};

const noImage: RatingImage = { path: '', index: 0 };

/** A profile record can come without its list of photos. */
const getImages = ({ images }: { images?: ProfileImage[] }): RatingImage[] | undefined =>
  images?.map(({ path }, index) => ({ path, index }));

function getPrompts({ property }: PersonProfile): RatingPrompt[] {
  const { promptAnswers = [], profileShortFormAnswers = [], matchShortFormAnswers } = property;
  const { sameAnswers = [], differentAnswers = [] } = matchShortFormAnswers ?? {};
  const promptAt = (promptIndex: number): RatingPrompt[] =>
    promptIndex < promptAnswers.length
      ? [{ type: 'prompt', promptIndex, isOpenPromptAnswer: false }]
      : [];
  const when = (isThere: boolean, prompt: RatingPrompt) => (isThere ? [prompt] : []);
  return [
    ...when(profileShortFormAnswers.length > 0, { type: 'profile_short_form' }),
    ...promptAt(0),
    ...promptAt(1),
    ...when(sameAnswers.length + differentAnswers.length > 0, { type: 'match_short_form' }),
    ...promptAt(2),
  ];
}

/** Each prompt takes the next photo; the compared answers lie on the photo of the page before them. */
function createPages(profile: PersonProfile): RatingCardItem[] {
  const images = getImages(profile) ?? [noImage];
  const pages: RatingCardItem[] = [];
  const lastImage = () => pages.at(-1)?.image ?? noImage;

  for (const prompt of getPrompts(profile)) {
    if (prompt.type !== 'match_short_form') {
      pages.push({ prompt, image: images.shift() ?? lastImage() });
    } else {
      if (pages.length === 0) pages.push({ image: images.shift() ?? noImage });
      pages.push({ prompt, image: lastImage() });
    }
  }
  return [...pages, ...images.map((image) => ({ image }))];
}

/** Makes a card of the server ready for the rating deck. */
export function convertCardToRatingItem({
  card,
  nightAndDayQnaAnswer,
}: {
  card: RatingCard;
  nightAndDayQnaAnswer?: string;
}): RatingItem {
  const { id, profileId, userId, cardIndex } = card;
  const { profile } = card.profile;
  const { property } = profile;
  return {
    id,
    profileId,
    userId,
    cardIndex,
    card,
    promptAnswers: property.promptAnswers ?? [],
    profileShortFormAnswers: property.profileShortFormAnswers ?? [],
    matchShortFormAnswers: property.matchShortFormAnswers ?? {
      sameAnswers: [],
      differentAnswers: [],
    },
    syncAnswers: property.syncAnswers,
    currentIndex: 0,
    nightAndDayQnaAnswer,
    profileImageUrls: getImages(profile)?.map(({ path }) => path) ?? [],
    ratingCardItems: createPages(profile),
    isExpandedSyncTag: false,
  };
}
