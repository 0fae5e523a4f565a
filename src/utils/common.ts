import {
  EquipmentRefrigerantTypes,
  ThermostatModelType,
  ThermostatProtocolType,
} from '@/constants/enumerations';
import { indoorEquipments, outdoorEquipments } from '@/constants/equipment';
import { StringConstants } from '@/constants/strings';
import { feedback, type ToastDuration } from '@/platform/feedback';
import type { GraphqlProblem, GraphqlPush } from '@/platform/graphql';
import { MathUtils, type PlainTime, TemperatureUnit } from './math';

export { dateToPlainTime, formatDateToTime, formatDegreeUnits } from './formats';

/** The roles of an organisation's users, as the cloud numbers them. */
export enum UserType {
  Owner = 1,
  Admin = 2,
  Technician = 3,
  Installer = 4,
}

/** The filter of the locations map that shows a location of this status. */
export const LocationFilters = {
  critical: 'Critical',
  minor: 'Minor',
  reminder: 'Reminder',
  online: 'Online',
  offline: 'Offline',
  'no access': 'NoAccess',
} as const;

export const twentyFourHoursInMs = 86_400_000;

export function showToast(message: string, delayMs = 0, duration: ToastDuration = 'short'): void {
  setTimeout(() => feedback.toast(message, duration), delayMs);
}

export function showAlert(message: string, delayMs = 0): void {
  setTimeout(() => feedback.alert('', message), delayMs);
}

export function showAlertWithTwoButtons(
  title: string,
  message: string,
  okText: string,
  onOk: () => void,
  cancelText: string = StringConstants.Alert.ButtonTitle.Cancel,
): void {
  feedback.alert(title, message, [
    { text: okText, onPress: () => onOk() },
    { text: cancelText, style: 'cancel' },
  ]);
}

/** Today at the given time of day. */
export function plainTimeToDate({ hour, minute }: PlainTime): Date {
  const date = new Date();
  date.setHours(hour, minute, 0, 0);
  return date;
}

export const getDegreeUnit = (datamap: { units?: unknown }) =>
  TemperatureUnit.format(TemperatureUnit.get(datamap));

export function percentFormatter(value: number | string): string {
  const numbers = String(value).match(/-?\d*\.?\d+/g);
  return numbers ? `${numbers.join(',')}%` : '';
}

export const fill = MathUtils.fill;

interface Equipment {
  type?: string | null;
  name?: string | null;
  prefix?: string | null;
  refrigerant_type?: string | null;
}

const findUnit = (type: string, equipments?: readonly Equipment[] | null) =>
  equipments?.find(
    (equipment) =>
      equipment.type === type && [...indoorEquipments, ...outdoorEquipments].includes(equipment.name ?? ''),
  );

/** The family name of the indoor or outdoor unit, such as "Heat Pump". */
export const findPrefixByType = (type: string, equipments?: readonly Equipment[] | null) =>
  findUnit(type, equipments)?.name ?? undefined;

/** The model prefix of the indoor or outdoor unit. */
export const findEquipmentModelByType = (type: string, equipments?: readonly Equipment[] | null) =>
  findUnit(type, equipments)?.prefix ?? undefined;

export const isR32RefrigerantConnected = (equipments?: readonly Equipment[] | null): boolean =>
  equipments?.some(({ refrigerant_type }) => refrigerant_type === EquipmentRefrigerantTypes.R32) ?? false;

export const getThermostatModelType = (protocol?: string | null): ThermostatModelType =>
  protocol === ThermostatProtocolType.R33 || protocol === ThermostatProtocolType.Q5Q6
    ? ThermostatModelType.AxoLite
    : ThermostatModelType.AxoPlus;

function pickerNumber(text: string): number | 'MAX' {
  const number = text.match(/[+-]?\d*\.?\d+/)?.[0];
  if (number !== undefined) return Number(number);
  return text === 'MAX' ? 'MAX' : NaN;
}

/** The row of a picker that shows the current value; the part chooses one side of a value such as "65°F/75°F". */
export function findIndexByValue(list: readonly unknown[], value: unknown, part: number): number {
  const wanted = pickerNumber(String(value).split('/')[part] ?? '');
  return list.findIndex((entry) => pickerNumber(String(entry)) === wanted);
}

export const isKeyValueObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isObjectEmpty = (record: object): boolean =>
  Object.values(record).every((value) => value === '');

export const isEmptyOrContainSpaces = (text: string | null | undefined): boolean => /^ *$/.test(text ?? '');

export function logSubscriptionResponse({ value }: GraphqlPush<unknown>): void {
  console.debug('SUBSCRIPTION RESPONSE DATA --->', JSON.stringify(value.data));
  console.debug('SUBSCRIPTION RESPONSE ERROR --->', JSON.stringify(value.errors));
}

/** Only the messages: the rest of a failure may hold the request with its token. */
export function logSubscriptionSubscribeError({ errors }: { errors: GraphqlProblem[] }): void {
  const messages = errors.map(({ message }) => message);
  console.debug('SUBSCRIPTION SUBSCRIBE ERROR --->', JSON.stringify(messages));
}
