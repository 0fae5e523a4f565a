import { icons } from './icons';

// Drawn next: until then each shows the picture that stands for a home.
const names = [
  'axoPlus',
  'axoTouch',
  'axoLite',
  'careApp',
  'connectToThermostat',
  'selectEquipment',
  'applyProfile',
  'connectToCloud',
  'phoneWifiSettings',
  'lineLength',
  'refrigerantTank',
  'serviceValve',
  'upflow',
  'downflow',
  'horizontalLeft',
  'horizontalRight',
  'scanBox',
  'barcodeOnThermostat',
  'barcodeScreen',
  'advancedHoldButtons',
  'advancedAllIcons',
  'advancedThermostatId',
  'advancedExit',
  'ownerInvitations',
  'installProgramme',
  'chargeMonitoring',
] as const;

export const scenes = Object.fromEntries(names.map((name) => [name, icons.home])) as Record<
  (typeof names)[number],
  typeof icons.home
>;
