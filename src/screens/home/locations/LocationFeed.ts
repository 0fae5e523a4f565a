import {
  onLocationCreate,
  onLocationDelete,
  onLocationStatusUpdate,
  onLocationUpdate,
  onSystemCreate,
  onSystemDelete,
  onSystemStatusUpdate,
  onSystemUpdate,
  onUserAssignmentUpdateUsingUserId,
} from '@/api/documents';
import type { ListingFilterValue } from '@/api/documents/schema.generated';
import { getGraphqlOperation } from '@/api/executor';
import { close, listen } from '@/api/live/listen';
import { LocationService } from '@/api/services';
import { present } from '@/api/services/answers';
import { filterIn, KeyValueStorage } from '@/api/storage';
import { StringConstants } from '@/constants/strings';
import type { GraphqlDocument, GraphqlSubscription } from '@/platform/graphql';
import { AppStore } from '@/store';
import type { LocationRecord } from '@/store/records';
import { logSubscriptionSubscribeError } from '@/utils/common';
import {
  type Merge,
  putLocation,
  putSystem,
  removeLocation,
  removeSystem,
  setLocationStatus,
  setSystemStatus,
} from './merges';
import { defaultFilter } from './statuses';

export interface LocationNews {
  /** The last known ones, while others are read too; none before the first answer. */
  locations?: LocationRecord[];
  isReading: boolean;
  failure?: unknown;
}

/** A change is often pushed as several records: one reading serves them all. */
const PAUSE = 300;

async function storedFilter(): Promise<readonly unknown[]> {
  const text = await KeyValueStorage.getItem(StringConstants.AsyncStorage.LocationDisplay).catch(() => null);
  return filterIn(text) ?? defaultFilter;
}

/** The locations that the map shows, kept current between `open` and `close`. */
export class LocationFeed {
  private news: LocationNews = { isReading: false };
  private filter: readonly unknown[] = defaultFilter;
  private readonly streams: GraphqlSubscription[] = [];
  private visit = 0;
  private reading = 0;
  private nextReading?: ReturnType<typeof setTimeout>;
  /** What was pushed during a reading may be newer than its answer. */
  private meanwhile: Merge[] = [];

  constructor(private readonly show: (news: LocationNews) => void) {}

  async open(): Promise<void> {
    const visit = ++this.visit;
    const filter = await storedFilter();
    if (visit !== this.visit) return;
    // The pins of another choice would pass for those of the new one.
    if (JSON.stringify(filter) !== JSON.stringify(this.filter)) this.tell({ locations: undefined });
    this.filter = filter;
    this.follow();
    await this.read();
  }

  close(): void {
    this.visit++;
    this.reading++;
    clearTimeout(this.nextReading);
    close(this.streams);
  }

  async read(): Promise<void> {
    clearTimeout(this.nextReading);
    const reading = ++this.reading;
    this.meanwhile = [];
    this.tell({ isReading: true });
    try {
      const answer = await LocationService.getAllLocations(this.filter as ListingFilterValue[]);
      if (reading !== this.reading) return;
      const locations = present(answer, 'The locations are missing') as LocationRecord[];
      this.tell({ locations, isReading: false, failure: undefined });
      this.meanwhile.splice(0).forEach((merge) => this.merge(merge));
    } catch (failure) {
      if (reading === this.reading) this.tell({ isReading: false, failure });
    }
  }

  private tell(news: Partial<LocationNews>): void {
    this.news = { ...this.news, ...news };
    this.show(this.news);
  }

  private readSoon = (): void => {
    clearTimeout(this.nextReading);
    this.nextReading = setTimeout(() => void this.read(), PAUSE);
  };

  private merge(merge: Merge): void {
    if (this.news.isReading) this.meanwhile.push(merge);
    if (!this.news.locations) return;
    const { locations, isDoubtful } = merge(this.news.locations);
    if (locations !== this.news.locations) this.tell({ locations });
    if (isDoubtful) this.readSoon();
  }

  private follow(): void {
    const { organization_id, user_id } = AppStore.getState().user.userPreference ?? {};
    const organization = { OrganizationId: organization_id ?? '' };

    const follow = <Field extends string, Pushed, Variables>(
      document: GraphqlDocument<{ [Name in Field]: Pushed | null }, Variables>,
      variables: Variables,
      field: Field,
      onRecord: (record: Pushed) => void,
    ) => {
      const stream = getGraphqlOperation(document, variables);
      const observer = { error: logSubscriptionSubscribeError, gap: this.readSoon };
      this.streams.push(listen(stream, field, onRecord, observer));
    };
    const merge =
      <Pushed>(how: (pushed: Pushed) => Merge) =>
      (pushed: Pushed) =>
        this.merge(how(pushed));

    follow(onLocationCreate, organization, 'onLocationCreate', merge(putLocation));
    follow(onLocationUpdate, organization, 'onLocationUpdate', merge(putLocation));
    follow(onLocationDelete, organization, 'onLocationDelete', ({ id }) => this.merge(removeLocation(id)));
    follow(onLocationStatusUpdate, organization, 'onLocationStatusUpdate', (pushed) =>
      this.merge(setLocationStatus(pushed, this.filter)),
    );
    follow(onSystemCreate, organization, 'onSystemCreate', merge(putSystem));
    follow(onSystemUpdate, organization, 'onSystemUpdate', merge(putSystem));
    follow(onSystemDelete, organization, 'onSystemDelete', merge(removeSystem));
    follow(onSystemStatusUpdate, organization, 'onSystemStatusUpdate', merge(setSystemStatus));
    follow(onUserAssignmentUpdateUsingUserId, { UserId: user_id }, 'onUserAssignmentUpdate', this.readSoon);
  }
}
