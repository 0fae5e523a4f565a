/** Brackets, blanks and hyphens are for people; some phones stumble over them. */
const dialled = (phoneNumber: string) => phoneNumber.replace(/[^\d+]/g, '');

export const addresses = {
  call: (phoneNumber: string) => `tel:${dialled(phoneNumber)}`,
  text: (phoneNumber: string) => `sms:${dialled(phoneNumber)}`,
  mail: (address: string) => `mailto:${encodeURIComponent(address).replace('%40', '@')}`,
};
