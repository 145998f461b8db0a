import { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { StationBody, StationEntry } from '@/core/api/records/relation';

import type { StationPages } from './cacheUpdaters';
import { removeFromList, removeFromPages } from './removeWithUndo';
import { moreListOf } from './stationLists';
import type { StationListName } from './stationLists';
import { syncStationCachesOnInteraction } from './syncStationCachesOnInteraction';
import type { StationInteractionType } from './syncStationCachesOnInteraction';

const entry = (id: number) =>
  ({
    profile: { id },
    relation: { relation: 'like', subRelation: 'send_like', data: { likes: [] } },
  }) as unknown as StationEntry;

const body = (...ids: number[]): StationBody => ({ data: ids.map(entry), meta: { hasNext: true } });

const lists = [
  'StationReceiveLike',
  'StationReceiveRating',
  'StationSendLike',
  'StationSendRating',
  'StationProfileView',
] as const;

/** Person 2 stands in every list, short and full, there on the second page. */
function createCache() {
  const cache = new QueryClient();
  for (const list of lists) {
    cache.setQueryData(createQueryKey(list), body(1, 2, 3));
    cache.setQueryData<StationPages>(createQueryKey(moreListOf(list)), {
      pages: [body(1), body(2), body(3)],
      pageParams: [undefined, 2, 3],
    });
  }
  const pagesOf = (list: StationListName) =>
    cache.getQueryData<StationPages>(createQueryKey(moreListOf(list)))?.pages ?? [];
  const entriesOf = (list: StationListName) =>
    cache.getQueryData<StationBody>(createQueryKey(list))?.data ?? [];
  const idsOf = (entries: StationEntry[]) => entries.map(({ profile }) => profile.id);
  return {
    cache,
    idsOf: (list: StationListName) => idsOf(entriesOf(list)),
    pageIdsOf: (list: StationListName) => pagesOf(list).map(({ data }) => idsOf(data)),
    /** What has become of person 2, when both forms of the list agree. */
    fateIn(list: StationListName) {
      const fates = [
        [entriesOf(list), createQueryKey(list)] as const,
        [pagesOf(list).flatMap(({ data }) => data), createQueryKey(moreListOf(list))] as const,
      ].map(([entries, key]) => {
        if (cache.getQueryState(key)?.isInvalidated) return 'reloads';
        const person = entries.find(({ profile }) => profile.id === 2);
        if (!person) return 'gone';
        return person.relation?.subRelation === 'send_special_like' ? 'sparked' : 'stays';
      });
      return fates[0] === fates[1] ? fates[0] : fates;
    },
  };
}

test.each<[StationInteractionType, ...string[]]>([
  ['block', 'gone', 'gone', 'gone', 'gone', 'stays'],
  ['accept-like', 'gone', 'stays', 'stays', 'gone', 'stays'],
  ['pass-receive-like', 'gone', 'stays', 'stays', 'stays', 'stays'],
  ['pass-receive-rating', 'stays', 'gone', 'stays', 'stays', 'stays'],
  ['send-like', 'stays', 'gone', 'reloads', 'gone', 'reloads'],
  ['send-special-like', 'stays', 'gone', 'reloads', 'gone', 'reloads'],
  ['resend-special-like', 'stays', 'gone', 'sparked', 'gone', 'stays'],
  ['send-rating', 'stays', 'stays', 'stays', 'reloads', 'stays'],
  ['remove-send-like', 'stays', 'stays', 'gone', 'stays', 'stays'],
  ['remove-send-rating', 'stays', 'stays', 'stays', 'gone', 'stays'],
])('after %s a person in the likes, ups, sent likes, sent ups, visitors', (type, ...fates) => {
  const { cache, fateIn, pageIdsOf } = createCache();
  syncStationCachesOnInteraction(cache, { type, profileId: 2 });
  expect(lists.map(fateIn)).toEqual(fates);
  for (const list of lists) expect(pageIdsOf(list)).toHaveLength(3);
});

test('a list that was never loaded stays so', () => {
  const cache = new QueryClient();
  syncStationCachesOnInteraction(cache, { type: 'block', profileId: 2 });
  removeFromList(cache, createQueryKey('StationSendLike'), 2)();
  expect(cache.getQueryData(createQueryKey('StationSendLike'))).toBeUndefined();
});

test('a refused removal brings back its own row alone, to its old place', () => {
  const { cache, idsOf, pageIdsOf } = createCache();
  const [key, moreKey] = [createQueryKey('StationSendLike'), createQueryKey('StationSendLikeMore')];
  const undo = removeFromList(cache, key, 2);
  const undoInPages = removeFromPages(cache, moreKey, 2);
  removeFromList(cache, key, 1);
  removeFromPages(cache, moreKey, 1);
  undo();
  undoInPages();
  expect(idsOf('StationSendLike')).toEqual([2, 3]);
  expect(pageIdsOf('StationSendLike')).toEqual([[], [2], [3]]);
  // The server's own list has come in meanwhile.
  undo();
  expect(idsOf('StationSendLike')).toEqual([2, 3]);
});

test('a load that began before a removal does not bring the person back', async () => {
  const { cache, idsOf, pageIdsOf } = createCache();
  const [key, moreKey] = [createQueryKey('StationSendLike'), createQueryKey('StationSendLikeMore')];
  const later = <Answer>(answer: Answer) =>
    new Promise<Answer>((resolve) => setTimeout(() => resolve(answer), 0));
  const loads = [
    cache.fetchQuery({ queryKey: key, queryFn: () => later(body(1, 2, 3)) }),
    cache.fetchQuery({
      queryKey: moreKey,
      queryFn: () => later({ pages: [body(1), body(2), body(3)], pageParams: [undefined, 2, 3] }),
    }),
  ];
  removeFromList(cache, key, 2);
  removeFromPages(cache, moreKey, 2);
  await Promise.allSettled(loads);
  await later(undefined);
  expect(idsOf('StationSendLike')).toEqual([1, 3]);
  expect(pageIdsOf('StationSendLike')).toEqual([[1], [], [3]]);
});
