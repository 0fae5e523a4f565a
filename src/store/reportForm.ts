/** The fields of the customer, dealer and location forms of a report. */

const named = <Name extends string>(...names: Name[]) =>
  Object.freeze(Object.fromEntries(names.map((name) => [name, name]))) as { readonly [Each in Name]: Each };

export const FormDataKeys = named(
  'first_name',
  'last_name',
  'reported_by',
  'name',
  'phone_number',
  'email',
  'website',
  'address_1',
  'address_2',
  'city',
  'state_id',
  'zip_code',
  'country_id',
);
export type FormDataKey = keyof typeof FormDataKeys;

export const FormDataTypes = named('TextInput', 'TextInputMask', 'GooglePlaces', 'TouchablePicker');

/** A form shows its own fields and those of `All`. */
export const FormType = named('Customer', 'Dealer', 'Location', 'All');

export const PickerType = { Country: 'country', State: 'state' } as const;

export const ValidationErrors = named('isCountryEmpty', 'isStateEmpty', 'isAddress1Empty');

/** The parts of an address that are read from a chosen place. */
export const GooglePlacesTypes = {
  StreetNumber: 'street_number',
  Route: 'route',
  AdminArea1: 'administrative_area_level_1',
  Locality: 'locality',
  PostalCode: 'postal_code',
} as const;

/** What the pickers hold before their lists arrive. */
export const InitialCountryStateList = [{ id: 'empty', name: '', short_code: '' }];

export interface FormField {
  key: FormDataKey;
  placeholder: string;
  type: keyof typeof FormDataTypes;
  formType: keyof typeof FormType;
  charLimit?: number;
  pickerType?: (typeof PickerType)[keyof typeof PickerType];
}

/** In the order in which a form shows them. */
export const FormDataModel: readonly FormField[] = [
  { key: 'first_name', placeholder: 'First Name', type: 'TextInput', formType: 'Customer', charLimit: 25 },
  { key: 'last_name', placeholder: 'Last Name', type: 'TextInput', formType: 'Customer', charLimit: 25 },
  {
    key: 'reported_by',
    placeholder: 'Report Created by',
    type: 'TextInput',
    formType: 'Dealer',
    charLimit: 50,
  },
  { key: 'name', placeholder: 'Dealer Name', type: 'TextInput', formType: 'Dealer', charLimit: 25 },
  { key: 'phone_number', placeholder: 'Dealer Phone', type: 'TextInputMask', formType: 'Dealer' },
  { key: 'email', placeholder: 'Dealer Email', type: 'TextInput', formType: 'Dealer' },
  { key: 'website', placeholder: 'Dealer Website', type: 'TextInput', formType: 'Dealer' },
  { key: 'address_1', placeholder: 'Street Address', type: 'GooglePlaces', formType: 'All' },
  { key: 'address_2', placeholder: 'Apt, Suite, etc.', type: 'TextInput', formType: 'All' },
  { key: 'city', placeholder: 'City', type: 'TextInput', formType: 'All' },
  { key: 'state_id', placeholder: 'State', type: 'TouchablePicker', formType: 'All', pickerType: 'state' },
  { key: 'zip_code', placeholder: 'Postal Code', type: 'TextInput', formType: 'All', charLimit: 10 },
  {
    key: 'country_id',
    placeholder: 'Select Country',
    type: 'TouchablePicker',
    formType: 'All',
    pickerType: 'country',
  },
];

const customerFields = [
  'first_name',
  'last_name',
  'address_1',
  'address_2',
  'city',
  'state_id',
  'zip_code',
  'country_id',
] as const;

const dealerFields = [
  'reported_by',
  'name',
  'phone_number',
  'email',
  'website',
  'address_1',
  'address_2',
  'city',
  'state_id',
  'zip_code',
  'country_id',
] as const;

export type CustomerForm = Record<(typeof customerFields)[number], string>;
export type DealerForm = Record<(typeof dealerFields)[number], string>;

const empty = <Field extends string>(fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, ''])) as Record<Field, string>;

export const emptyCustomerForm: CustomerForm = empty(customerFields);
export const emptyDealerForm: DealerForm = empty(dealerFields);

/** A new record of the given fields; absent ones stay absent. */
const pick = <Field extends string>(fields: readonly Field[], data: Partial<Record<Field, string>>) =>
  Object.fromEntries(fields.filter((field) => field in data).map((field) => [field, data[field]])) as Partial<
    Record<Field, string>
  >;

export const formatCustomerInfo = (data: Partial<CustomerForm>): Partial<CustomerForm> =>
  pick(customerFields, data);

export const formatDealerInfo = (data: Partial<DealerForm>): Partial<DealerForm> => pick(dealerFields, data);
