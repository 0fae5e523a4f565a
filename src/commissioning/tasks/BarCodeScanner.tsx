/*
 * Shows the form for a new thermostat: an identifier scanned or typed, its zone switches, and the
 * buttons to add or cancel. The state and the requests belong to useNewThermostat; this component
 * passes input to it and draws its identifier, zones, busy state and alert. Whether the scanner is
 * open is the one state kept here. A successful addition leads back to the screen before, while an
 * alert leaves the form as it is for another attempt.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { LinkWithIcon } from '@/components/common/buttons/LinkWithIcon';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormattedField } from '@/components/common/fields/FormattedField';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { LabelScanner } from '@/components/labelScan/LabelScanner';
import { ScanButton } from '@/components/labelScan/ScanButton';
import { StringConstants } from '@/constants/strings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { ZoneSwitches } from '../verification/ZoneSwitches';
import { openHelp } from './openHelp';
import { useNewThermostat } from './useNewThermostat';

const { QrCode } = StringConstants.TesmorInstaller;
/**
 * Limits what is typed into the field. A scanned label takes another way, through takeLabel.
 */
const LONGEST_IDENTIFIER = 32;

/** Adds a thermostat to the current job by its label, or by what is typed. */
export function BarCodeScanner({ navigation }: CommissioningScreenProps<'BarCodeScanner'>) {
  const [isScanning, setScanning] = useState(false);
  // The addition may finish while a help screen lies on top, so going back is left to whenFocused
  // instead of being called directly.
  const thermostat = useNewThermostat(() => whenFocused(navigation, navigation.goBack));
  const { alert, closeAlert } = thermostat;

  const leaveAsked = () => askBeforeLoss(true, navigation.goBack);
  // The question is armed only while there is an identifier to lose; an empty form is left without
  // one. The Cancel button calls goBack itself and doesn't pass through leaveAsked.
  useBackAction(thermostat.identifier ? leaveAsked : undefined);

  const add = () => {
    Keyboard.dismiss();
    // The promise is not awaited: the outcome comes back through the hook's alert, its busy state
    // or the callback given above.
    void thermostat.add();
  };
  const viewHelp = () => {
    // The alert is closed first, or it would still cover the form on return from the help.
    closeAlert();
    openHelp(navigation, 'ThermostatSerialNumberHelp');
  };

  return (
    <View style={styles.screen}>
      <NewNavBar Title={QrCode.Title} navigation={navigation} isModalScreen />
      <View style={styles.screen}>
        <FormScrollView>
          <Text>{QrCode.QrCodeDesc}</Text>
          <ScanButton onPress={() => setScanning(true)} />
          <FormattedField
            placeholder={QrCode.EnterDetails}
            maxLength={LONGEST_IDENTIFIER}
            autoCapitalize="characters"
            format={(text) => text.toUpperCase()}
            value={thermostat.identifier}
            onChangeText={thermostat.type}
          />
          <View style={styles.zones}>
            <ZoneSwitches zones={thermostat.zones} onChange={thermostat.setZones} />
          </View>
          <LinkWithIcon
            actionText={QrCode.NeedHelp}
            onPress={() => openHelp(navigation, 'SelectAddThermostatType')}
          />
        </FormScrollView>
        <ScreenFoot>
          <ButtonCTA text="Cancel" action="negative" onPress={() => navigation.goBack()} />
          <ButtonCTA text="Add Thermostat" disabled={!thermostat.identifier} onPress={add} />
        </ScreenFoot>
        <LoadingComponent spinner={thermostat.isBusy} />
        {alert && (
          <Alert {...alert} visible smallAlert onPressPositive={closeAlert} onPressNegative={viewHelp} />
        )}
      </View>
      {isScanning && (
        <LabelScanner
          onRead={(text) => {
            // The result of takeLabel is not looked at, so the scanner gets the same true for
            // every text; an unreadable label has to show itself through the hook's state.
            thermostat.takeLabel(text);
            return true;
          }}
          onClose={() => setScanning(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  zones: { marginTop: Spacing.l, marginHorizontal: -15 },
});
