import type {
  GetCustomersQueryVariables,
  InvitedCustomersQueryVariables,
  ListingFilterValue,
} from '@/api/documents/schema.generated';
import { filterIn, KeyValueStorage } from '@/api/storage';
import { CustomerOptions } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';

export const CurrentListView = { Active: 'active', Invited: 'invited' } as const;
export type CurrentListView = (typeof CurrentListView)[keyof typeof CurrentListView];

/** The orders of the customer list, as the user chooses them and as they are stored. */
export const CustomerListSortingOptions = {
  AlphaAsc: 'Alphabetical Ascending',
  AlphaDesc: 'Alphabetical Descending',
  StatusAsc: 'Status Ascending',
  StatusDesc: 'Status Descending',
} as const;

type Order = Pick<GetCustomersQueryVariables, 'sortBy' | 'orderBy'>;
export type ActiveQuery = Order & { query: string | null; filter: ListingFilterValue[] };
export type InvitedQuery = Pick<InvitedCustomersQueryVariables, 'sortBy' | 'orderBy'>;

export const PAGE_SIZE = 18;
export const activeQueryParams: ActiveQuery = { query: null, sortBy: 'name', orderBy: 'ASC', filter: [] };
export const invitedQueryParam: InvitedQuery = { sortBy: 'date', orderBy: 'DESC' };

const orders = new Map<string, Order>([
  [CustomerListSortingOptions.AlphaAsc, { sortBy: 'name', orderBy: 'ASC' }],
  [CustomerListSortingOptions.AlphaDesc, { sortBy: 'name', orderBy: 'DESC' }],
  [CustomerListSortingOptions.StatusAsc, { sortBy: 'status', orderBy: 'ASC' }],
  [CustomerListSortingOptions.StatusDesc, { sortBy: 'status', orderBy: 'DESC' }],
]);

const { CustomerSortOptions, CustomerOptions: FilterOptions } = StringConstants.AsyncStorage;

/** The query with the order and the filter that the user chose in the settings; the same query when nothing differs. */
export async function withStoredOptions(query: ActiveQuery): Promise<ActiveQuery> {
  const [sort, options] = await Promise.all([
    KeyValueStorage.getItem(CustomerSortOptions),
    KeyValueStorage.getItem(FilterOptions),
  ]);
  if (sort === null) {
    // The list does not wait for it: a full phone stores nothing.
    KeyValueStorage.setItem(CustomerSortOptions, CustomerListSortingOptions.AlphaAsc).catch(() => undefined);
  }
  const order = orders.get(sort ?? CustomerListSortingOptions.AlphaAsc);
  const chosen = { ...query, ...order, filter: filterIn(options) ?? [] };
  return JSON.stringify(chosen) === JSON.stringify(query) ? query : chosen;
}

/** The label of the list of customers. */
export const activeListTitle = ({ filter }: ActiveQuery): string =>
  filter.includes(CustomerOptions.MyAssignedCustomers)
    ? StringConstants.Customers.CustomerListing.ListingTitle
    : StringConstants.Customers.CustomerListing.Active;
