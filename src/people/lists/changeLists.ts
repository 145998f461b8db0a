import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';

import { listsOfPeople } from './listsOfPeople';
import type { PeopleListName } from './listsOfPeople';
import type { PeopleList } from './peopleList';

export type ListChange = 'remove' | 'markSpark' | 'unlock';
export type ListChanges = Partial<Record<PeopleListName, ListChange>>;

const nameOf = ({ queryKey }: { queryKey: QueryKey }) => queryKey[0] as PeopleListName;

/** An edit is no news from the server: the list stays as old, and as doubtful, as it was. */
function replaceData(cache: QueryClient, query: Query, data: unknown): void {
  const { dataUpdatedAt, isInvalidated } = query.state;
  cache.setQueryData(query.queryKey, data, { updatedAt: dataUpdatedAt });
  if (isInvalidated) query.invalidate();
}

type Change = {
  profileId: number;
  changes: ListChanges;
  /** The lists that it has edited, as they were. */
  replaced: Map<Query, unknown>;
  /** Ends with the server's answer. */
  answered: Promise<void>;
};

/** Changes that the server may still refuse. */
const openChanges = new WeakMap<QueryClient, Set<Change>>();

/** Until then nobody can say which of a list's people the server still counts. */
export async function untilChangesAreAnswered(
  cache: QueryClient,
  list: PeopleListName,
): Promise<void> {
  const open = [...(openChanges.get(cache) ?? [])].filter(({ changes }) => changes[list]);
  await Promise.all(open.map(({ answered }) => answered));
}

/**
 * Changes what the cached lists say of a person, at once. Loads that began before the server knew of it
 * still bring the person as they were: their answers are changed before anybody sees them.
 *
 * Call `settle` when the server has agreed, or `undo` when it has refused.
 */
export function changeLists(cache: QueryClient, changes: ListChanges, profileId: number) {
  const queries = cache.getQueryCache();
  const replaced = new Map<Query, unknown>();
  let tellAnswer = (): void => undefined;
  const answered = new Promise<void>((resolve) => (tellAnswer = resolve));
  const change: Change = { profileId, changes, replaced, answered };
  const open = openChanges.get(cache) ?? new Set();
  openChanges.set(cache, open.add(change));
  const closeChange = () => {
    open.delete(change);
    tellAnswer();
    return [...open].filter((other) => other.profileId === profileId);
  };
  /** Once the server has agreed, only those that were under way then still need the change. */
  let lateLoads: Set<Query> | undefined;

  const apply = (query: Query) => {
    const edit = changes[nameOf(query)];
    if (!edit) return;
    const list: PeopleList = listsOfPeople[nameOf(query)];
    const { data } = query.state;
    if (data === undefined || !list.has(data, profileId)) {
      replaced.delete(query);
      return;
    }
    const changed = list[edit](data, profileId);
    if (changed === data) return;
    replaced.set(query, data);
    replaceData(cache, query, changed);
  };

  const endWithLastLoad = () => {
    if (lateLoads?.size === 0) stopListening();
  };

  const stopListening = queries.subscribe((event) => {
    const { type } = event;
    const query = event.query as Query;
    if (type === 'removed') {
      replaced.delete(query);
      lateLoads?.delete(query);
      return endWithLastLoad();
    }
    if (type !== 'updated' || !changes[nameOf(query)]) return;
    const { action } = event;
    const isAnswer = action.type === 'success' && !action.manual;
    // Another change edits an answer before this one has heard of it: the load isn't over yet.
    if (action.type === 'invalidate' || (action.type === 'success' && action.manual)) return;
    if (isAnswer && (!lateLoads || lateLoads.has(query))) apply(query);
    if (query.state.fetchStatus === 'idle') lateLoads?.delete(query);
    endWithLastLoad();
  });

  queries.getAll().forEach(apply);

  return {
    settle(): void {
      // Nobody else's refusal brings back whom this has taken away.
      for (const other of closeChange()) {
        for (const query of other.replaced.keys()) {
          if (changes[nameOf(query)] === 'remove') other.replaced.delete(query);
        }
      }
      lateLoads = new Set(
        queries.findAll({
          fetchStatus: 'fetching',
          predicate: (query) => changes[nameOf(query)] !== undefined,
        }),
      );
      endWithLastLoad();
    },
    undo(): void {
      stopListening();
      const others = closeChange();
      for (const [query, before] of replaced) {
        const remover = others.find((other) => other.changes[nameOf(query)] === 'remove');
        if (remover) {
          remover.replaced.set(query, before);
          continue;
        }
        const { data } = query.state;
        const list: PeopleList = listsOfPeople[nameOf(query)];
        if (data !== undefined) replaceData(cache, query, list.putBack(data, before, profileId));
      }
    },
  };
}
