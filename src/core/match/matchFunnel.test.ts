import { userEvent } from '@/core/analytics';
import type { RatingCard } from '@/core/api/records/match';
import type { PersonProfile, RatingEntry, UserData } from '@/core/api/records/person';

import { convertCardToRatingItem } from './convertCardToRatingItem';
import { createProfileEventProperties } from './createProfileEventProperties';
import { isHighlyRatedByUser, isMutualHighRating } from './ratingRules';
import { useMatchFunnelLog } from './useMatchFunnelLog';

const rating = (userId: number, targetUserId: number, type = 'up') =>
  ({ userId, targetUserId, type, isQaCard: false }) as RatingEntry;

describe('events', () => {
  const log = jest.spyOn(userEvent, 'log').mockReturnValue();
  const events = () => log.mock.calls.map(([name]) => name);
  const { logAcceptLike, logGiveRating, logLookupProfile, logSendLike } = useMatchFunnelLog();
  const person = {
    profile: { userId: 9, gender: 'F', age: 24, distance: 1250, property: {} },
    relation: {
      subRelation: 'rated_up',
      data: { ratings: [rating(9, 7), rating(7, 9)], likes: [{ path: 'nearby' }] },
    },
  } as UserData;
  const herProperties = {
    target_user_id: '9',
    target_user_gender: 'female',
    target_user_age: 24,
    target_user_age_group: '20-24',
    target_user_distance: 1.3,
  };

  beforeEach(() => log.mockClear());

  test('a like tells the relation before it, and counts as a step towards a match', () => {
    logSendLike({ source: 'deck', likeResponse: { category: 'special_like' }, profile: person });
    expect(log.mock.calls).toEqual([
      [
        'send_like',
        {
          source: 'deck',
          is_special: true,
          is_special_message: false,
          is_sent_up: false,
          is_received_up: true,
          is_shortform_recommendation: false,
          is_both_up: false,
          is_resend_special: false,
          profile_tags: null,
          ...herProperties,
        },
        ['amplitude', 'braze', 'firebase', 'singular'],
      ],
      ['send_or_accept_like', undefined, ['singular']],
    ]);
  });

  test('an accepted like tells whether both had rated each other up', () => {
    logAcceptLike({ source: 'station', myUserId: 7, profile: person });
    expect(log.mock.calls[0]?.[1]).toMatchObject({ is_both_up: true, is_nearby: true });
    expect(events()).toEqual(['accept_like', 'send_or_accept_like']);
  });

  test('looking up a profile keeps the gender as the record has it', () => {
    logLookupProfile({ context: 'card', profile: person });
    expect(log.mock.calls[0]?.[1]).toEqual({
      context: 'card',
      ...herProperties,
      target_user_gender: 'F',
    });
  });

  test.each([
    [0.099, ['give_rating', 'give_rating_sampling']],
    [0.1, ['give_rating']],
  ])('a rating at the draw %d is logged as %j', (draw, names) => {
    jest.spyOn(Math, 'random').mockReturnValueOnce(draw);
    const given = { source: 'deck', context: 'up', score: 80, profile: person };
    logGiveRating({ ...given, is_shortform_recommendation: false, is_both_up: false });
    expect(events()).toEqual(names);
  });
});

test('a profile tells nothing that it lacks', () => {
  const property = { promptAnswers: [], syncAnswers: {} };
  expect(createProfileEventProperties({ userId: 0, distance: 0, gender: 'M', property })).toEqual({
    target_user_gender: 'male',
  });
});

test('only an "up" of the very same id counts as a high rating', () => {
  const textId = { type: 'up', targetUserId: '7' } as unknown as RatingEntry;
  expect(isHighlyRatedByUser({ targetUserRatingList: [textId], userId: 7 })).toBe(false);
  expect(isHighlyRatedByUser({ targetUserRatingList: [rating(9, 7, 'down')], userId: 7 })).toBe(
    false,
  );
  const oneSided = { targetUserRatingList: [rating(9, 7)], myUserId: 7, targetUserId: 9 };
  expect(isMutualHighRating(oneSided)).toBe(false);
});

describe('pages of a rating card', () => {
  const shortForm = [{}];
  const matches = { sameAnswers: [{}], differentAnswers: [] };
  const pagesOf = (property: object, images?: number) => {
    const profile = {
      property,
      images:
        images === undefined ? undefined : Array.from({ length: images }, () => ({ path: 'x' })),
    } as unknown as PersonProfile;
    const card = { profile: { profile } } as RatingCard;
    return convertCardToRatingItem({ card }).ratingCardItems.map(({ prompt, image }) => {
      const name = prompt?.type === 'prompt' ? `prompt ${prompt.promptIndex}` : prompt?.type;
      return `${name ?? 'photo'}: ${image.path ? image.index : 'none'}`;
    });
  };

  test.each<[string, object, number | undefined, string[]]>([
    [
      'everything',
      {
        promptAnswers: [1, 2, 3, 4],
        profileShortFormAnswers: shortForm,
        matchShortFormAnswers: matches,
      },
      5,
      [
        'profile_short_form: 0',
        'prompt 0: 1',
        'prompt 1: 2',
        'match_short_form: 2',
        'prompt 2: 3',
        'photo: 4',
      ],
    ],
    [
      'compared answers alone',
      { matchShortFormAnswers: matches },
      2,
      ['photo: 0', 'match_short_form: 0', 'photo: 1'],
    ],
    ['more prompts than photos', { promptAnswers: [1, 2] }, 1, ['prompt 0: 0', 'prompt 1: 0']],
    ['prompts without photos', { promptAnswers: [1] }, 0, ['prompt 0: none']],
    ['no list of photos', {}, undefined, ['photo: none']],
  ])('%s', (_case, property, images, pages) => {
    expect(pagesOf(property, images)).toEqual(pages);
  });
});
