/*
 * Runs the entries through a fixed list of checks and turns the first that fails into an alert;
 * undefined means that all passed. State and country are checked by name, and the country's name
 * also picks the schema for the zip code. The entries are handed to the schemas as given, without
 * trimming.
 */
import type { AlertData } from '@/components/common/alerts/types';
import { Countries } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import {
  LOCATION_ADDRESS_SCHEMA,
  LOCATION_APARTMENT_SCHEMA,
  LOCATION_CITY_SCHEMA,
  LOCATION_COUNTRY_SCHEMA,
  LOCATION_PROVINCE_SCHEMA,
  LOCATION_ZIP_SCHEMA,
  LOCATION_ZIP_SCHEMA_CANADA,
} from '@/utils/validation';

const { locationAlertTitle: Titles, locationAlertDesc: Texts } = StringConstants.TesmorInstaller;

export interface AddressEntries {
  address_1: string;
  address_2: string;
  city: string;
  zip_code: string;
  state: string;
  country: string;
}

interface Check {
  isValid: (entries: AddressEntries) => boolean;
  title: string;
  description: string;
}

/**
 * A country other than the United States gets the Canadian schema.
 */
const zipSchema = ({ country }: AddressEntries) =>
  country === Countries.UnitedStates ? LOCATION_ZIP_SCHEMA : LOCATION_ZIP_SCHEMA_CANADA;

/**
 * The order decides which alert comes first: with a wrong city and a wrong zip code, the user is
 * told of the city.
 */
const checks: readonly Check[] = [
  {
    isValid: ({ address_1 }) => LOCATION_ADDRESS_SCHEMA.isValid(address_1),
    title: Titles.AlertInvalidAddressTitle,
    description: Texts.AlertInvalidAddressDescription,
  },
  {
    isValid: ({ city }) => LOCATION_CITY_SCHEMA.isValid(city),
    title: Titles.AlertInvalidCityTitle,
    description: Texts.AlertInvalidCityDescription,
  },
  {
    // The length is tested first, so '7700' with its four characters fails whatever the schema
    // says.
    isValid: (entries) => entries.zip_code.length >= 5 && zipSchema(entries).isValid(entries.zip_code),
    title: Titles.AlertInvalidZipTitle,
    description: Texts.AlertInvalidZipDescription,
  },
  {
    isValid: ({ state }) => LOCATION_PROVINCE_SCHEMA.isValid(state),
    title: Titles.AlertInvalidStateTitle,
    description: Texts.AlertInvalidStateDescription,
  },
  {
    isValid: ({ country }) => LOCATION_COUNTRY_SCHEMA.isValid(country),
    title: Titles.AlertInvalidCountryTitle,
    description: Texts.AlertInvalidCountryDescription,
  },
  {
    isValid: ({ address_2 }) => LOCATION_APARTMENT_SCHEMA.isValid(address_2),
    title: Titles.AlertInvalidApartmentTitle,
    description: Texts.AlertInvalidApartmentDescription,
  },
];

/** What to tell the user about the first entry that is wrong. */
export function validateFormData(entries: AddressEntries): AlertData | undefined {
  const failed = checks.find(({ isValid }) => !isValid(entries));
  return failed && { title: failed.title, description: failed.description, positiveButtonText: 'OK' };
}
