import { CustomerService } from '@/api/services/customers';
import type { CustomerRecord } from '@/store/records';

const customerService = new CustomerService();

/** The first customers whose name or e-mail address matches. */
export const findCustomers = async (query: string) => {
  const page = await customerService.getCustomers({
    pageSize: 10,
    page: 1,
    query,
    sortBy: 'name',
    orderBy: 'ASC',
  });
  return page?.count ? page.items : [];
};

export type FoundCustomer = Awaited<ReturnType<typeof findCustomers>>[number];

export const customerName = ({
  first_name,
  last_name,
}: Partial<Pick<CustomerRecord, 'first_name' | 'last_name'>>): string =>
  `${first_name ?? ''} ${last_name ?? ''}`.trim();

/** Tells customers of one name apart. */
export const customerContact = ({ email, phone_number, locations }: FoundCustomer): string =>
  email || phone_number || locations?.[0]?.address_1 || '';
