const FORM =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.(\d+))?)?)?\s*(?:Z|UTC|GMT|([+-])(\d\d):?(\d\d)?)?$/i;

/**
 * A moment that the cloud tells. Its texts come in several forms, of which phones read only the standard one; a time
 * that names no zone is in UTC. What cannot be read is an invalid date.
 */
export function cloudDate(moment: string | number | Date | null | undefined): Date {
  if (typeof moment !== 'string') return new Date(moment ?? NaN);
  const parts = FORM.exec(moment.trim());
  if (!parts) return new Date(moment);
  const [, year, month, day, hour = 0, minute = 0, second = 0, fraction = '', sign, ahead = 0, aheadBy = 0] =
    parts;
  const milliseconds = Number(`0.${fraction}0`) * 1000;
  const inZone = Date.UTC(
    Number(year),
    Number(month) - 1,
    Number(day),
    Number(hour),
    Number(minute),
    Number(second),
    milliseconds,
  );
  const offset = (Number(ahead) * 60 + Number(aheadBy)) * 60_000;
  return new Date(sign === '-' ? inZone + offset : inZone - offset);
}
