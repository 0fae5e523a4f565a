export const UPPERCASE_AND_DIGITS = /^[A-Z0-9]*$/;
export const ALPHANUMERIC_UNDERSCORE = /^[\w]+$/;
export const STRICT_ALPHANUMERIC = /^[A-Za-z0-9]*$/;
export const DIGITS = /^\d*$/;
/** What to remove from a shown temperature to have its digits; a minus sign goes too. */
export const EXTRACT_DIGITS = /[^0-9.]+/g;

/** A stored number; "+1 ($1) $2-$3" turns it into the form that is shown. */
export const PHONE_NUMBER = /^(\d{3})(\d{3})(\d{4})$/g;
/** A number in the form that is shown. */
export const US_PHONE_NUMBER = /^\+1 \(\d{3}\) \d{3}-\d{4}$/;

/** Finds the name of a report file in a path. */
export const HOMEOWNER_COMMISSIONING_REPORT = /(HomeownerReport.*?\.pdf|CommissioningReport.*?\.pdf)/;

/** No repeat stands inside another: a long address that doesn't match would take seconds to refuse. */
export const DEALER_WEBSITE_REGEX =
  /^((http|https):\/\/)?(www.)?(?!.*(http|https|www.))[a-zA-Z0-9_-]+(\.[a-zA-Z]+)+(\/)?.[\w\?[a-zA-Z-_%\/@?]*([^\/\w\?[a-zA-Z0-9_-]+=\w+(&[a-zA-Z0-9_]+=\w+)*)?$/;

/** The rule of one field of a location. */
export interface TextSchema {
  isValid(text: string | null | undefined): boolean;
}

const required = (max = Infinity, pattern = /^/): TextSchema => ({
  isValid: (text) => typeof text === 'string' && text !== '' && text.length <= max && pattern.test(text),
});
const optional = (max: number): TextSchema => ({ isValid: (text) => (text ?? '').length <= max });

export const LOCATION_NAME_SCHEMA = required(100);
export const LOCATION_STREET_SCHEMA = required(125);
export const LOCATION_APARTMENT_SCHEMA = optional(125);
export const LOCATION_CITY_SCHEMA = required(125);
export const LOCATION_PROVINCE_SCHEMA = required();
export const LOCATION_COUNTRY_SCHEMA = required();
export const LOCATION_ADDRESS_SCHEMA = required();
export const LOCATION_ZIP_SCHEMA = required(11, /^[0-9]{5}(?:-[0-9]{4})?$/);
export const LOCATION_ZIP_SCHEMA_CANADA = required(
  11,
  /^[ABCEGHJ-NPRSTVXY]\d[ABCEGHJ-NPRSTV-Z][ ]?\d[ABCEGHJ-NPRSTV-Z]\d$/i,
);

/** The longest refrigerant lines, in feet, by the efficiency of the outdoor unit. */
export const normalEnhancedLineLength = 100;
export const cchpMaxLineLength = 150;
/** The capacity, in tons, at which an outdoor line for cold climates has rules of its own. */
export const cchpCompatibleModelTonnage = 5;
