import { DegreeUnits } from '@/constants/enumerations';
import type { PlainTime } from './math';

export const dateToPlainTime = (date: Date): PlainTime => ({
  hour: date.getHours(),
  minute: date.getMinutes(),
});

/** The local time of day: "1:07 PM", or "13:07". */
export function formatDateToTime(value: PlainTime | Date | number | string, is24Hour = false): string {
  const isPlainTime = typeof value === 'object' && 'hour' in value;
  const { hour, minute } = isPlainTime ? value : dateToPlainTime(new Date(value));
  const minutes = String(minute).padStart(2, '0');
  if (is24Hour) return `${hour}:${minutes}`;
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
}

export const formatDegreeUnits = (units: unknown): DegreeUnits =>
  units === 0 ? DegreeUnits.Fahrenheit : DegreeUnits.Celsius;
