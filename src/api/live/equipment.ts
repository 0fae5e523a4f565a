import {
  onEquipmentCreate,
  onEquipmentDelete,
  onEquipmentStatusUpdate,
  onEquipmentUpdate,
} from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import type { GraphqlStream, GraphqlSubscription } from '@/platform/graphql';
import type { EntityStatus, EquipmentRecord } from '@/store/records';
import { logSubscriptionSubscribeError } from '@/utils/common';
import { logFailure } from '../services/answers';
import { complete } from './complete';
import { close, listen } from './listen';
import { type StatusPush, change, put, withStatus, without } from './merge';
import { catchUp } from './readAgain';
import { readSystem } from './readSystem';
import { replaceSystem, selected } from './selection';

/** What is pushed with each kind of change. */
interface EquipmentPushes {
  create: EquipmentRecord;
  update: Omit<EquipmentRecord, 'status'> & { status: Omit<EntityStatus, 'priority'> };
  status: StatusPush;
  delete: { id: string };
}

const merges: {
  [Kind in keyof EquipmentPushes]: (
    equipment: EquipmentRecord[],
    push: EquipmentPushes[Kind],
  ) => EquipmentRecord[];
} = {
  create: put,
  update: (equipment, push) =>
    change(equipment, push.id, (unit) => ({
      ...unit,
      ...push,
      status: { ...unit.status, ...push.status },
    })),
  status: (equipment, { id, status }) => change(equipment, id, (unit) => withStatus(unit, status)),
  delete: (equipment, { id }) => without(equipment, id),
};

/** Keeps the equipment of the selected system current. */
export class EquipmentsSubscriptions {
  private readonly streams: GraphqlSubscription[] = [];

  addSubscriptions(OrganizationId: string, SystemId: string): void {
    this.removeSubscriptions();
    const created = getGraphqlOperation(onEquipmentCreate, { SystemId });
    const updated = getGraphqlOperation(onEquipmentUpdate, { SystemId });
    const deleted = getGraphqlOperation(onEquipmentDelete, { SystemId });
    const statusChanged = getGraphqlOperation(onEquipmentStatusUpdate, { OrganizationId, SystemId });
    this.follow(created, 'onEquipmentCreate', 'create', SystemId);
    this.follow(updated, 'onEquipmentUpdate', 'update', SystemId);
    this.follow(deleted, 'onEquipmentDelete', 'delete', SystemId);
    this.follow(statusChanged, 'onEquipmentStatusUpdate', 'status', SystemId);
  }

  removeSubscriptions(): void {
    close(this.streams);
  }

  /** Merges a pushed unit into the selected system, if that is the one it belongs to. */
  updateEquipmentDetails<Kind extends keyof EquipmentPushes>(
    record: EquipmentPushes[Kind],
    kind: Kind,
    systemId: string,
  ): void {
    const system = selected.system();
    if (system?.id !== systemId) return;
    const equipment = system.equipments ?? [];
    const isWhole = kind === 'create' || kind === 'update';
    const { record: whole, isDoubtful } = complete(isWhole ? equipment : undefined, record);
    if (whole) replaceSystem(system, { ...system, equipments: merges[kind](equipment, whole) });
    if (isDoubtful) readSystem(systemId).catch(logFailure);
  }

  private follow<Kind extends keyof EquipmentPushes, Field extends string>(
    stream: GraphqlStream<{ [Name in Field]: EquipmentPushes[Kind] | null }>,
    field: Field,
    kind: Kind,
    systemId: string,
  ): void {
    const merge = (record: EquipmentPushes[Kind]) => this.updateEquipmentDetails(record, kind, systemId);
    this.streams.push(listen(stream, field, merge, { error: logSubscriptionSubscribeError, gap: catchUp }));
  }
}
