import type { InfiniteData } from '@tanstack/react-query';

import type { StationBody, StationEntry } from '@/core/api/records/relation';

/** A page that people have been taken off. On the server those behind them have moved up. */
type LoadedPage = StationBody & { hasGap?: boolean };

export type StationPages = InfiniteData<LoadedPage, unknown>;

type Edit = (entries: StationEntry[]) => StationEntry[];

/** Edits give new records: what was cached before stays as it was, for whoever has to bring it back. */
const inList = (edit: Edit) => (body: StationBody | undefined) =>
  body && { ...body, data: edit(body.data) };

const inPages = (edit: Edit) => (cached: StationPages | undefined) =>
  cached && {
    ...cached,
    pages: cached.pages.map((page) => {
      const data = edit(page.data);
      return { ...page, data, hasGap: page.hasGap || data.length < page.data.length };
    }),
  };

const remove =
  (profileId: number): Edit =>
  (entries) =>
    entries.filter(({ profile }) => profile.id !== profileId);

const markSpecialLike =
  (profileId: number): Edit =>
  (entries) =>
    entries.map((entry) =>
      entry.profile.id === profileId
        ? {
            ...entry,
            relation: { relation: 'like', ...entry.relation, subRelation: 'send_special_like' },
          }
        : entry,
    );

export const getRemoveItemQueryUpdater = (profileId: number) => inList(remove(profileId));

export const getRemoveItemInfiniteQueryUpdater = (profileId: number) => inPages(remove(profileId));

export const getMarkSpecialLikeQueryUpdater = (profileId: number) =>
  inList(markSpecialLike(profileId));

export const getMarkSpecialLikeInfiniteQueryUpdater = (profileId: number) =>
  inPages(markSpecialLike(profileId));
