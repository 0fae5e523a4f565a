/** All editors of unitary settings: they load together, since one leads to the next. */
export { BackupDefrost } from './BackupDefrost';
export { SchedulePicker } from './SchedulePicker';
export { CoolingBoostMode, QuietMode } from './SectionScreen';
export { SelectSetting } from './SelectSetting';
export { SystemProfileSettings } from './SystemProfileSettings';
export { MultiStagePicker, ScrollablePicker, VerticalScrollablePicker } from './WheelPickers';
