/*
 * Holds the help pages that consist of fixed texts and, at most, a link to a further page. Three
 * of them are built from the blocks of `HelpPage`, and the one on advanced features is a carousel
 * under its own header. The links lead from the serial number help to the choice of a type, and
 * from the Halvern page to the advanced features.
 */
import { View } from 'react-native';
import { LinkWithIcon } from '@/components/common/buttons/LinkWithIcon';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Carousel, type CarouselSlide } from '@/components/common/lists/Carousel';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { Heading, HelpPage, Paragraph, Points } from './HelpPage';

const {
  AddThermostatHelp,
  AccessingAdvancedFeatures: Slides,
  ThermostatAddWaysHalvern: HalvernWays,
  ThermostatIdNotFound: NotFound,
  UpdateFirmware: Update,
} = StringConstants.TesmorInstaller;
const { AddThermostatHelp: HelpRoutes } = Routes.CloudCommissioningJobs;

/**
 * The points must each begin with their bullet character, since `Points` cuts the first one off.
 */
export const UpdateThermostatFirmware = ({ navigation }: SetupScreenProps) => (
  <HelpPage navigation={navigation}>
    <Heading>{Update.Title}</Heading>
    <Paragraph>{Update.Instruction1}</Paragraph>
    <Paragraph>{Update.StepsTitle}</Paragraph>
    <Points points={[Update.Step1, Update.Step2, Update.Step3]} />
    <Paragraph>{Update.Instruction2}</Paragraph>
    <Heading>{Update.UpdatingPrevious}</Heading>
    <Paragraph>{Update.UpdatingPrevDesc1}</Paragraph>
    <Paragraph>{Update.UpdatingPrevDesc2}</Paragraph>
  </HelpPage>
);

/**
 * The link names the modal stack and the page within it, so the call is handled by a navigator
 * that knows the stack's route. `inModal` goes to the stack, which passes it only to its first two
 * screens and not to the page opened here.
 */
export const ThermostatSerialNumberHelp = ({ navigation }: SetupScreenProps) => (
  <HelpPage navigation={navigation}>
    <Heading>{NotFound.Title}</Heading>
    <Paragraph>{NotFound.Instruction1}</Paragraph>
    <Paragraph>{NotFound.Instruction2}</Paragraph>
    <LinkWithIcon
      actionText={NotFound.FindingIdTitle}
      onPress={() =>
        navigation.navigate(Routes.ModalStackNavigator, {
          inModal: true,
          screen: HelpRoutes.SelectAddThermostatType,
        })
      }
    />
  </HelpPage>
);

/**
 * Unlike the link above, this one names just the page, so the page must be registered in a
 * navigator that already holds this one.
 */
export const ThermostatAddWaysHalvern = ({ navigation }: SetupScreenProps) => (
  <HelpPage navigation={navigation}>
    <Heading>{HalvernWays.Title}</Heading>
    <Points points={[HalvernWays.Way1, HalvernWays.Way2, HalvernWays.Way3]} />
    <Heading>{HalvernWays.FindingInfo}</Heading>
    <Paragraph>{HalvernWays.FindingInfoDesc}</Paragraph>
    <LinkWithIcon
      actionText={HalvernWays.HowAccessAdvFeatures}
      onPress={() => navigation.navigate(HelpRoutes.AccessingAdvancedFeatures)}
    />
  </HelpPage>
);

const drawings = Images.SVGs.TesmorInstaller.AddJobTasks.AccessingAdvancedFeatures;

/**
 * The first two slides join their texts with a blank line between them. The third hands its second
 * text over as `subDescription`, and the fourth has one text only.
 */
const AccessingAdvancedFeaturesCarouselData: readonly CarouselSlide[] = [
  {
    id: '1',
    title: Slides.Slide1.Title,
    description: `${Slides.Slide1.Desc1}\n\n${Slides.Slide1.Desc2}`,
    imageURL: drawings.Slide1,
  },
  {
    id: '2',
    title: Slides.Slide2.Title,
    description: `${Slides.Slide2.Desc1}\n\n${Slides.Slide2.Desc2}`,
    imageURL: drawings.Slide2,
  },
  {
    id: '3',
    title: Slides.Slide3.Title,
    description: Slides.Slide3.Desc1,
    subDescription: Slides.Slide3.Desc2,
    imageURL: drawings.Slide3,
  },
  { id: '4', title: Slides.Slide4.Title, description: Slides.Slide4.Desc1, imageURL: drawings.Slide4 },
];

/**
 * Stands outside `HelpPage`, which would put the carousel into a scroll view. So it brings the
 * header with the cross itself, and `flex: 1` lets it fill the screen.
 */
export const AccessingAdvancedFeatures = ({ navigation }: SetupScreenProps) => (
  <View style={{ flex: 1 }}>
    <NewNavBar Title={AddThermostatHelp} navigation={navigation} backIconType="cancel" />
    <Carousel data={AccessingAdvancedFeaturesCarouselData} paginationFontSize={17} />
  </View>
);
