import { useEffect, useState } from 'react';
import { useForm, type Control } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/address/AddressField';
import { placeAddress } from '@/components/address/placeAddress';
import { FormattedField } from '@/components/common/fields/FormattedField';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { PhoneField } from '@/components/common/fields/PhoneField';
import { SelectField } from '@/components/common/fields/SelectField';
import { useFormField } from '@/components/common/fields/useFormField';
import { useNewest } from '@/components/common/reading/useNewest';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { places, type PlaceSuggestion } from '@/platform/places';
import {
  FormDataKeys,
  FormDataModel,
  GooglePlacesTypes,
  PickerType,
  type FormDataKey,
  type FormField,
} from '@/store/reportForm';
import { showToast } from '@/utils/common';
import { shownPhoneNumber } from '@/utils/phoneNumber';
import { withoutSpecialCharacters } from './allowedText';
import { formRules } from './formRules';
import { useReportRegions } from './useReportRegions';

export type ReportFormValues = Record<FormDataKey, string>;

interface CustomerLocationFormProps {
  /** Read once: what is typed stays. */
  customerDetails: Partial<ReportFormValues>;
  formType: 'Customer' | 'Dealer';
  /** Receives the values once every check passes. */
  onFormSubmit: (values: ReportFormValues) => void;
  /** Receives the operation that checks the form and, when all is well, submits it. */
  bindSubmitForm: (submit: () => Promise<void>) => void;
  /** Receives the values as they stand, valid or not, when the form goes. */
  onLeave: (values: ReportFormValues) => void;
}

const { Customers, Toast } = StringConstants;
const { SelectCountry, SelectState } = Customers.CustomerLocationForm;

const filteredFields: readonly FormDataKey[] = ['first_name', 'last_name', 'reported_by', 'name'];
const asTyped = (text: string) => text;

const keyboards: Partial<Record<FormDataKey, 'email-address' | 'url'>> = {
  email: 'email-address',
  website: 'url',
};

function getFormInitialData(details: Partial<ReportFormValues>): ReportFormValues {
  const keys = Object.values(FormDataKeys);
  return Object.fromEntries(keys.map((key) => [key, details[key] ?? ''])) as ReportFormValues;
}

/** The names, contact details and address of a report's customer or dealer. Its host shows the buttons. */
export function CustomerLocationForm({
  customerDetails,
  formType,
  onFormSubmit,
  bindSubmitForm,
  onLeave,
}: CustomerLocationFormProps) {
  const [initial] = useState(() => getFormInitialData(customerDetails));
  const { control, handleSubmit, setValue, getValues, formState } = useForm({ defaultValues: initial });
  const regions = useReportRegions(initial);
  const { country, state } = regions;
  const [isReadingPlace, setReadingPlace] = useState(false);
  const { isSubmitted } = formState;

  const withRegions = (texts: ReportFormValues): ReportFormValues => ({
    ...texts,
    ...regions.ids,
    phone_number: shownPhoneNumber(texts.phone_number),
  });

  useEffect(() =>
    bindSubmitForm(
      handleSubmit((texts) => {
        // Until a chosen place is read, the fields hold half an address.
        if (country && state && !isReadingPlace) onFormSubmit(withRegions(texts));
      }),
    ),
  );

  const leave = useNewest(() => onLeave(withRegions(getValues())));
  useEffect(() => () => leave.current(), [leave]);

  const setTexts = (texts: Partial<ReportFormValues>) => {
    for (const [key, text] of Object.entries(texts)) {
      setValue(key as FormDataKey, text, { shouldValidate: isSubmitted });
    }
  };

  const chooseCountry = (id: string) => {
    if (id === country?.id) return;
    setTexts({ address_1: '', address_2: '', city: '', zip_code: '' });
    regions.chooseCountry(id);
  };

  const choosePlace = async ({ id }: PlaceSuggestion) => {
    Keyboard.dismiss();
    setReadingPlace(true);
    try {
      const details = await places.details(id);
      const hasPart = (type: string) => details.address_components?.some(({ types }) => types[0] === type);
      if (!hasPart(GooglePlacesTypes.StreetNumber) || !hasPart(GooglePlacesTypes.Route)) {
        return setTexts({ address_1: '' });
      }
      const place = placeAddress(details);
      setTexts({ address_1: place.address_1, address_2: '', city: place.city, zip_code: place.zip_code });
      if (place.country) regions.choosePlace(place);
    } catch (failure) {
      console.error('The place could not be read', failure instanceof Error ? failure.message : failure);
      showToast(Toast.ErrorOccurred);
    } finally {
      setReadingPlace(false);
    }
  };

  const drawField = (field: FormField) => {
    switch (field.type) {
      case 'GooglePlaces':
        return (
          <StreetField
            key={field.key}
            field={field}
            control={control}
            country={country?.short_code}
            onChoose={(suggestion) => void choosePlace(suggestion)}
          />
        );
      case 'TouchablePicker':
        return field.pickerType === PickerType.Country ? (
          <SelectField
            key={field.key}
            placeholder={SelectCountry}
            caption="Country"
            options={regions.countries}
            selectedId={country?.id}
            onSelect={({ id }) => chooseCountry(id)}
            error={isSubmitted && !country ? SelectCountry : undefined}
          />
        ) : (
          <SelectField
            key={field.key}
            placeholder={SelectState}
            caption="State"
            options={regions.states}
            selectedId={state?.id}
            onSelect={({ id }) => regions.chooseState(id)}
            disabled={!country}
            error={isSubmitted && !state ? SelectState : undefined}
          />
        );
      default:
        return <EntryField key={field.key} field={field} control={control} />;
    }
  };

  return (
    <View style={styles.page}>
      {regions.hasFailed && (
        <FailureNotice reason={StringConstants.Errors.InternetError} onRefresh={regions.retry} />
      )}
      <FormScrollView>
        {FormDataModel.filter((field) => [formType, 'All'].includes(field.formType)).map(drawField)}
      </FormScrollView>
      <LoadingComponent spinner={regions.isLoading || isReadingPlace} />
    </View>
  );
}

interface FieldProps {
  field: FormField;
  control: Control<ReportFormValues>;
}

/** On its own, so that a typed letter draws one field and not the form. */
function EntryField({ field: { key, placeholder, type, charLimit }, control }: FieldProps) {
  const entry = useFormField({ control, name: key, rules: formRules[key] });
  if (type === 'TextInputMask') return <PhoneField placeholder={placeholder} {...entry} />;
  return (
    <FormattedField
      placeholder={placeholder}
      maxLength={charLimit}
      keyboardType={keyboards[key]}
      format={filteredFields.includes(key) ? withoutSpecialCharacters : asTyped}
      {...entry}
    />
  );
}

function StreetField({
  field: { key, placeholder },
  control,
  country = 'us',
  onChoose,
}: FieldProps & { country?: string; onChoose: (suggestion: PlaceSuggestion) => void }) {
  const entry = useFormField({ control, name: key, rules: formRules[key] });
  return (
    <AddressField
      placeholder={placeholder}
      countries={[country.toLowerCase()]}
      waitsForPause
      onChoose={onChoose}
      {...entry}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
