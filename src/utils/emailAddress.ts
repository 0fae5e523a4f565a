const word = '[^<>()[\\]\\\\.,;:\\s@"]+';
const name = `${word}(\\.${word})*|".+"`;
const domain = '\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z\\d-]+\\.)+[a-z]{2,}';
const emailAddress = new RegExp(`^(${name})@(${domain})$`);

export const isEmailAddress = (text: string): boolean => emailAddress.test(text.toLowerCase());

/** Whether a text is an e-mail address, or several with commas between them. Blanks around each don't matter. */
export const areEmailAddresses = (text: string, allowMultiple: boolean): boolean =>
  (allowMultiple ? text.split(',') : [text]).every((address) => isEmailAddress(address.trim()));
