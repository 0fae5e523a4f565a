import { getBrandName } from '../brand';
import { Palette } from '../palette';
import { brandTones } from './art';
import { bitmaps } from './bitmaps';
import { ownSignInPictures, signInPictures } from './brand';
import { drawing } from './drawing';
import { glyphs } from './glyphs';
import { icons } from './icons';
import { scenes } from './scenes';

export type { Drawing } from './drawing';

const ChevronLeft = drawing(icons.chevronLeft);
const ChevronRight = drawing(icons.chevronRight);
const offlineCheck = drawing(icons.offlineCheck, { tint: Palette.MANATEE });
const axoPlus = drawing(scenes.axoPlus);
const axoTouch = drawing(scenes.axoTouch);
const axoLite = drawing(scenes.axoLite);

const brandScenes = {
  Tovrel: {
    beginSetup: bitmaps.beginSetupTovrel,
    connectAlertWarning: bitmaps.connectAlertWarningTovrel,
    restricted: bitmaps.restrictedTovrel,
    scanLabel: bitmaps.scanLabelTovrel,
    stepAccessPoint: bitmaps.stepAccessPointTovrel,
    stepFanButton: bitmaps.stepFanButtonTovrel,
    stepWifiConnected: bitmaps.stepWifiConnectedTovrel,
    stepWirelessSetup: bitmaps.stepWirelessSetupTovrel,
    waitingForAccess: bitmaps.waitingForAccessTovrel,
    waitingForCloud: bitmaps.waitingForCloudTovrel,
  },
  Orvik: {
    beginSetup: bitmaps.beginSetupOrvik,
    connectAlertWarning: bitmaps.connectAlertWarningOrvik,
    restricted: bitmaps.restrictedOrvik,
    scanLabel: bitmaps.scanLabelOrvik,
    stepAccessPoint: bitmaps.stepAccessPointOrvik,
    stepFanButton: bitmaps.stepFanButtonOrvik,
    stepWifiConnected: bitmaps.stepWifiConnectedOrvik,
    stepWirelessSetup: bitmaps.stepWirelessSetupOrvik,
    waitingForAccess: bitmaps.waitingForAccessOrvik,
    waitingForCloud: bitmaps.waitingForCloudOrvik,
  },
};
const ownScenes = brandScenes[getBrandName()];

/** Every picture and glyph of the app. A drawing takes its colour through `fill`; without one it has its own. */
export const Images = Object.freeze({
  TL: {
    ...signInPictures.Tovrel,
    cloudCommissioning: bitmaps.cloudCommissioningTovrel,
    applyProfile: bitmaps.applyProfileTovrel,
    setupWifi: bitmaps.setupWifiTovrel,
    systemProfile: bitmaps.systemProfileTovrel,
  },
  OV: {
    ...signInPictures.Orvik,
    cloudCommissioning: bitmaps.cloudCommissioningOrvik,
    applyProfile: bitmaps.applyProfileOrvik,
    setupWifi: bitmaps.setupWifiOrvik,
    systemProfile: bitmaps.systemProfileOrvik,
  },
  HV: signInPictures.Tovrel,
  OTH: signInPictures.Tovrel,
  ...ownSignInPictures,
  appSwitchTovrel: bitmaps.appSwitchTovrel,
  appSwitchOrvik: bitmaps.appSwitchOrvik,

  dashboardActive: bitmaps.dashboardActive,
  dashboardInactive: bitmaps.dashboard,
  customersActive: bitmaps.customersActive,
  customersInactive: bitmaps.customers,
  locationsActive: bitmaps.locationsActive,
  locationsInactive: bitmaps.locations,
  configurationActive: bitmaps.toolsActive,
  configurationInactive: bitmaps.tools,
  settingsActive: bitmaps.settingsActive,
  settingsInactive: bitmaps.settings,

  phone: bitmaps.phone,
  text: bitmaps.message,
  email: bitmaps.email,
  iosMail: bitmaps.email,
  iosMessage: bitmaps.message,
  androidMail: bitmaps.email,
  androidMessage: bitmaps.message,

  selectionDownArrow: bitmaps.chevronDown,
  selectionUpArrow: bitmaps.chevronUp,
  arrowRight: bitmaps.arrowRight,
  cross: bitmaps.close,
  plus: bitmaps.plus,
  search: bitmaps.search,
  expand: bitmaps.expand,
  shrink: bitmaps.shrink,
  refresh: bitmaps.refresh,
  draghandle: bitmaps.dragHandle,

  profile: bitmaps.profile,
  help: bitmaps.help,
  news: bitmaps.news,
  dashboardCustomise: bitmaps.dashboard,
  customersCustomise: bitmaps.customers,
  locationsCustomise: bitmaps.locations,

  restricted: ownScenes.restricted,
  offline: bitmaps.offline,
  connectAlertWarning: ownScenes.connectAlertWarning,
  homeSoldInfoIcon: bitmaps.information,
  locationZone: bitmaps.locations,
  mapPin: bitmaps.locationsActive,
  logo: ownSignInPictures.brandLogo,
  tovrelThermostatDial: bitmaps.axoTouch,
  thermostat_placeholder: bitmaps.axoPlus,
  wifi: { secure: bitmaps.padlock },
  pdf: {
    pageUp: bitmaps.chevronUp,
    pageDown: bitmaps.chevronDown,
    defaultReportHeader: 'https://tovrel.example.com/pictures/report-header.png',
  },

  setup_thermostat: {
    step_1: ownScenes.stepFanButton,
    step_2: ownScenes.stepWirelessSetup,
    step_3_1: ownScenes.stepAccessPoint,
    step_3_2: ownScenes.stepAccessPoint,
    step_5: ownScenes.stepWifiConnected,
    mini_thermostat_main: bitmaps.axoLite,
    mini_thermostat_setup: ownScenes.stepWirelessSetup,
    hotspot_config: ownScenes.connectAlertWarning,
    getting_started_one: ownScenes.connectAlertWarning,
    getting_started_two: bitmaps.systemProfileTovrel,
    getting_started_three: bitmaps.applyProfileTovrel,
    getting_started_four: bitmaps.setupWifiTovrel,
  },
  connectThermostatCloud: {
    cloudConnectPage1: ownScenes.beginSetup,
    begin_setup: ownScenes.beginSetup,
    waiting_setup: ownScenes.waitingForCloud,
    waiting_remote: ownScenes.waitingForAccess,
  },
  tesmorInstaller: {
    barCodeFrame: bitmaps.scanFrame,
    barcodeInstruction1: ownScenes.scanLabel,
    barcodeInstruction2: ownScenes.scanLabel,
    axoPlus: bitmaps.axoPlus,
    axoTouch: bitmaps.axoTouch,
    axoLite: bitmaps.axoLite,
    orvikSmart: bitmaps.orvikSmart,
  },

  SVGs: {
    dashboard: drawing(icons.dashboard),
    dashboardActive: drawing(icons.dashboardActive),
    customers: drawing(icons.customers),
    customersActive: drawing(icons.customersActive),
    locations: drawing(icons.locations),
    locationsActive: drawing(icons.locationsActive),
    configuration: drawing(icons.tools),
    configurationActive: drawing(icons.toolsActive),
    settings: drawing(icons.settings),
    settingsActive: drawing(icons.settingsActive),

    needsAttentionIcon: drawing(icons.needsAttention, { tint: Palette.PIAAZZ }),
    minorError: drawing(icons.minorError, { tint: Palette.SELECTIVE_YELLOW }),
    noAccess: drawing(icons.noAccess, { tint: Palette.MANATEE }),
    reminder: drawing(icons.reminder),
    statusCheck: drawing(icons.statusCheck),
    offlineCheck,
    noRemoteAccess: drawing(icons.noRemoteAccess),
    Attention: drawing(icons.attention),
    ButterflyIcon: drawing(icons.information),

    plusIcon: drawing(icons.plus),
    searchIcon: drawing(icons.search),
    shrinkIcon: drawing(icons.shrink),
    calendarIcon: drawing(icons.calendar),
    ArrowRight: drawing(icons.arrowRight),
    Check: drawing(icons.check),
    CheckCircle: drawing(icons.checkCircle),
    ChevronRight,
    ChevronLeft,
    Remove: drawing(icons.remove),
    Close: drawing(icons.close),
    WhatsNew: drawing(icons.whatsNew),
    PavrinCareApp: drawing(scenes.careApp),

    axoMini: axoLite,
    axoTouch,
    axoPlus,
    thermostatIcons: {
      axoPlusSmartThermostat: axoPlus,
      axoTouchThermostat: axoTouch,
      tovrelLiteThermostat: axoLite,
      noAccessThermostat: drawing(icons.padlock, { tint: Palette.NOBEL }),
      offlineThermostat: offlineCheck,
      wifiOff: drawing(icons.wifiOff, { tint: Palette.NOBEL }),
    },
    setupThermostat: {
      gettingStartedOne: drawing(scenes.connectToThermostat),
      gettingStartedTwo: drawing(scenes.selectEquipment),
      gettingStartedThree: drawing(scenes.applyProfile),
      gettingStartedFour: drawing(scenes.connectToCloud),
      connectInstructions: drawing(scenes.phoneWifiSettings),
    },
    TesmorInstaller: {
      SystemTest: {
        LineLengthHouse: drawing(scenes.lineLength),
        RefrigerantTank: drawing(scenes.refrigerantTank),
        ServiceValve: drawing(scenes.serviceValve),
        IndoorOrientation: {
          Upflow: drawing(scenes.upflow),
          Downflow: drawing(scenes.downflow),
          HorizontalLeft: drawing(scenes.horizontalLeft),
          HorizontalRight: drawing(scenes.horizontalRight),
        },
      },
      ChargeMode: {
        help: drawing(icons.help),
      },
      AddJobTasks: {
        AddThermostatBarcodeScan: drawing(scenes.scanBox),
        AddThermostatHelp: {
          AddThermostatHelpBarcodeTovrel: drawing(scenes.barcodeOnThermostat, brandTones.Tovrel),
          AddThermostatHelpBarcodeOrvik: drawing(scenes.barcodeOnThermostat, brandTones.Orvik),
          AddThermostatHelpArrow: drawing(icons.arrowRight),
          AddThermostatHelpBarcode: drawing(scenes.barcodeScreen),
          CircledQuestionMark: drawing(icons.help),
        },
        AccessingAdvancedFeatures: {
          Slide1: drawing(scenes.advancedHoldButtons),
          Slide2: drawing(scenes.advancedAllIcons),
          Slide3: drawing(scenes.advancedThermostatId),
          Slide4: drawing(scenes.advancedExit),
          ChevronLeft,
          ChevronRight,
        },
      },
    },
    commissioningReport: {
      arrowLeft: drawing(icons.arrowLeft),
      arrowRight: drawing(icons.arrowRight),
    },
  },

  WhatsNewSlider: {
    AutomatedHomeOwnerInvitations: drawing(scenes.ownerInvitations, brandTones.Tovrel),
    OrvikAutomatedHomeOwnerInvitations: drawing(scenes.ownerInvitations, brandTones.Orvik),
    TesmorInstallTovrel: drawing(scenes.installProgramme, brandTones.Tovrel),
    TesmorInstallOrvik: drawing(scenes.installProgramme, brandTones.Orvik),
    ChargewellTovrel: drawing(scenes.chargeMonitoring, brandTones.Tovrel),
    Chargewell: drawing(scenes.chargeMonitoring, brandTones.Orvik),
  },

  ...glyphs,
});
