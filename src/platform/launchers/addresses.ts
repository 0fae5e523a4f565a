/** The number and its extension. Brackets, blanks and hyphens are for people; some phones stumble over them. */
const dialled = (phoneNumber: string) =>
  phoneNumber.split(/[a-z#]+/i).map((part) => part.replace(/[^\d+]/g, ''));

export const addresses = {
  /** The comma lets the phone wait until the call is taken. */
  call: (phoneNumber: string) => `tel:${dialled(phoneNumber).filter(Boolean).join(',')}`,
  text: (phoneNumber: string) => `sms:${dialled(phoneNumber)[0]}`,
  mail: (address: string) => `mailto:${encodeURIComponent(address).replace('%40', '@')}`,
};
