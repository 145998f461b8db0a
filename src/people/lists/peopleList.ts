type Edit<Entry> = (entries: Entry[]) => Entry[];

type Shape<Data, Entry> = {
  /** Gives the entries of each page to `edit`. A list that isn't paged is one page. */
  editPages: (data: Data, edit: (entries: Entry[], page: number) => Entry[]) => Data;
  /** Nothing for an entry that isn't a person. */
  profileIdOf: (entry: Entry) => number | undefined;
  /** Shows that the user has sent the person a spark. */
  markSpark?: (entry: Entry) => Entry;
  /** Shows that the user may open the person's profile. */
  unlock?: (entry: Entry) => Entry;
};

/**
 * Reaches a person in what a query has cached. Every change gives new records and leaves the old ones as
 * they were; data without the person come back as they are.
 */
export type PeopleList = {
  has: (data: unknown, profileId: number) => boolean;
  remove: (data: unknown, profileId: number) => unknown;
  markSpark: (data: unknown, profileId: number) => unknown;
  unlock: (data: unknown, profileId: number) => unknown;
  /** Puts the person back where they stood in `before`; whatever else has changed since stays so. */
  putBack: (data: unknown, before: unknown, profileId: number) => unknown;
};

export function createPeopleList<Data, Entry>({
  editPages,
  profileIdOf,
  markSpark,
  unlock,
}: Shape<Data, Entry>): PeopleList {
  const isOf = (profileId: number) => (entry: Entry) => profileIdOf(entry) === profileId;

  const pagesOf = (data: unknown): Entry[][] => {
    const pages: Entry[][] = [];
    editPages(data as Data, (entries, page) => (pages[page] = entries));
    return pages;
  };

  const has = (data: unknown, profileId: number) =>
    pagesOf(data).some((entries) => entries.some(isOf(profileId)));

  const change = (data: unknown, profileId: number, edit: Edit<Entry>) =>
    has(data, profileId) ? editPages(data as Data, edit) : data;

  const changePerson = (update?: (entry: Entry) => Entry) => (data: unknown, profileId: number) =>
    update
      ? change(data, profileId, (entries) =>
          entries.map((entry) => (isOf(profileId)(entry) ? update(entry) : entry)),
        )
      : data;

  /** Behind the last of those who stood before the person. */
  const insert = (now: Entry[], before: Entry[], profileId: number): Entry[] =>
    before.reduce((entries, entry, index) => {
      if (!isOf(profileId)(entry)) return entries;
      const earlier = new Set(before.slice(0, index).map(profileIdOf));
      const place = entries.findLastIndex((other) => earlier.has(profileIdOf(other))) + 1;
      return [...entries.slice(0, place), entry, ...entries.slice(place)];
    }, now);

  return {
    has,
    remove: (data, profileId) =>
      change(data, profileId, (entries) => entries.filter((entry) => !isOf(profileId)(entry))),
    markSpark: changePerson(markSpark),
    unlock: changePerson(unlock),
    putBack(data, before, profileId) {
      if (has(data, profileId)) return data;
      const pages = pagesOf(before);
      return editPages(data as Data, (entries, page) =>
        insert(entries, pages[page] ?? [], profileId),
      );
    },
  };
}
