/*
 * Subscribes to the pushes about systems and carries each one into the store. A pushed record goes
 * through `complete`, then through the merge for its kind, and `replaceCustomer` and
 * `replaceSystem` write the result. When the record leaves a doubt, or a stream reports a gap, the
 * customer is read again. The streams for new systems and statuses are opened and closed together,
 * apart from those for updates and deletions, and all are kept by kind in one map.
 */
import {
  onSystemCreateUsingCustomerID,
  onSystemDeleteUsingCustomerID,
  onSystemStatusUpdate,
  onSystemUpdateUsingCustomerID,
} from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import type { GraphqlStream, GraphqlSubscription } from '@/platform/graphql';
import type { SelectedCustomer } from '@/store/customers';
import type { SystemRecord } from '@/store/records';
import type { SelectedSystem } from '@/store/system';
import { complete } from './complete';
import { listen } from './listen';
import { type StatusPush, addSystem, changeSystem, refreshSystem, removeSystem, withStatus } from './merge';
import { catchUp, readAgain } from './readAgain';
import { replaceCustomer, replaceSystem, selected } from './selection';

/** What is pushed with each kind of change. */
interface SystemPushes {
  create: SystemRecord;
  update: SystemRecord;
  status: StatusPush;
  delete: { id: string };
}

type SystemChange = keyof SystemPushes;

/**
 * The same system can be held twice, in the customer's list and as the selected system, so each
 * kind has a merge for both. `inSystem` does not compare ids and relies on its caller for that. A
 * creation leaves the selected system as it is.
 */
const merges: {
  [Kind in SystemChange]: {
    inCustomer: (customer: SelectedCustomer, push: SystemPushes[Kind]) => SelectedCustomer;
    inSystem: (system: SelectedSystem, push: SystemPushes[Kind]) => SelectedSystem;
  };
} = {
  create: { inCustomer: addSystem, inSystem: (system) => system },
  update: {
    // The push says nothing of some fields, such as whether the system has reports.
    inCustomer: (customer, push) => changeSystem(customer, push.id, (system) => ({ ...system, ...push })),
    inSystem: refreshSystem,
  },
  status: {
    inCustomer: (customer, { id, status }) =>
      changeSystem(customer, id, (system) => withStatus(system, status)),
    inSystem: (system, { status }) => withStatus(system, status),
  },
  delete: { inCustomer: removeSystem, inSystem: () => ({}) },
};

/**
 * The selected system may appear twice, once from its location and once by itself, because the two
 * copies can know different fields.
 */
const knownSystems = (customer?: SelectedCustomer, system?: SelectedSystem): SelectedSystem[] => [
  ...(customer?.locations?.flatMap(({ systems }) => systems ?? []) ?? []),
  ...(system ? [system] : []),
];

/** Keeps the systems of the selected customer and the selected system current. */
export class SystemSubscriptions {
  /**
   * Holds at most one open subscription for each kind of change.
   */
  private readonly streams = new Map<SystemChange, GraphqlSubscription>();

  /**
   * Opens nothing unless both ids are there. Statuses are followed for the whole organization, so
   * they may concern systems that this customer does not have; those match nothing and cause no
   * dispatch.
   */
  addSubscriptions(customerId: string | null | undefined, organizationId: string | null | undefined): void {
    if (!customerId || !organizationId) return;
    const created = getGraphqlOperation(onSystemCreateUsingCustomerID, { CustomerId: customerId });
    const statusChanged = getGraphqlOperation(onSystemStatusUpdate, { OrganizationId: organizationId });
    this.follow('create', created, 'onSystemCreate');
    this.follow('status', statusChanged, 'onSystemStatusUpdate');
  }

  removeSubscriptions(): void {
    this.close('create');
    this.close('status');
  }

  updateSystemSubscription(customerId: string): void {
    const updated = getGraphqlOperation(onSystemUpdateUsingCustomerID, { CustomerId: customerId });
    this.follow('update', updated, 'onSystemUpdate');
  }

  addDeleteSystemSubscription(customerId: string): void {
    const deleted = getGraphqlOperation(onSystemDeleteUsingCustomerID, { CustomerId: customerId });
    this.follow('delete', deleted, 'onSystemDelete');
  }

  /**
   * Leaves the streams for creations and statuses open.
   */
  removeDeleteAndUpdateSystemSubscription(): void {
    this.close('delete');
    this.close('update');
  }

  /** Merges a pushed record into the selected customer, then into the selected system when it is the same. */
  updateSystemDetails<Kind extends SystemChange>(record: SystemPushes[Kind], kind: Kind): void {
    if (!record.id) return;
    // Both are read before anything is written, so the two merges start from the same state.
    const customer = selected.customer();
    const system = selected.system();
    // Only these kinds carry a full record whose gaps the known systems can fill.
    const known = kind === 'create' || kind === 'update' ? knownSystems(customer, system) : undefined;
    const { record: whole, isDoubtful } = complete(known, record);
    if (whole) {
      const { inCustomer, inSystem } = merges[kind];
      if (customer) replaceCustomer(customer, inCustomer(customer, whole));
      // A deletion turns the selected system into an empty object, which `selected.system` then
      // reports as no selection.
      if (system?.id === whole.id) replaceSystem(system, inSystem(system, whole));
    }
    // Can follow a merge as well: what is certain shows at once and the reading settles the rest.
    // It is not awaited, so the caller goes on immediately.
    if (isDoubtful && customer?.id) void readAgain(customer.id);
  }

  private follow<Kind extends SystemChange, Field extends string>(
    kind: Kind,
    stream: GraphqlStream<{ [Name in Field]: SystemPushes[Kind] | null }>,
    field: Field,
  ): void {
    // Without this, a second call for the same kind would overwrite the map entry and leave the
    // earlier stream running with nothing to stop it by.
    this.close(kind);
    this.streams.set(
      kind,
      listen(stream, field, (record) => this.updateSystemDetails(record, kind), { gap: catchUp }),
    );
  }

  /**
   * Does nothing for a kind that is not open, so closing twice is harmless.
   */
  private close(kind: SystemChange): void {
    this.streams.get(kind)?.unsubscribe();
    this.streams.delete(kind);
  }
}
