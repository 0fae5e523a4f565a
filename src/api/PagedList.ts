import { removeDuplicatesById } from '@/utils/records';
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

interface Source<Item, Query> {
  query: Query;
  pageSize: number;
  read: (request: Query & PageRequest) => Promise<Page<Item> | null | undefined>;
  /** Where the rows are kept, such as a section of the store. */
  rows: { get: () => Item[]; set: (rows: Item[]) => void };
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

/**
 * A list that the cloud gives page by page. Only the newest read counts: a late answer to an older one is dropped,
 * and a page that did not arrive is asked for again.
 */
export class PagedList<Item extends { id: string }, Query extends object> {
  private state: PagedListState = { waiting: 'first', hasMore: false, changed: false };
  private readonly listeners = new Set<() => void>();
  query: Query;
  private page = 0;
  private pageSize: number;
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
    return this.readStart(waiting, 1, this.source.pageSize);
  }

  /**
   * Brings the list up to date for whoever comes back to it. The rows that are there are read again, so that the
   * place is kept; only another query starts anew.
   */
  renew(query: Query = this.query): Promise<void> {
    if (this.source.rows.get().length === 0) return this.refresh('first', query);
    if (query !== this.query) return this.refresh('covered', query);
    return this.readStart('quiet', this.page, this.pageSize);
  }

  async next(): Promise<void> {
    const { waiting, hasMore } = this.state;
    // A list view reports its end once only.
    if (waiting) this.nextWanted = waiting !== 'next';
    else if (hasMore) {
      await this.read('next', { page: this.page + 1, pageSize: this.pageSize }, ({ items }) => {
        this.page += 1;
        return [...this.source.rows.get(), ...items];
      });
    }
  }

  readonly setChanged = (changed: boolean): void => this.show({ changed });

  /** Drops whatever is still awaited. */
  close(): void {
    this.newestRead += 1;
  }

  /** Reads so many pages from the start as one. */
  private readStart(waiting: Waiting, pages: number, pageSize: number): Promise<void> {
    return this.read(waiting, { page: 1, pageSize: pages * pageSize }, (answer) => {
      // The cloud may give fewer rows at once than it is asked for.
      const isWhole = answer.pageSize === pages * pageSize;
      this.page = isWhole ? pages : 1;
      this.pageSize = isWhole ? pageSize : answer.pageSize;
      return answer.items;
    });
  }

  private async read(
    waiting: Waiting,
    request: PageRequest,
    place: (answer: Page<Item>) => Item[],
  ): Promise<void> {
    const read = ++this.newestRead;
    const isNext = waiting === 'next';
    const { changed } = this.state;
    const { rows } = this.source;
    this.nextWanted = false;
    this.show({ waiting, failure: undefined, changed: changed && isNext });
    try {
      const answer = await this.source.read({ ...this.query, ...request });
      if (read !== this.newestRead) return;
      if (!answer) throw new Error('The cloud gave no page');
      // An entry that moved while the pages were read comes twice.
      rows.set(keepUnchanged(rows.get(), removeDuplicatesById(place(answer))));
      this.show({ waiting: undefined, hasMore: request.page < answer.totalPages });
      if (this.nextWanted || answer.items.length === 0) void this.next();
    } catch (failure) {
      if (read !== this.newestRead) return;
      // A list that could not be refreshed goes on offering it.
      this.show({ waiting: undefined, failure, changed: this.state.changed || !isNext });
    }
  }

  private show(change: Partial<PagedListState>): void {
    this.state = { ...this.state, ...change };
    this.listeners.forEach((listener) => listener());
  }
}
