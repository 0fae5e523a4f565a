const LENGTH = 10;
const SHORTEST_FOREIGN = 8;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Neither from abroad nor with an extension, which the United States form has no room for. */
const isAmerican = (text: string) => !/^\s*\+\s*[02-9]|[a-z#]\D*\d/i.test(text);

const hasForm = (text: string) => text.startsWith('+1 (');

/** The digits of a United States number, whatever form it was typed, pasted or stored in. */
function americanDigits(text: string): string {
  const digits = digitsOf(text);
  // No area code begins with 1, but what is left of one may while it is corrected within the brackets.
  return hasForm(text) ? digits.slice(1) : digits.replace(/^1+/, '');
}

/** What stands before the first digit of the number itself. A plus may begin any country's. */
const begunCountryCode = (text: string) => (digitsOf(text) ? '+1' : text.trim() === '+' ? '+' : '');

/** "+1 (555) 123-4567", as far as there are digits. */
function formatAmerican(text: string): string {
  const digits = americanDigits(text);
  if (digits === '') return hasForm(text) ? '' : begunCountryCode(text);
  const area = digits.slice(0, 3);
  const exchange = digits.slice(3, 6);
  const line = digits.slice(6);
  return `+1 (${area}${exchange && `) ${exchange}`}${line && `-${line}`}`;
}

/** The usual form of a United States number; any other stays as it is stored. */
export const shownPhoneNumber = (stored: string): string =>
  isAmerican(stored) && /^1?\d{10}$/.test(digitsOf(stored)) && americanDigits(stored).length === LENGTH
    ? formatAmerican(stored)
    : stored;

/** What typing makes of a number. One that is not in the United States form stays as it is typed. */
export function typedPhoneNumber(text: string, before: string): string {
  return before === formatAmerican(before) && isAmerican(text) ? formatAmerican(text) : text;
}

export const isWholePhoneNumber = (text: string): boolean =>
  isAmerican(text) ? americanDigits(text).length === LENGTH : digitsOf(text).length >= SHORTEST_FOREIGN;
