import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/address/AddressField';
import { placeAddress, positionOf } from '@/components/address/placeAddress';
import { useRegions } from '@/components/address/useRegions';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { SelectField } from '@/components/common/fields/SelectField';
import { TextField } from '@/components/common/fields/TextField';
import { useFormField } from '@/components/common/fields/useFormField';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { places, type PlaceSuggestion } from '@/platform/places';
import { changedFields } from '@/utils/changedFields';
import { showToast } from '@/utils/common';

interface AddressTexts {
  address_1: string;
  address_2: string;
  city: string;
  zip_code: string;
}

export interface LocationFormValues extends AddressTexts {
  /** None for a new location. */
  id?: string;
  country_id: string;
  state_id: string;
  /** Null when nobody knows where the address lies. */
  latitude: number | null;
  longitude: number | null;
}

export interface LocationFormProps {
  /** None for a new location. When the record changes meanwhile, what was typed stays. */
  location?: { [Key in keyof LocationFormValues]?: LocationFormValues[Key] | null };
  /**
   * Receives the whole address once every check passes, and what of it was changed. The host closes the form when it is
   * saved.
   */
  onFormSubmit: (
    location: LocationFormValues,
    changes: Partial<LocationFormValues> | undefined,
  ) => void | Promise<void>;
  /** Receives the operation that checks the form and, when all is well, submits it; and whether anything was changed. */
  bindSubmitForm: (submit: () => Promise<void>, isEdited: boolean) => void;
}

const { Errors, Location, TextInputPlaceholders, Toast } = StringConstants;
const { SelectCountry, SelectState, ValidationTests } = Location.LocationForm;

const SERVED_COUNTRIES = ['us', 'ca'];
const LONGEST_POSTAL_CODE = 10;

const notBlank = (message: string) => ({ validate: (text: string) => text.trim() !== '' || message });
const rules = {
  address_1: notBlank(Errors.AddressLine1Required),
  city: notBlank(ValidationTests.CityRequired),
  zip_code: notBlank(ValidationTests.PostalRequired),
};

type Position = Pick<LocationFormValues, 'latitude' | 'longitude'>;
const noPosition: Position = { latitude: null, longitude: null };

const findPosition = async (
  { address_1, city, zip_code }: AddressTexts,
  state: { name: string },
  country: { name: string },
) =>
  (await positionOf([address_1, city, `${state.name} ${zip_code}`, country.name].join(', '))) ?? noPosition;

const reportFailure = (what: string, failure: unknown) => {
  console.error(what, failure instanceof Error ? failure.message : failure);
  showToast(Toast.ErrorOccurred);
};

/** The address of a location, found by its street or typed. Its host shows the buttons. */
export function LocationForm({ location, onFormSubmit, bindSubmitForm }: LocationFormProps) {
  /** Another address has taken the place of the stored one, and shares nothing with it. */
  const [isReplaced, setReplaced] = useState(false);
  const { control, handleSubmit, setValue, formState } = useForm<AddressTexts>({
    values: isReplaced
      ? undefined
      : {
          address_1: location?.address_1 ?? '',
          address_2: location?.address_2 ?? '',
          city: location?.city ?? '',
          zip_code: location?.zip_code ?? '',
        },
    resetOptions: { keepDirtyValues: true },
  });
  const [newPosition, setPosition] = useState<Position>();
  const position = newPosition ?? {
    latitude: location?.latitude ?? null,
    longitude: location?.longitude ?? null,
  };
  const [newCountryId, setCountryId] = useState<string>();
  const countryId = newCountryId ?? location?.country_id ?? '';
  const [newState, setWantedState] = useState<string>();
  const wantedState = newState ?? location?.state_id ?? '';
  const [isReadingPlace, setReadingPlace] = useState(false);

  const regions = useRegions(() => countryId, wantedState);
  const { countries, states, country, state } = regions;

  const { isSubmitted, isDirty } = formState;
  const hasOtherRegion =
    countryId !== (location?.country_id ?? '') || wantedState !== (location?.state_id ?? '');
  const setTexts = (texts: Partial<AddressTexts>) => {
    for (const [name, text] of Object.entries(texts)) {
      setValue(name as keyof AddressTexts, text, { shouldValidate: isSubmitted, shouldDirty: true });
    }
  };

  const chooseCountry = (id: string) => {
    if (id === country?.id) return;
    if (country) {
      setTexts({ address_1: '', address_2: '', city: '', zip_code: '' });
      setPosition(noPosition);
      setReplaced(true);
    }
    setCountryId(id);
    setWantedState(undefined);
  };

  const choosePlace = async ({ id }: PlaceSuggestion) => {
    Keyboard.dismiss();
    setReadingPlace(true);
    try {
      const place = placeAddress(await places.details(id));
      setTexts({ address_1: place.address_1, address_2: '', city: place.city, zip_code: place.zip_code });
      setPosition(place.position ?? noPosition);
      setReplaced(true);
      if (place.country) {
        setCountryId(countries.find(({ name }) => name === place.country)?.id ?? '');
        setWantedState(place.state);
      }
    } catch (failure) {
      reportFailure('The place could not be read', failure);
    } finally {
      setReadingPlace(false);
    }
  };

  const submit = handleSubmit(async (texts) => {
    if (!country || !state) return;
    let found = position;
    try {
      found = position.latitude === null ? await findPosition(texts, state, country) : position;
    } catch (failure) {
      return reportFailure('The address could not be located', failure);
    }
    const address = { ...texts, ...found, country_id: country.id, state_id: state.id };
    const changes = changedFields(address, location ?? {});
    const isMoved = changedFields(found, location ?? {}) !== undefined;
    await onFormSubmit(
      { ...(location?.id && { id: location.id }), ...address },
      isReplaced ? address : changes && { ...changes, ...(isMoved && found) },
    );
  });
  const isLoading = regions.isLoading || isReadingPlace;
  useEffect(() =>
    // Until a chosen place is read, the fields hold half an address.
    bindSubmitForm(isLoading ? () => Promise.resolve() : submit, isDirty || hasOtherRegion),
  );

  /** What is typed by hand leads elsewhere than the place that was chosen before. */
  const typed = <Field extends { onChangeText: (text: string) => void }>(field: Field): Field => ({
    ...field,
    onChangeText: (text: string) => {
      setPosition(noPosition);
      field.onChangeText(text);
    },
  });
  const address1 = typed(useFormField({ control, name: 'address_1', rules: rules.address_1 }));
  const address2 = useFormField({ control, name: 'address_2' });
  const city = typed(useFormField({ control, name: 'city', rules: rules.city }));
  const postalCode = typed(useFormField({ control, name: 'zip_code', rules: rules.zip_code }));

  return (
    <View style={styles.page}>
      {regions.hasFailed && <FailureNotice reason={Errors.InternetError} onRefresh={regions.retry} />}
      <FormScrollView>
        <AddressField
          placeholder={TextInputPlaceholders.AddressLine1}
          countries={SERVED_COUNTRIES}
          onChoose={(suggestion) => void choosePlace(suggestion)}
          {...address1}
        />
        <TextField placeholder={TextInputPlaceholders.AddressLine2} {...address2} />
        <TextField placeholder={TextInputPlaceholders.City} {...city} />
        <SelectField
          placeholder={SelectState}
          caption="State"
          options={states}
          selectedId={state?.id}
          onSelect={({ id }) => {
            if (id !== state?.id) setPosition(noPosition);
            setWantedState(id);
          }}
          disabled={!country}
          error={isSubmitted && !state ? SelectState : undefined}
        />
        <TextField
          placeholder={TextInputPlaceholders.PostalCode}
          maxLength={LONGEST_POSTAL_CODE}
          {...postalCode}
        />
        <SelectField
          placeholder={SelectCountry}
          caption="Country"
          options={countries}
          selectedId={country?.id}
          onSelect={({ id }) => chooseCountry(id)}
          error={isSubmitted && !country ? SelectCountry : undefined}
        />
      </FormScrollView>
      <LoadingComponent spinner={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
