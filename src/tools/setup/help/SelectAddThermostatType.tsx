/*
 * Lists the thermostat types of the app's brand and opens the page on how to add the chosen one.
 * The type travels on as its name, which the next page compares with the same string constants.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { ListRow } from '@/components/common/lists/ListRow';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { Heading, HelpPage } from './HelpPage';
import { displayThermostatTypes } from './thermostatTypes';

const { AddThermostatTypesHeading, ThermostatTypes } = StringConstants.TesmorInstaller;
const { ThermostatAddWays, ThermostatAddWaysHalvern } = Routes.CloudCommissioningJobs.AddThermostatHelp;

export function SelectAddThermostatType({ navigation }: SetupScreenProps) {
  // Turns off the swipe that would close the whole modal. Without a parent navigator nothing
  // happens, and the option is not set back on leaving.
  useEffect(() => navigation.getParent()?.setOptions({ gestureEnabled: false }), [navigation]);

  // Halvern has a page of its own; the others share one that picks its drawing by `name`.
  const open = (name: string) =>
    name === ThermostatTypes.HalvernKVTR
      ? navigation.navigate(ThermostatAddWaysHalvern)
      : navigation.navigate(ThermostatAddWays, { name });
  return (
    <HelpPage navigation={navigation}>
      <Heading>{AddThermostatTypesHeading}</Heading>
      <View style={{ marginHorizontal: -15 }}>
        {displayThermostatTypes.map(({ id, name, icon }) => (
          <ListRow
            key={id}
            title={name}
            leading={<SvgIcon Image={icon} width={40} height={40} />}
            onPress={() => open(name)}
            opens
          />
        ))}
      </View>
    </HelpPage>
  );
}
