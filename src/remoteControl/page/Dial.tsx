/** @jsxImportSource preact */
import type { Datamap } from '@/datamap';
import { Thermostat } from '@/datamap/accessors';
import { activity, activityTone, setpointsInUse, type Tone } from './controls';

const RADIUS = 88;
const SWEEP = 270;

/** The angle on the ring, clockwise from the top, of a share of the way along it. */
const angleAt = (share: number) => (Math.min(1, Math.max(0, share)) - 0.5) * SWEEP;

function pointAt(share: number, radius = RADIUS) {
  const angle = (angleAt(share) * Math.PI) / 180;
  return `${(100 + radius * Math.sin(angle)).toFixed(2)} ${(100 - radius * Math.cos(angle)).toFixed(2)}`;
}

const arc = (from: number, to: number) => {
  const isLong = angleAt(to) - angleAt(from) > 180 ? 1 : 0;
  return `M${pointAt(from)} A${RADIUS} ${RADIUS} 0 ${isLong} 1 ${pointAt(to)}`;
};

/** The part of the ring in which the equipment runs: below the heating setpoint and above the cooling one. */
const partOf = (tone: Tone, share: number) => (tone === 'heat' ? arc(0, share) : arc(share, 1));

/** The temperature of the room, within a ring of those that can be set. */
export function Dial({ datamap }: { datamap: Datamap }) {
  const { minHeat, maxCool } = Thermostat.getSetpointLimits(datamap);
  const shareOf = (value: number) => (value - minHeat) / (maxCool - minHeat);
  const room = Thermostat.TemperatureIndoor.get(datamap);
  const humidity = Thermostat.HumidityIndoor.get(datamap);
  const temperature = room === undefined ? '--' : `${Thermostat.formatTemperature(datamap, room)}°`;
  const moisture = humidity === undefined ? '' : `${humidity}% humidity`;
  return (
    <svg
      class="dial"
      viewBox="0 0 200 182"
      role="img"
      aria-label={`Indoors ${temperature} ${moisture}, ${activity(datamap)}`}
    >
      <path class="ring" d={arc(0, 1)} />
      {setpointsInUse(datamap).map(({ tone, setting }) => (
        <path key={tone} class={`ring ${tone}`} d={partOf(tone, shareOf(setting.get(datamap) ?? minHeat))} />
      ))}
      {room !== undefined && (
        <path class="room" d={`M${pointAt(shareOf(room), 80)} L${pointAt(shareOf(room), 96)}`} />
      )}
      <text class={`activity ${activityTone(datamap) ?? ''}`} x="100" y="58">
        {activity(datamap)}
      </text>
      {/* The degree sign hangs beside the centred number. */}
      <text class={temperature.length > 3 ? 'temperature long' : 'temperature'} x="100" y="121">
        <tspan class="balance">{room === undefined ? '' : '°'}</tspan>
        {temperature}
      </text>
      <text x="100" y="144">
        {moisture}
      </text>
    </svg>
  );
}
