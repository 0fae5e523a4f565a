import {
  onCustomerAssignmentUpdate,
  onCustomerDelete,
  onCustomerStatusUpdate,
  onCustomerUpdateUsingCustomerID,
  onLocationCreateUsingCustomerId,
  onLocationDeleteUsingCustomerId,
  onLocationStatusUpdateUsingCustomerId,
  onLocationUpdateUsingCustomerId,
} from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import { CustomerUpdateTypes } from '@/constants/enumerations';
import type { GraphqlProblem, GraphqlPush, GraphqlStream, GraphqlSubscription } from '@/platform/graphql';
import type { SelectedCustomer } from '@/store/customers';
import { logSubscriptionResponse } from '@/utils/common';
import { CustomerService } from '../services/customers';
import { complete } from './complete';
import { close, listen } from './listen';
import { type CustomerPushes, customerMerges } from './merge';
import { catchUp, readAgain } from './readAgain';
import { replaceCustomer, replaceSystem, selected } from './selection';

/** The streams whose pushes are written to the console while developing: homeowners' data is not for a phone's log. */
const written = ['onCustomerUpdate', 'onLocationCreate'];

/** The service has written the failure to the console; the next push or gap brings the next try. */
const alreadyLogged = () => undefined;

/** Where the old state of a pushed record is found; none for the kinds that push a part of a record. */
function knownRecords(customer: SelectedCustomer, kind: CustomerUpdateTypes): readonly object[] | undefined {
  if (kind === CustomerUpdateTypes.Update) return [customer];
  const isLocation = kind === CustomerUpdateTypes.LocationAdd || kind === CustomerUpdateTypes.LocationUpdate;
  return isLocation ? (customer.locations ?? []) : undefined;
}

const report =
  (field: string) =>
  ({ errors }: { errors: GraphqlProblem[] }): void =>
    console.log(`${field}Subscription err`, ...errors.map(({ message }) => message));

/** Keeps the selected customer and its locations current while a detail screen shows them. */
export class CustomerSubscriptions {
  private readonly service = new CustomerService();
  private readonly customerStreams: GraphqlSubscription[] = [];
  private readonly locationStreams: GraphqlSubscription[] = [];
  private readonly deletionStreams: GraphqlSubscription[] = [];
  private assignmentReadings = 0;

  addSubscriptions(customerId: string | null | undefined, organizationId: string): void {
    if (!customerId) return;
    this.removeSubscriptions();
    this.customerStreams.push(
      this.follow(this.onCustomerUpdateSubscription(customerId), 'onCustomerUpdate', 'update'),
      this.follow(
        this.onCustomerStatusUpdateSubscription(organizationId),
        'onCustomerStatusUpdate',
        'status',
      ),
      listen(
        this.onUserAssignmentUpdateSubscription(customerId),
        'onCustomerAssignmentUpdate',
        () => this.updateUserAssignmentListOnCustomer(customerId),
        { error: report('onCustomerAssignmentUpdate'), gap: catchUp },
      ),
    );
  }

  removeSubscriptions(): void {
    close(this.customerStreams);
  }

  addLocationSubscriptions(customerId: string): void {
    this.removeLocationSubscriptions();
    this.locationStreams.push(
      this.follow(this.onLocationCreateSubscription(customerId), 'onLocationCreate', 'locationAdd'),
      this.follow(this.onLocationUpdateSubscription(customerId), 'onLocationUpdate', 'locationUpdate'),
      this.follow(
        this.onLocationStatusUpdateSubscription(customerId),
        'onLocationStatusUpdate',
        'locationStatusUpdate',
      ),
    );
  }

  removeLocationSubscriptions(): void {
    close(this.locationStreams);
  }

  /** Apart from the others, for whoever must hear of a deletion also beneath other screens. */
  addDeletionSubscriptions(customerId: string, organizationId: string): void {
    this.removeDeletionSubscriptions();
    this.deletionStreams.push(
      this.follow(this.onCustomerDeleteSubscription(organizationId), 'onCustomerDelete', 'delete'),
      this.follow(this.onLocationDeleteSubscription(customerId), 'onLocationDelete', 'locationDelete'),
    );
  }

  removeDeletionSubscriptions(): void {
    close(this.deletionStreams);
  }

  onCustomerUpdateSubscription(CustomerId: string) {
    return getGraphqlOperation(onCustomerUpdateUsingCustomerID, { CustomerId });
  }

  onCustomerDeleteSubscription(OrganizationId: string) {
    return getGraphqlOperation(onCustomerDelete, { OrganizationId });
  }

  onCustomerStatusUpdateSubscription(OrganizationId: string) {
    return getGraphqlOperation(onCustomerStatusUpdate, { OrganizationId });
  }

  onUserAssignmentUpdateSubscription(customerId: string) {
    return getGraphqlOperation(onCustomerAssignmentUpdate, { customerId });
  }

  onLocationCreateSubscription(customerId: string) {
    return getGraphqlOperation(onLocationCreateUsingCustomerId, { customerId });
  }

  onLocationUpdateSubscription(customerId: string) {
    return getGraphqlOperation(onLocationUpdateUsingCustomerId, { customerId });
  }

  onLocationStatusUpdateSubscription(customerId: string) {
    return getGraphqlOperation(onLocationStatusUpdateUsingCustomerId, { customerId });
  }

  onLocationDeleteSubscription(customerId: string) {
    return getGraphqlOperation(onLocationDeleteUsingCustomerId, { customerId });
  }

  /** Merges a pushed record into the selected customer. */
  updateCustomerDetails<Kind extends CustomerUpdateTypes>(record: CustomerPushes[Kind], kind: Kind): void {
    const customer = selected.customer();
    if (!customer || !record.id) return;
    if (kind === CustomerUpdateTypes.LocationDelete) this.clearSystemAt(record.id);
    const { record: whole, isDoubtful } = complete(knownRecords(customer, kind), record);
    if (whole) replaceCustomer(customer, customerMerges[kind](customer, whole));
    if (isDoubtful && customer.id) void readAgain(customer.id);
  }

  /** Reads the customer's assigned users again. */
  async updateUserAssignmentListOnCustomer(customerId: string): Promise<void> {
    if (!selected.customer()) return;
    const reading = ++this.assignmentReadings;
    const answer = await this.service.getUsersAssignedToCustomer(customerId).catch(alreadyLogged);
    // A slow answer to an earlier change would take back a later one.
    if (reading !== this.assignmentReadings) return;
    // The user may have opened another customer during the wait.
    const customer = selected.customer();
    if (!answer || !customer || customer.id !== answer.id) return;
    replaceCustomer(customer, { ...customer, assigned_users: answer.assigned_users });
  }

  private clearSystemAt(locationId: string): void {
    const location = selected.customer()?.locations?.find(({ id }) => id === locationId);
    const system = selected.system();
    if (system && location?.systems?.some(({ id }) => id === system.id)) replaceSystem(system, {});
  }

  private follow<Field extends string, Kind extends CustomerUpdateTypes>(
    stream: GraphqlStream<{ [Name in Field]: CustomerPushes[Kind] | null }>,
    field: Field,
    kind: Kind,
  ): GraphqlSubscription {
    const merge = (record: CustomerPushes[Kind], push: GraphqlPush<unknown>) => {
      if (__DEV__ && written.includes(field)) logSubscriptionResponse(push);
      this.updateCustomerDetails(record, kind);
    };
    return listen(stream, field, merge, { error: report(field), gap: catchUp });
  }
}
