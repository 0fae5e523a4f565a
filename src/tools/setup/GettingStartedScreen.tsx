/*
 * Shows the opening page of the on-site set-up: an introduction, a carousel of four steps and two
 * ways onward. The button in the foot starts the flow in the same navigator, while the text link
 * opens the separate modal stack. Both hand over `inModal`, by which the later screens can tell
 * the two ways apart. The page keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Carousel, type CarouselSlide } from '@/components/common/lists/Carousel';
import { Text } from '@/components/common/Text';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { CommonStyles } from '@/theme';
import { ThermostatProtocolTypes } from '../local/protocols';
import { SetupPage } from './SetupPage';

const { GettingStarted: Texts, ConnectToWifi } = StringConstants.Tools.SetupThermostat;
const { ConnectToThermostatHotspot, ModalStackNavigator } = Routes.ThermostatSetup;
const { setupThermostat: drawings } = Images.SVGs;

/**
 * Kept outside the component, so that each render hands the carousel the same array. The slides
 * stand in the order in which the set-up is done.
 */
const GettingStartedCarouselData: readonly CarouselSlide[] = [
  {
    id: '1',
    title: 'Connect to thermostat',
    description: "Connect Tovrel Axo Cloud Services app to the thermostat's WiFi access point.",
    imageURL: drawings.gettingStartedOne,
  },
  {
    id: '2',
    title: 'Select equipment',
    description: 'Select from the menus the installed indoor and outdoor units.',
    imageURL: drawings.gettingStartedTwo,
  },
  {
    id: '3',
    title: 'Apply system profile',
    description: 'Based on the equipment selected, compatible system profiles can be installed.',
    imageURL: drawings.gettingStartedThree,
  },
  {
    id: '4',
    title: 'Connect to home wifi',
    description: 'Finish setup by connecting the thermostat to the cloud',
    imageURL: drawings.gettingStartedFour,
  },
];

/** What the set-up of a thermostat on site consists of. */
export function GettingStartedScreen({ navigation }: SetupScreenProps) {
  // The protocol is fixed here and travels as a route parameter. The text link below gives none,
  // so the modal stack passes its first screens an undefined protocol.
  const start = () =>
    navigation.navigate(ConnectToThermostatHotspot, {
      inModal: false,
      protocol: ThermostatProtocolTypes.R33,
    });
  // No `onLeave` is given, so the header and the phone's back key go back one screen as usual.
  return (
    <SetupPage
      title={StringConstants.Screen.Commissioning}
      navigation={navigation}
      contentStyle={styles.content}
      foot={<ButtonCTA text={Texts.StartCommissioning} onPress={start} />}
    >
      <View style={CommonStyles.containerPaddingHorizontal}>
        <Text accessibilityRole="header" style={CommonStyles.title}>
          {Texts.GettingStartedTitle}
        </Text>
        <Text style={CommonStyles.description}>{Texts.Description1}</Text>
        <Text accessibilityRole="header" style={CommonStyles.title}>
          {Texts.FollowSteps}
        </Text>
      </View>
      <Carousel data={GettingStartedCarouselData} />
      <View style={CommonStyles.containerPaddingHorizontal}>
        <Text style={CommonStyles.description}>{Texts.GettingStartedDescription2}</Text>
        <TextButton
          text={ConnectToWifi.Title}
          onPress={() => navigation.navigate(ModalStackNavigator, { inModal: true })}
        />
      </View>
    </SetupPage>
  );
}

/**
 * The text blocks bring their own side padding through `containerPaddingHorizontal`, while the
 * carousel has to span the full width. `SetupPage` puts this style after its own, so these values
 * win and its gap between the blocks stays.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingTop: 0 },
});
