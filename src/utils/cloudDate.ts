const FORM =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.(\d+))?)?)?\s*(Z|UTC|GMT|([+-])(\d\d):?(\d\d)?)?$/i;

/**
 * A moment that the cloud tells. Its texts come in several forms, of which phones read only the standard one; a time
 * that names no zone is in UTC unless it is meant for wherever the phone is. What cannot be read is an invalid date.
 */
export function cloudDate(
  moment: string | number | Date | null | undefined,
  usualZone: 'UTC' | 'phone' = 'UTC',
): Date {
  if (typeof moment !== 'string') return new Date(moment ?? NaN);
  const parts = FORM.exec(moment.trim());
  if (!parts) return new Date(moment);
  const [
    ,
    year,
    month,
    day,
    hour = 0,
    minute = 0,
    second = 0,
    fraction = '',
    zone,
    sign,
    ahead = 0,
    aheadBy = 0,
  ] = parts;
  const reading = [
    Number(year),
    Number(month) - 1,
    Number(day),
    Number(hour),
    Number(minute),
    Number(second),
    Number(`0.${fraction}0`) * 1000,
  ] as const;
  if (!zone && usualZone === 'phone') return new Date(...reading);
  const inZone = Date.UTC(...reading);
  const offset = (Number(ahead) * 60 + Number(aheadBy)) * 60_000;
  return new Date(sign === '-' ? inZone + offset : inZone - offset);
}
