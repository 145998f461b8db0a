export interface Row {
  id: number;
}

/** One kind of record, kept in the order in which it was added. */
export class Table<Entry extends Row> {
  private readonly rows = new Map<number, Entry>();
  private lastId: number;

  constructor(firstId = 1) {
    this.lastId = firstId - 1;
  }

  /** The id that the next added row gets. */
  get nextId(): number {
    return this.lastId + 1;
  }

  add(entry: Omit<Entry, 'id'>): Entry {
    const row = { ...entry, id: ++this.lastId } as Entry;
    this.rows.set(row.id, row);
    return row;
  }

  get(id: number): Entry | undefined {
    return this.rows.get(id);
  }

  find(matches: (row: Entry) => boolean): Entry | undefined {
    for (const row of this.rows.values()) if (matches(row)) return row;
    return undefined;
  }

  filter(matches: (row: Entry) => boolean): Entry[] {
    return [...this.rows.values()].filter(matches);
  }

  all(): Entry[] {
    return [...this.rows.values()];
  }

  remove(id: number): boolean {
    return this.rows.delete(id);
  }
}
