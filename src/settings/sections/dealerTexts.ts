/** What a thermostat takes as its dealer's contact texts: each check tells what is wrong. */
import { isValidPhoneNumber } from 'libphonenumber-js/min';
import { StringConstants } from '@/constants/strings';
import { isEmailAddress } from '@/utils/emailAddress';
import { DEALER_WEBSITE_REGEX } from '@/utils/validation';

const LONGEST_ADDRESS = 64;
export const LONGEST_MESSAGE = 256;

type Check = (text: string) => string | undefined;

export const checkName: Check = (text) => (text.trim() ? undefined : 'Enter valid name');

export const checkPhone: Check = (text) =>
  isValidPhoneNumber(text, 'US') ? undefined : 'Enter valid phone number';

export const checkEmail: Check = (text) => {
  if (!isEmailAddress(text)) return 'Enter valid email';
  return text.length > LONGEST_ADDRESS ? `Email cannot exceed ${LONGEST_ADDRESS} characters` : undefined;
};

export const checkWebsite: Check = (text) => {
  if (!DEALER_WEBSITE_REGEX.test(text)) return StringConstants.WebsiteInputError;
  return text.length > LONGEST_ADDRESS ? `Website cannot exceed ${LONGEST_ADDRESS} characters` : undefined;
};

export const checkMessage: Check = (text) => {
  const { length } = text.trim();
  if (length === 0) return 'Enter valid message';
  return length > LONGEST_MESSAGE ? `Message cannot exceed ${LONGEST_MESSAGE} characters` : undefined;
};
