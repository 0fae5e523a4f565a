import { keepUnchanged } from './live/keepUnchanged';

interface Page<Item> {
  items: Item[];
  pageSize: number;
  totalPages: number;
}

export interface PageRequest {
  page: number;
  pageSize: number;
}

interface Rows<Item> {
  get: () => Item[];
  set: (rows: Item[]) => void;
}

interface Source<Item, Query> {
  query: Query;
  pageSize: number;
  read: (request: Query & PageRequest) => Promise<Page<Item> | null | undefined>;
  /** Where the rows are kept, such as a section of the store. */
  rows: Rows<Item>;
}

/** Keeps the rows of a list that only its own screen shows. */
export function ownRows<Item>(): Rows<Item> {
  let rows: Item[] = [];
  return {
    get: () => rows,
    set: (read) => {
      rows = read;
    },
  };
}

/**
 * What is awaited: the first rows of an empty list, the next page, a pull, a refresh that covers the screen, or
 * fresh records for the rows that are shown, which nobody has to notice.
 */
type Waiting = 'first' | 'next' | 'pulled' | 'covered' | 'quiet';

export interface PagedListState {
  waiting?: Waiting;
  /** Why the last read failed. */
  failure?: unknown;
  hasMore: boolean;
  /** The cloud's list has changed since it was read. */
  changed: boolean;
}

interface LoadedPage {
  /** The identifiers of its rows: the records themselves are where the rows are kept. */
  ids: string[];
  /** Read before the list was last brought up to date. */
  isStale: boolean;
}

/**
 * A list that the cloud gives page by page. Only the newest read counts: a late answer to an older one is dropped,
 * and a page that did not arrive is asked for again.
 */
export class PagedList<Item extends { id: string }, Query extends object> {
  private state: PagedListState = { waiting: 'first', hasMore: false, changed: false };
  private readonly listeners = new Set<() => void>();
  query: Query;
  private pages: LoadedPage[] = [];
  private pageSize: number;
  /** The first and the last row on show. */
  private place: readonly [number, number] = [0, 0];
  private newestRead = 0;
  private nextWanted = false;

  constructor(private readonly source: Source<Item, Query>) {
    this.query = source.query;
    this.pageSize = source.pageSize;
  }

  readonly getState = (): PagedListState => this.state;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Reads the list from its start. */
  refresh(waiting: Waiting, query: Query = this.query): Promise<void> {
    this.query = query;
    this.pageSize = this.source.pageSize;
    return this.read(waiting, 1);
  }

  /**
   * Brings the list up to date for whoever comes back to it: first the pages at the place that is on show, the others
   * when it comes to them. Only another query starts anew.
   */
  async renew(query: Query = this.query): Promise<void> {
    // When it fails, the rows of the query before would pass for what it has found.
    if (query !== this.query) this.source.rows.set([]);
    if (this.source.rows.get().length === 0) return this.refresh('first', query);
    this.pages.forEach((page) => (page.isStale = true));
    this.show({ changed: false });
    await this.readStale();
  }

  /** Tells which rows are on show. */
  look(first: number, last: number): void {
    this.place = [first, last];
    if (!this.state.waiting && !this.state.failure) void this.readStale();
  }

  async next(): Promise<void> {
    const { waiting, hasMore } = this.state;
    // A list view reports its end once only.
    if (waiting) this.nextWanted = waiting !== 'next';
    else if (hasMore) await this.read('next', this.pages.length + 1);
  }

  readonly setChanged = (changed: boolean): void => this.show({ changed });

  /** Drops whatever is still awaited. */
  close(): void {
    this.newestRead += 1;
  }

  /** Reads the first page on show that is stale; false when there is none. */
  private readStale(): Promise<void> | false {
    let start = 0;
    const index = this.pages.findIndex(({ ids, isStale }) => {
      const [first, last] = this.place;
      const isOnShow = start <= last && start + ids.length > first;
      start += ids.length;
      return isStale && isOnShow;
    });
    return index >= 0 && this.read('quiet', index + 1);
  }

  private async read(waiting: Waiting, page: number): Promise<void> {
    const read = ++this.newestRead;
    const isFromStart = waiting !== 'next' && waiting !== 'quiet';
    // The next page may be wanted while others are brought up to date, which also drops one that is on its way.
    this.nextWanted = waiting === 'quiet' && (this.nextWanted || this.state.waiting === 'next');
    this.show({ waiting, failure: undefined, changed: this.state.changed && !isFromStart });
    try {
      const answer = await this.source.read({ ...this.query, page, pageSize: this.pageSize });
      if (read !== this.newestRead) return;
      if (!answer) throw new Error('The cloud gave no page');
      if (isFromStart) {
        this.pages = [];
        // The cloud may give fewer rows at once than it is asked for.
        this.pageSize = answer.pageSize;
      }
      this.put(page, answer);
      this.show({ waiting: undefined, hasMore: this.pages.length < answer.totalPages });
      if (this.readStale()) return;
      if (this.nextWanted || (waiting !== 'quiet' && answer.items.length === 0)) void this.next();
    } catch (failure) {
      if (read !== this.newestRead) return;
      // A list that could not be refreshed goes on offering it.
      this.show({ waiting: undefined, failure, changed: this.state.changed || waiting !== 'next' });
    }
  }

  private put(page: number, { items, totalPages }: Page<Item>): void {
    const { rows } = this.source;
    const records = new Map(rows.get().map((row) => [row.id, row]));
    items.forEach((item) => records.set(item.id, keepUnchanged(records.get(item.id), item)));

    // An entry that moved since its old page was read is on the new one only.
    const ids = new Set(items.map(({ id }) => id));
    this.pages.forEach((other) => (other.ids = other.ids.filter((id) => !ids.has(id))));
    this.pages[page - 1] = { ids: [...ids], isStale: false };
    this.pages.splice(Math.max(totalPages, 1));
    rows.set(this.pages.flatMap((each) => each.ids.flatMap((id) => records.get(id) ?? [])));
  }

  private show(change: Partial<PagedListState>): void {
    this.state = { ...this.state, ...change };
    this.listeners.forEach((listener) => listener());
  }
}
