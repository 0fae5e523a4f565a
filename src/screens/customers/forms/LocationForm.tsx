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
  /** Where the address lies. When nobody knows, a stored location has null, and a new one nothing. */
  latitude?: number | null;
  longitude?: number | null;
}

export interface LocationFormProps {
  /** None for a new location. When the record changes meanwhile, the form follows until its address is changed here. */
  location?: { [Key in keyof LocationFormValues]?: LocationFormValues[Key] | null };
  /** Receives the whole address once every check passes. The host closes the form when it is saved. */
  onFormSubmit: (location: LocationFormValues) => void | Promise<void>;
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

type Place = ReturnType<typeof placeAddress>;
type Position = Pick<LocationFormValues, 'latitude' | 'longitude'>;

const addressText = ({ address_1, city, state, zip_code, country }: Omit<Place, 'position'>) =>
  [address_1, city, `${state} ${zip_code}`, country].join(', ');

/** The address of a location, found by its street or typed. Its host shows the buttons. */
export function LocationForm({ location, onFormSubmit, bindSubmitForm }: LocationFormProps) {
  /** What the address was changed from. It stands still from then on, or a street would be joined to another's town. */
  const [changedFrom, setChangedFrom] = useState<typeof location>();
  const stored = changedFrom ?? location;
  const { control, handleSubmit, setValue, formState } = useForm<AddressTexts>({
    values: {
      address_1: stored?.address_1 ?? '',
      address_2: stored?.address_2 ?? '',
      city: stored?.city ?? '',
      zip_code: stored?.zip_code ?? '',
    },
    resetOptions: { keepDirtyValues: true },
  });
  const [chosenPlace, setChosenPlace] = useState<Place>();
  const [newCountryId, setCountryId] = useState<string>();
  const countryId = newCountryId ?? stored?.country_id ?? '';
  const [newState, setWantedState] = useState<string>();
  const wantedState = newState ?? stored?.state_id ?? '';
  const [isReadingPlace, setReadingPlace] = useState(false);

  const regions = useRegions(() => countryId, wantedState);
  const { countries, states, country, state } = regions;

  const { isSubmitted, isDirty, dirtyFields } = formState;
  const hasOtherRegion = countryId !== (stored?.country_id ?? '') || wantedState !== (stored?.state_id ?? '');
  const isMoved = Boolean(
    dirtyFields.address_1 || dirtyFields.city || dirtyFields.zip_code || hasOtherRegion,
  );
  if (isMoved && !changedFrom && location) setChangedFrom(location);

  const setTexts = (texts: Partial<AddressTexts>) => {
    for (const [name, text] of Object.entries(texts)) {
      setValue(name as keyof AddressTexts, text, { shouldValidate: isSubmitted, shouldDirty: true });
    }
  };

  const chooseCountry = (id: string) => {
    if (id === country?.id) return;
    if (country) setTexts({ address_1: '', address_2: '', city: '', zip_code: '' });
    setCountryId(id);
    setWantedState(undefined);
  };

  const choosePlace = async ({ id }: PlaceSuggestion) => {
    Keyboard.dismiss();
    setReadingPlace(true);
    try {
      const place = placeAddress(await places.details(id));
      setTexts({ address_1: place.address_1, address_2: '', city: place.city, zip_code: place.zip_code });
      setChosenPlace(place);
      if (place.country) {
        setCountryId(countries.find(({ name }) => name === place.country)?.id ?? '');
        setWantedState(place.state);
      }
    } catch (failure) {
      console.error('The place could not be read', failure instanceof Error ? failure.message : failure);
      showToast(Toast.ErrorOccurred);
    } finally {
      setReadingPlace(false);
    }
  };

  /** An address is worth saving also when nobody can tell its position. */
  const findPosition = async (address: string): Promise<Position> => {
    if (!isMoved && stored?.latitude != null) return stored;
    const isChosen = chosenPlace && addressText(chosenPlace) === address;
    const found = isChosen ? chosenPlace.position : await positionOf(address).catch(() => undefined);
    return found ?? (location ? { latitude: null, longitude: null } : {});
  };

  const submit = handleSubmit(async ({ address_1, address_2, city, zip_code }) => {
    if (!country || !state) return;
    const { latitude, longitude } = await findPosition(
      addressText({ address_1, city, zip_code, state: state.name, country: country.name }),
    );
    await onFormSubmit({
      ...(location?.id && { id: location.id }),
      address_1,
      address_2,
      latitude,
      longitude,
      city,
      country_id: country.id,
      state_id: state.id,
      zip_code,
    });
  });
  const isLoading = regions.isLoading || isReadingPlace;
  useEffect(() =>
    // Until a chosen place is read, the fields hold half an address.
    bindSubmitForm(isLoading ? () => Promise.resolve() : submit, isDirty || hasOtherRegion),
  );

  const address1 = useFormField({ control, name: 'address_1', rules: rules.address_1 });
  const address2 = useFormField({ control, name: 'address_2' });
  const city = useFormField({ control, name: 'city', rules: rules.city });
  const postalCode = useFormField({ control, name: 'zip_code', rules: rules.zip_code });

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
          onSelect={({ id }) => setWantedState(id)}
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
