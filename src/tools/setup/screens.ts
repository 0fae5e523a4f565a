/** The set-up of a thermostat on site. It loads whole: on the thermostat's network nothing more can be fetched. */
export { GettingStartedScreen } from './GettingStartedScreen';
export { FinalizeSetup } from './homeNetwork/FinalizeSetup';
export { ConnectToWifi, FinalizeStep, NetworkConnected, SelectHomeWifi } from './homeNetwork/steps';
export { ConnectInstructions } from './join/ConnectInstructions';
export { ConnectToThermostatHotspot } from './join/ConnectToThermostatHotspot';
export { ModalStackNavigator } from './ModalStackNavigator';
export { EditSystemProfile } from './upload/EditSystemProfile';
export { ProfileApplied } from './upload/ProfileApplied';
export { ProfileUploadComplete } from './upload/ProfileUploadComplete';
export { UploadSystemProfile } from './upload/UploadSystemProfile';
