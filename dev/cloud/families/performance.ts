import { type Call, Role, family, own } from '../engine/family';
import type { Thermostat } from './thermostats';

const minute = 60_000;
const day = 24 * 60 * minute;

/** The house at one moment. */
interface Moment {
  time: number;
  /** From 0 to 24, by the clock on its wall. */
  hour: number;
  outdoor: number;
  /** The heat pump melts the ice off its coil: ten minutes of each ninety while it heats in the frost. */
  isDefrosting: boolean;
}

const limited = (value: number, low = 0, high = 100) => Math.min(high, Math.max(low, value));

/** Highest at four in the afternoon, 1, and lowest at four in the morning, -1. */
const sunshine = (hour: number) => Math.cos(((hour - 16) / 12) * Math.PI);

/** Cold and warm days follow each other, so that a month has all that a house goes through. */
function momentAt(time: number, hour: number): Moment {
  const outdoor = 12 + 14 * Math.sin((time / day / 24) * 2 * Math.PI) + 5 * sunshine(hour);
  return { time, hour, outdoor, isDefrosting: outdoor < 5 && time % (90 * minute) < 10 * minute };
}

const isNight = ({ hour }: Moment) => hour < 6 || hour >= 22;
const heat = ({ outdoor }: Moment) => limited((18 - outdoor) * 4);
const cold = ({ outdoor }: Moment) => limited((outdoor - 22) * 10);

/** What the thermostat reports, by chart. */
const charts: Record<number, Record<string, (moment: Moment) => number>> = {
  1: {
    cspActive: (moment) => (isNight(moment) ? 26 : 24),
    hspActive: (moment) => (isNight(moment) ? 18 : 20.5),
    tempIndoor: (moment) =>
      limited(21.5 + moment.outdoor / 12 + sunshine(moment.hour - 1), 18.5, 24) +
      0.2 * Math.sin(moment.time / (35 * minute)),
    tempOutdoor: ({ outdoor, time }) => outdoor + 0.4 * Math.sin(time / (21 * minute)),
  },
  2: {
    humIndoor: ({ hour, time }) => 44 - 4 * sunshine(hour) + Math.sin(time / (55 * minute)),
    humOutdoor: ({ hour, time }) => 68 - 17 * sunshine(hour) + 2 * Math.sin(time / (70 * minute)),
    humSP: () => 35,
    dehumSP: () => 55,
  },
  3: {
    ctOutdoorCoolRequestedDemand: cold,
    ctOutdoorHeatRequestedDemand: (moment) => (moment.isDefrosting ? 0 : heat(moment)),
    ctAHHeatRequestedDemand: ({ isDefrosting }) => (isDefrosting ? 50 : 0),
  },
  4: {
    ctAHCurrentIndoorAirflow: (moment) =>
      moment.isDefrosting ? 600 : 350 + 10 * Math.round(Math.max(heat(moment), cold(moment))),
  },
};

/** Two days ago the power was off over noon. */
const isOutage = (time: number, startedAt: number) =>
  time >= startedAt - 2.5 * day && time < startedAt - 2.2 * day;

const first = (thermostat: Thermostat, startedAt: number) =>
  new Date(startedAt - (60 + (thermostat.serial_number.length % 30)) * day).toISOString();

export default family({
  access: Role.Technician,

  queries: {
    getThermostatMetricRange: ({ thermostat_id }: { thermostat_id: string }, call) => ({
      start_date: first(own(call, call.state.thermostats, thermostat_id, 'Thermostat'), call.state.startedAt),
      end_date: new Date().toISOString(),
    }),
  },

  routes: {
    /** A reading every five minutes, up to now. */
    '/performance-chart': async ({ body, cloud, authenticate }) => {
      const call: Call = { ...cloud, user: await authenticate() };
      const { thermostatId, chartId, startRange, endRange } = body;
      const thermostat = own(call, cloud.state.thermostats, String(thermostatId), 'Thermostat');
      const { startedAt } = cloud.state;
      // The caller's days begin at its own midnight.
      const midnight = Date.parse(String(startRange));
      const from = Math.max(midnight, Date.parse(first(thermostat, startedAt)));
      const to = Math.min(Date.parse(String(endRange)), Date.now());
      const data = Object.entries(charts[Number(chartId)] ?? {}).map(([metric_name, report]) => {
        const metric_values = [];
        for (let time = from; time < to; time += 5 * minute) {
          const value = report(momentAt(time, ((time - midnight) % day) / (60 * minute)));
          metric_values.push({
            timestamp: new Date(time).toISOString(),
            value: isOutage(time, startedAt) ? null : Math.round(value * 10) / 10,
          });
        }
        return { metric_name, metric_values };
      });
      return { success: true, data };
    },
  },
});
