/*
 * Lays out the address form for a new job and for an existing one, told apart by the editJobId of
 * the route. Entries, regions, alerts, the search for the position and saving all live in
 * useJobLocation; the fields here pass each change to it and show what it gives back. Once a job
 * is saved, the hook gets to openSaved, which decides where to go. Leaving with changes asks
 * first.
 */
import { StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/address/AddressField';
import { Alert } from '@/components/common/alerts/Alert';
import { AlertType } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { SelectField } from '@/components/common/fields/SelectField';
import { TextField } from '@/components/common/fields/TextField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { Text } from '@/components/common/Text';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { openSystemSettings } from '@/platform/systemSettings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import type { Job } from '@/store/jobRecords';
import { openJob } from '../../openJob';
import { useJobLocation } from './useJobLocation';

const { location, newJob } = StringConstants.TesmorInstaller;
/**
 * Besides being shown in the fields, these texts are the labels by which a field can be found.
 */
const PlaceholderType = {
  Address: 'address',
  Apartment: 'apt/ste',
  City: 'city',
  State: 'state',
  ZipCode: 'zip code',
  Country: 'country',
};
/**
 * A nine-digit code such as '77008-1234' takes ten characters, which leaves room for one blank
 * after it.
 */
const LONGEST_POSTAL_CODE = 11;

const newTexts = {
  header: newJob.toLowerCase(),
  title: location.AddLocation,
  description: location.AddLocationDesc,
  button: location.Button.Continue,
};
const editTexts = {
  header: location.EditLocation.toLowerCase(),
  title: location.EditLocation,
  description: location.EditLocationDesc,
  button: location.Button.Save,
};

/** Gives a new job its address, or another one to a job that is there. */
export function AddLocation({ navigation, route }: CommissioningScreenProps<'AddLocation'>) {
  const editJobId = route.params?.editJobId;
  // Only a missing id means a new job; an empty one would still count as editing.
  const texts = editJobId === undefined ? newTexts : editTexts;

  // Whoever went back meanwhile finds the job in the list.
  const openSaved = (job: Job) =>
    whenFocused(navigation, () => {
      // An edit returns to the screen it was opened from. A new job takes the place of the form,
      // so going back from its tasks does not lead to the filled form again, where it could be
      // made twice.
      if (editJobId !== undefined) return navigation.goBack();
      navigation.replace('JobTasks', openJob(job));
    });
  // openSaved is handed over and not awaited here: save returns nothing that this screen uses.
  const form = useJobLocation(editJobId, openSaved);
  const { entries, country, state, alert, hasChanges } = form;
  // The navigation bar uses this in either case, with hasChanges telling whether there is anything
  // to lose. The back action gets a handler only while there are changes.
  const leave = () => askBeforeLoss(hasChanges, navigation.goBack);
  useBackAction(hasChanges ? leave : undefined);

  // Serves the positive button alone. For the two permission alerts it opens the app's system
  // settings before closing; the negative button goes straight to form.closeAlert and so never
  // opens them.
  const closeAlert = () => {
    const kind = alert?.alertType;
    if (kind === AlertType.locationPermissionDenied || kind === AlertType.locationPermissionRequest) {
      void openSystemSettings('app');
    }
    form.closeAlert();
  };

  // While retryJob is there, a notice takes the place of the whole form, so nobody can type into a
  // job that has not been read. Until the countries arrive, the current one is the only option,
  // which keeps the selected id among those offered. Searching for the position disables just its
  // own button, so the fields stay open to typing; isBusy puts the spinner over the form.
  return (
    <View style={styles.screen}>
      <NewNavBar Title={texts.header} backOption={leave} />
      {form.retryJob ? (
        <FailureNotice reason={StringConstants.Errors.InternetError} onRefresh={form.retryJob} />
      ) : (
        <View style={styles.screen}>
          <FormScrollView>
            <Text accessibilityRole="header" style={styles.title}>
              {texts.title}
            </Text>
            <Text style={styles.description}>{texts.description}</Text>
            <AddressField
              placeholder={PlaceholderType.Address}
              countries={[country.short_code]}
              waitsForPause
              value={entries.address_1}
              onChangeText={(text) => form.type('address_1', text)}
              onChoose={(suggestion) => void form.choosePlace(suggestion)}
            />
            <TextField
              placeholder={PlaceholderType.Apartment}
              value={entries.address_2}
              onChangeText={(text) => form.type('address_2', text)}
            />
            <View style={styles.pair}>
              <View style={styles.half}>
                <TextField
                  placeholder={PlaceholderType.City}
                  value={entries.city}
                  onChangeText={(text) => form.type('city', text)}
                />
              </View>
              <View style={styles.half}>
                <SelectField
                  placeholder={PlaceholderType.State}
                  options={form.states}
                  selectedId={state?.id}
                  onSelect={form.chooseState}
                />
              </View>
            </View>
            <View style={styles.pair}>
              <View style={styles.half}>
                <TextField
                  placeholder={PlaceholderType.ZipCode}
                  maxLength={LONGEST_POSTAL_CODE}
                  value={entries.zip_code}
                  onChangeText={(text) => form.type('zip_code', text)}
                />
              </View>
              <View style={styles.half}>
                <SelectField
                  placeholder={PlaceholderType.Country}
                  options={form.countries.length ? form.countries : [country]}
                  selectedId={country.id}
                  onSelect={form.chooseCountry}
                />
              </View>
            </View>
          </FormScrollView>
          <ScreenFoot>
            <ButtonCTA
              text={location.Button.UseGPSLocation}
              action="negative"
              disabled={form.isLocating}
              enableLoading={form.isLocating}
              onPress={() => void form.findPosition()}
            />
            <ButtonCTA text={texts.button} disabled={!form.isComplete} onPress={() => void form.save()} />
          </ScreenFoot>
          <LoadingComponent spinner={form.isBusy} />
        </View>
      )}
      {alert && (
        <Alert {...alert} visible smallAlert onPressPositive={closeAlert} onPressNegative={form.closeAlert} />
      )}
    </View>
  );
}

/**
 * Both fields of a pair grow from the same base, so they share the row equally whatever they
 * contain.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 22, fontWeight: 'bold' },
  description: { marginTop: Spacing.xs, marginBottom: Spacing.l },
  pair: { flexDirection: 'row', gap: Spacing.l },
  half: { flex: 1 },
});
