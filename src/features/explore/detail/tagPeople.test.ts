import { waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { recordDeed } from '@/people/deeds/recordDeed';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { createTestServer } from '../../../../backend/testServer';
import { rankedTags } from '../../../../backend/world/tags';
import type { ExploreTagDetailParams } from './exploreTagDetailParams';
import { useExploreMatchTagCardList } from './useExploreMatchTagCardList';
import { useExploreTagReviewAction } from './useExploreTagReviewAction';
import { useExploreTagState } from './useExploreTagState';
import { useTagPeopleAction } from './useTagPeopleAction';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/people/profile-card/openProfileCard');
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

/** A tag that so many people have that they fill more than a page. */
async function openTag() {
  const server = createTestServer({ now: Date.now });
  const women = server.world.people.all().filter(({ gender }) => gender === 'F');
  for (const woman of women) woman.property.avoid = ['오이'];
  const tag = server.world.tags.find(({ name, market }) => name === '오이' && market === 'KR');
  if (!tag) throw new Error('There is no such tag');
  const routeParams: ExploreTagDetailParams = { ...tag, tagId: tag.id };
  const station = await createTestStation(
    '010-0000-1001',
    () => {
      const list = useExploreMatchTagCardList({ tagId: tag.id, enabled: true });
      return {
        list,
        state: useExploreTagState({ routeParams, myReviewRating: list.myReviewRating }),
        review: useExploreTagReviewAction({ tagId: tag.id }),
        openPerson: useTagPeopleAction(routeParams),
      };
    },
    server,
  );
  await waitFor(() => expect(station.hooks().list.cardList).toHaveLength(40));
  return { ...station, tagId: tag.id };
}

test('the people come page by page, and a review begins with the first again', async () => {
  const { hooks, settle, toasts, server, person, tagId } = await openTag();
  const total = rankedTags(server.world, person).find((tag) => tag.tagId === tagId)?.totalCount;
  await settle(() => hooks().list.query.fetchNextPage());
  await waitFor(() => expect(hooks().list.cardList.length).toBeGreaterThan(40));
  const ids = hooks().list.cardList.map(({ userId }) => userId);
  expect(new Set(ids).size).toBe(ids.length);
  expect(hooks().list.oppositeGenderCount).toBe(total);

  const review = { tagId, rating: 4, comment: '향도 싫어요' };
  await settle(() => hooks().review.handleCreateTagReview({ mode: 'new', ...review }));
  await waitFor(() => expect(hooks().list.cardList).toHaveLength(40));
  expect(hooks().list).toMatchObject({ myReviewRating: 4, myReviewComment: '향도 싫어요' });
  await settle(() => hooks().review.handleCreateTagReview({ mode: 'edit', ...review, rating: 5 }));
  await settle(() => hooks().review.handleDeleteTagReview({ tagId }));
  await waitFor(() => expect(hooks().state.hasReviewed).toBe(false));

  server.controls.faults = [{ path: '/api/mirvo/tag/v1/review', status: 500 }];
  await settle(() => hooks().review.handleCreateTagReview({ mode: 'new', ...review }));
  await settle(() => hooks().review.handleDeleteTagReview({ tagId }));
  expect(toasts()).toEqual([
    '리뷰가 등록되었어요',
    '리뷰가 수정되었어요',
    '리뷰가 삭제되었어요',
    '리뷰 등록에 실패했어요',
    '리뷰 삭제에 실패했어요',
  ]);
});

test('tags that are added quickly, one after another, are all the user’s', async () => {
  const { hooks, settle, toasts, person } = await openTag();
  const { rawMyTags, editPropertyKey: propertyKey } = hooks().state;
  const before = rawMyTags.filter((name) => name !== '오이');
  const register = (name: string) => hooks().review.handleRegisterTag({ propertyKey, name });
  await settle(() => Promise.all([register('오이'), register('지각')]));
  await waitFor(() => expect(hooks().state.isMyTag).toBe(true));
  expect(person.property.avoid).toEqual(expect.arrayContaining([...before, '오이', '지각']));
  expect(toasts()).toEqual(['내 프로필에 등록되었어요', '내 프로필에 등록되었어요']);
});

test('a locked person opens once paid for, and leaves every page when blocked', async () => {
  const { hooks, settle, willPress, calls, tagId, cache } = await openTag();
  await settle(() => hooks().list.query.fetchNextPage());
  await waitFor(() => expect(hooks().list.cardList.length).toBeGreaterThan(40));
  const locked = hooks().list.cardList.findLast(({ isProfileUnlock }) => !isProfileUnlock);
  if (!locked) throw new Error('Nobody is locked');
  const { profileId } = locked;
  const find = () => hooks().list.cardList.find((card) => card.profileId === profileId);

  await settle(() => hooks().openPerson(locked));
  expect(openProfileCard).not.toHaveBeenCalled();
  willPress({ sheet: 'points', action: 'primary' });
  await settle(() => hooks().openPerson(locked));
  await waitFor(() => expect(find()?.isProfileUnlock).toBe(true));
  expect(openProfileCard).toHaveBeenCalledWith({
    profile: { id: profileId },
    from: 'explore',
    exploreParams: expect.objectContaining({ tagId, category: 'avoid', name: '오이' }) as object,
  });
  await waitFor(() =>
    expect(calls.at(-1)).toMatch(new RegExp(`PUT .*profile-view/${profileId}\\?path=explore`)),
  );

  await settle(() => recordDeed(cache, { deed: 'block', profileId }));
  await waitFor(() => expect(find()).toBeUndefined());
});
