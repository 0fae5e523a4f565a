/**
 * The rows of the settings screens, as data over the accessors of the datamap.
 *
 * A row says which setting it stands for and how it is worded. What it shows, offers and writes comes from the
 * setting, and is always worked out from the datamap of the moment. Most rows are one line of their section's table:
 *
 *   list('media filters', AirFilterMedia),
 *   toggle('use light bar', LightBar),
 *   lists('target humidity', { 'minimum humidity': Humidification, 'maximum humidity': Dehumidification }),
 *
 * What differs goes into the last argument: `{ visible: (datamap) => … }`.
 */
import { TemperatureUnit, type Datamap, type PartialDatamap } from '@/datamap';
import type { Reading, Setting } from '@/datamap/accessors';
import type { PlainTime } from '@/utils/math';

/** How a row is drawn, and what a press opens. */
export const SelectSettingsViewType = {
  FlatList: 'flatlist',
  SectionList: 'sectionlist',
  Toggle: 'toggle',
  TextInput: 'textInput',
  Select: 'select',
  SchedulePicker: 'SchedulePicker',
  FlatListWithPicker: 'FlatListWithPicker',
  MultiSelectFlatList: 'MultiSelectFlatList',
} as const;
export type SelectSettingsViewType = (typeof SelectSettingsViewType)[keyof typeof SelectSettingsViewType];

/** Where settings are edited, as far as it changes what may be edited. */
export interface EditingPlace {
  inCloudCommissioning?: boolean;
  /** The name of the profile's outdoor unit. */
  outdoorUnit?: string;
}

/** One of the values that a row shows and its editor offers. */
export interface SettingValue {
  title: string;
  setting: Setting<unknown>;
}

type TextOf = string | ((datamap: Datamap) => string);

export interface SettingItem {
  /** Its place in the tables, such as "HeatPumpData/house size": a route names a row by it. */
  id: string;
  title: string;
  /** Heads its editor. */
  displayTitle: string;
  modalType: SelectSettingsViewType;
  values: readonly SettingValue[];
  /** The value that a row of the kind `Select` stands for. */
  choice?: unknown;
  /** Stands between the values in the row. */
  delimiter: string;
  visible(datamap: Datamap, place: EditingPlace): boolean;
  clickable(datamap: Datamap): boolean;
  /** The switch of the row is shown but cannot be used now. */
  locked(datamap: Datamap, place: EditingPlace): boolean;
  /** Stand above and below the choices. */
  header?: TextOf;
  footer?: TextOf;
  /** Shown while the datamap has no value for it. */
  unset: string;
  /** A switch above the choices. With an `offText`, the row shows that while it is off, and no choices are offered. */
  enabling?: { label: string; switch: Setting<boolean>; offText?: string };
  /** One of the choices takes a name that the user types. */
  typed?: { choice: unknown; name: Setting<string> };
  /** The longest text that may be typed. */
  charLength?: number;
  /** Tells what is wrong with a typed text. */
  check?: (text: string) => string | undefined;
  /** A screen of its own in place of the editor of its kind. */
  route?: string;
}

/** A line of a table; its group gives it the identifier. */
export type SettingLine = Omit<SettingItem, 'id'>;
type Details = Partial<SettingLine>;

function line(title: string, modalType: SelectSettingsViewType, values: SettingValue[], details: Details) {
  const defaults: SettingLine = {
    title,
    displayTitle: title,
    modalType,
    values,
    delimiter: '/',
    unset: '',
    visible: (datamap) => values.some(({ setting }) => setting.supported(datamap)),
    clickable: () => true,
    locked: () => false,
  };
  return { ...defaults, ...details };
}

const kinds = SelectSettingsViewType;

/** One value out of a list. */
export const list = (title: string, setting: Setting<unknown>, details: Details = {}): SettingLine =>
  line(title, kinds.FlatList, [{ title, setting }], details);

/** A value that is only shown. */
export const readOnly = (title: string, reading: Reading<unknown>, details: Details = {}): SettingLine =>
  list(title, { ...reading, options: () => [], set: () => ({}) }, { clickable: () => false, ...details });

/** Locked while the setting does not take the other position. */
export const toggle = (title: string, setting: Setting<boolean>, details: Details = {}): SettingLine =>
  line(title, kinds.Toggle, [{ title, setting }], {
    clickable: () => false,
    locked: (datamap) => setting.disabled?.(datamap, !setting.get(datamap)) ?? false,
    ...details,
  });

type NamedSettings = Record<string, Setting<unknown>>;

const named = (settings: NamedSettings) =>
  Object.entries(settings).map(([title, setting]) => ({ title, setting }));

/** Up to three values of one row, each with a list of its own. Those that are not supported are left out. */
export const lists = (title: string, settings: NamedSettings, details: Details = {}): SettingLine =>
  line(title, kinds.MultiSelectFlatList, named(settings), details);

/** Two values whose lists stand one below the other. */
export const pairOfLists = (title: string, settings: NamedSettings, details: Details = {}): SettingLine =>
  line(title, kinds.SectionList, named(settings), details);

/** A row for each choice of one setting. A press chooses, without an editor. */
export const choices = (setting: Setting<unknown>, titles: Record<string, unknown>): SettingLine[] =>
  Object.entries(titles).map(([title, choice]) =>
    line(title, kinds.Select, [{ title, setting }], {
      choice,
      visible: (datamap) => setting.supported(datamap) && setting.options(datamap).includes(choice),
    }),
  );

/** A span of the day. */
export const schedule = (
  title: string,
  { Start, Stop }: { Start: Setting<PlainTime>; Stop: Setting<PlainTime> },
  details: Details = {},
): SettingLine =>
  line(title, kinds.SchedulePicker, named({ from: Start, to: Stop }), { delimiter: '-', ...details });

export const text = (title: string, setting: Setting<string>, details: Details = {}): SettingLine =>
  line(title, kinds.TextInput, [{ title, setting }], details);

/** A switch over what an accessor tells and writes in functions of its own. */
export const switchBy = (
  get: (datamap: Datamap) => boolean,
  set: (on: boolean, datamap: Datamap) => PartialDatamap,
): Setting<boolean> => ({
  get,
  set: (datamap, on) => set(on, datamap),
  options: () => [false, true],
  format: (_datamap, on) => (on ? 'on' : 'off'),
  supported: () => true,
});

/** The switch that some settings have beside their value, as a setting of its own. */
export const switchOf = ({ supported, enabled, setEnabled }: Setting<unknown>): Setting<boolean> => ({
  ...switchBy(
    (datamap) => enabled?.(datamap) ?? false,
    (on, datamap) => setEnabled?.(datamap, on) ?? {},
  ),
  supported,
});

/** The values that this datamap has; most rows have one in any case. */
export const valuesOf = ({ values }: SettingItem, datamap: Datamap): readonly SettingValue[] =>
  values.length === 1 ? values : values.filter(({ setting }) => setting.supported(datamap));

/** A text that names a temperature, in the user's unit. */
export const inUnit =
  (fahrenheit: string, celsius: string) =>
  ({ units }: Datamap): string =>
    units === TemperatureUnit.Fahrenheit ? fahrenheit : celsius;

export const resolve = (text: TextOf | undefined, datamap: Datamap) =>
  typeof text === 'function' ? text(datamap) : text;
