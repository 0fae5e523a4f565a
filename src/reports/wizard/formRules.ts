import { StringConstants } from '@/constants/strings';
import type { FormDataKey } from '@/store/reportForm';
import { isEmailAddress } from '@/utils/emailAddress';
import { isWholePhoneNumber } from '@/utils/phoneNumber';

const { ErrorMsg } = StringConstants.Reports;

const LONGEST_POSTAL_CODE = 10;

interface Rule {
  validate: (text: string) => true | string;
}

const filled = (
  emptyText: string,
  isValid: (text: string) => boolean = () => true,
  invalidText = '',
): Rule => ({
  validate: (text) => {
    const entry = text.trim();
    if (!entry) return emptyText;
    return isValid(entry) || invalidText;
  },
});

/** What the texts of a report's forms must be. */
export const formRules: { readonly [Key in FormDataKey]?: Rule } = {
  first_name: filled(ErrorMsg.FirstName),
  last_name: filled(ErrorMsg.LastName),
  reported_by: filled(ErrorMsg.ReportedBy),
  name: filled(ErrorMsg.DealerName),
  phone_number: filled(ErrorMsg.PhoneNumberEmpty, isWholePhoneNumber, ErrorMsg.PhoneNumberNotValid),
  email: filled(ErrorMsg.EmailEmpty, isEmailAddress, ErrorMsg.EmailNotValid),
  address_1: filled(ErrorMsg.StreetAdress),
  city: filled(ErrorMsg.City),
  zip_code: filled(
    ErrorMsg.PostalCodeEmpty,
    (code) => code.length <= LONGEST_POSTAL_CODE,
    ErrorMsg.PostalCodeNotValid,
  ),
};
