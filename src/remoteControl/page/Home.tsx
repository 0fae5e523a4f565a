/** @jsxImportSource preact */
import { useState } from 'preact/hooks';
import { Thermostat } from '@/datamap/accessors';
import { Control, Mode } from '@/datamap/enumerations';
import { Chooser } from './Chooser';
import {
  choicesOf,
  scheduleChoices,
  scheduleState,
  setpointsInUse,
  step,
  toggleAway,
  valueText,
  type Setpoint,
} from './controls';
import { Dial } from './Dial';
import { Icon, type IconName } from './Icon';
import type { ScreenProps } from './start';

const modes: Record<Mode, readonly [label: string, icon: IconName]> = {
  [Mode.Auto]: ['Auto', 'auto'],
  [Mode.Cool]: ['Cool', 'cool'],
  [Mode.Heat]: ['Heat', 'heat'],
  [Mode.Off]: ['Off', 'off'],
  [Mode.EmergencyHeat]: ['Em. heat', 'emergency'],
};

/** The thermostat as the people of the house know it. */
export function Home(props: ScreenProps) {
  const { datamap, mayEdit, change } = props;
  const [open, setOpen] = useState<'fan' | 'schedule'>();
  const schedule = scheduleState(datamap);
  const isAway = Thermostat.getControl(datamap) === Control.Away;
  const setpoints = setpointsInUse(datamap);
  return (
    <main class="home">
      <Dial datamap={datamap} />
      <section class="setpoints">
        {setpoints.map((setpoint) => (
          <Stepper key={setpoint.tone} setpoint={setpoint} {...props} />
        ))}
        {setpoints.length === 0 && <p>No temperature is kept</p>}
      </section>
      <section class="modes" role="radiogroup" aria-label="Mode">
        {Thermostat.Mode.options(datamap).map((mode) => (
          <button
            key={mode}
            role="radio"
            aria-checked={datamap.mode === mode}
            disabled={!mayEdit}
            onClick={() => datamap.mode !== mode && change(Thermostat.Mode.set(datamap, mode))}
          >
            <Icon name={modes[mode][1]} />
            {modes[mode][0]}
          </button>
        ))}
      </section>
      <section class="tiles">
        {Thermostat.CirculationMode.supported(datamap) && (
          <button disabled={!mayEdit} onClick={() => setOpen('fan')}>
            <Icon name="fan" />
            <span>Fan</span>
            <b>{valueText(Thermostat.CirculationMode, datamap)}</b>
          </button>
        )}
        <button disabled={!mayEdit} onClick={() => setOpen('schedule')}>
          <Icon name="schedule" />
          <span>{schedule.label}</span>
          <b>{schedule.value}</b>
        </button>
        <button disabled={!mayEdit} aria-pressed={isAway} onClick={() => change(toggleAway(datamap))}>
          <Icon name="away" />
          <span>Away</span>
          <b>{isAway ? 'On' : 'Off'}</b>
        </button>
      </section>
      {open && mayEdit && (
        <Chooser
          choices={
            open === 'fan' ? choicesOf('Fan', Thermostat.CirculationMode, datamap) : scheduleChoices(datamap)
          }
          onChoose={change}
          onClose={() => setOpen(undefined)}
        />
      )}
    </main>
  );
}

function Stepper({ setpoint, datamap, mayEdit, change }: ScreenProps & { setpoint: Setpoint }) {
  const { tone, label, setting } = setpoint;
  const button = (direction: 1 | -1) => {
    const changes = step(datamap, setting, direction);
    return (
      <button
        class="round"
        aria-label={`${label}: ${direction > 0 ? 'warmer' : 'cooler'}`}
        disabled={!changes}
        onClick={() => changes && change(changes)}
      >
        <Icon name={direction > 0 ? 'plus' : 'minus'} />
      </button>
    );
  };
  return (
    <div class={`stepper ${tone}`}>
      {mayEdit && button(-1)}
      <div class="value">
        <span>{label}</span>
        <strong>{Thermostat.formatTemperature(datamap, setting.get(datamap) ?? NaN)}°</strong>
      </div>
      {mayEdit && button(1)}
    </div>
  );
}
