/*
 * Explains how a thermostat is added to a job: first the four ways, then where its barcode is
 * found, with a drawing of the thermostat, an arrow and the barcode. The route's `name` decides
 * which brand's thermostat is drawn; the texts are the same for both. A link leads on to the page
 * about updating the firmware.
 */
import { StyleSheet, View } from 'react-native';
import { LinkWithIcon } from '@/components/common/buttons/LinkWithIcon';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { useTheme } from '@/theme';
import { Heading, HelpPage, Paragraph, Points } from './HelpPage';

const { ThermostatAddWays: Texts, ThermostatTypes } = StringConstants.TesmorInstaller;
/**
 * Takes out the two drawings that both brands share; `thermostats` keeps the rest.
 */
const { AddThermostatHelpArrow, AddThermostatHelpBarcode, ...thermostats } =
  Images.SVGs.TesmorInstaller.AddJobTasks.AddThermostatHelp;

/** The ways to enter a thermostat into a job. */
export function ThermostatAddWays({
  navigation,
  route: { params },
}: SetupScreenProps<{ name?: string } | undefined>) {
  const { colors } = useTheme().theme;
  // Any other name, and a route without parameters, gives the Tovrel drawing.
  const isOrvik = params?.name === ThermostatTypes.Orvik;
  const thermostat = isOrvik
    ? thermostats.AddThermostatHelpBarcodeOrvik
    : thermostats.AddThermostatHelpBarcodeTovrel;
  return (
    <HelpPage navigation={navigation}>
      <Heading>{Texts.Title}</Heading>
      <Points points={[Texts.Way1, Texts.Way2, Texts.Way3, Texts.Way4]} />
      <Heading>{Texts.BarcodeInScreen}</Heading>
      <Paragraph>{Texts.BarCodeInScreenDesc1}</Paragraph>
      <View style={styles.pictures}>
        <View style={styles.picture}>
          <SvgIcon Image={thermostat} width="100%" height="100%" />
        </View>
        <SvgIcon Image={AddThermostatHelpArrow} width={24} height={24} fill={colors.icon.primary} />
        <View style={styles.picture}>
          <SvgIcon Image={AddThermostatHelpBarcode} width="100%" height="100%" />
        </View>
      </View>
      <Paragraph>{Texts.BarCodeInScreenDesc2}</Paragraph>
      <LinkWithIcon
        actionText={Texts.UpdateFirmware}
        onPress={() =>
          navigation.navigate(Routes.CloudCommissioningJobs.AddThermostatHelp.UpdateThermostatFirmware)
        }
      />
    </HelpPage>
  );
}

/**
 * The drawings fill their boxes, so the boxes must have a size. In a row 320 wide each is 144 by
 * 99, which leaves 32 for the arrow of 24.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: '45%', aspectRatio: 160 / 110 },
});
