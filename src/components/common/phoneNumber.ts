const LENGTH = 10;

/** The ten digits of a United States number, whatever form it was typed, pasted or stored in. */
export function phoneDigits(text: string): string {
  const digits = text.replace(/\D/g, '');
  const hasCountryCode = text.trimStart().startsWith('+1') || (digits.length > LENGTH && digits[0] === '1');
  return digits.slice(hasCountryCode ? 1 : 0).slice(0, LENGTH);
}

/** "+1 (555) 123-4567", as far as there are digits. */
export function formatPhoneDigits(digits: string): string {
  if (digits === '') return '';
  const area = digits.slice(0, 3);
  const exchange = digits.slice(3, 6);
  const line = digits.slice(6);
  return `+1 (${area}${exchange && `) ${exchange}`}${line && `-${line}`}`;
}
