import {
  CustomersWidgetInvitationCreated,
  CustomersWidgetInvitationDeleted,
  onCustomerCreate,
  onCustomerDelete,
  onCustomerStatusUpdate,
  onCustomerUpdate,
  onInvitedCustomerDecline,
  onSystemStatusUpdate,
  onUserAssignmentUpdateUsingUserId,
} from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import { complete } from '@/api/live/complete';
import { close, listen } from '@/api/live/listen';
import { setCustomerList } from '@/api/services/actions';
import type { GraphqlDocument, GraphqlSubscription } from '@/platform/graphql';
import { AppStore } from '@/store';
import type { SelectedCustomer } from '@/store/customers';
import type { CustomerListItem } from '@/store/records';

type SetChanged = (changed: boolean) => void;

const listed = () => AppStore.getState().customers.customerList;

function changeListed(id: string, change: (customer: CustomerListItem) => CustomerListItem): void {
  if (!listed().some((customer) => customer.id === id)) return;
  AppStore.dispatch(
    setCustomerList(listed().map((customer) => (customer.id === id ? change(customer) : customer))),
  );
}

/**
 * Brings what became of the customer on the screen above into its row, which would otherwise tell an older truth
 * until the list is read again. A deleted customer keeps only its identifiers.
 */
export function alignListed({ id, first_name, last_name, status }: SelectedCustomer): void {
  if (!id) return;
  if (first_name) {
    changeListed(id, (row) => ({
      ...row,
      first_name,
      last_name: last_name ?? row.last_name,
      status: status ?? row.status,
    }));
  } else if (listed().some((row) => row.id === id)) {
    AppStore.dispatch(setCustomerList(listed().filter((row) => row.id !== id)));
  }
}

/**
 * Follows what others do to the organisation's customers and invitations, until the returned function is called.
 * A row on show takes its new name or status at once; what may change a list's order or length only marks the
 * list as changed, so that nothing moves under the user's thumb.
 */
export function followCustomerLists(setActive: SetChanged, setInvited: SetChanged): () => void {
  const { organization_id, user_id } = AppStore.getState().user.userPreference ?? {};
  const organization = { OrganizationId: organization_id ?? '' };
  const setBoth: SetChanged = (changed) => {
    setActive(changed);
    setInvited(changed);
  };

  function follow<Field extends string, Pushed, Variables>(
    document: GraphqlDocument<{ [Name in Field]: Pushed | null }, Variables>,
    variables: Variables,
    field: Field,
    setChanged: SetChanged,
    onRecord?: (record: Pushed) => void,
  ): GraphqlSubscription {
    const mark = (record: Pushed) => {
      onRecord?.(record);
      setChanged(true);
    };
    return listen(getGraphqlOperation(document, variables), field, mark, {
      error: () => setChanged(false),
      gap: () => setChanged(true),
    });
  }

  // A push lacks the status when the change that caused it did not select it.
  const streams = [
    follow(onCustomerCreate, organization, 'onCustomerCreate', setBoth),
    follow(onCustomerDelete, organization, 'onCustomerDelete', setActive),
    follow(onCustomerUpdate, organization, 'onCustomerUpdate', setActive, (customer) =>
      changeListed(customer.id, (row) => complete([row], customer).record ?? row),
    ),
    follow(onCustomerStatusUpdate, organization, 'onCustomerStatusUpdate', setActive, ({ id, status }) =>
      changeListed(id, (row) => ({ ...row, status: status ?? row.status })),
    ),
    follow(onSystemStatusUpdate, organization, 'onSystemStatusUpdate', setActive),
    follow(onUserAssignmentUpdateUsingUserId, { UserId: user_id }, 'onUserAssignmentUpdate', setActive),
    follow(CustomersWidgetInvitationCreated, organization, 'onInvitedCustomerCreate', setInvited),
    follow(CustomersWidgetInvitationDeleted, organization, 'onInvitedCustomerDelete', setInvited),
    follow(onInvitedCustomerDecline, organization, 'onInvitedCustomerDecline', setInvited),
  ];
  return () => close(streams);
}
