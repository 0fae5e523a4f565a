import { type Call, Role, family, own } from '../engine/family';
import type { Thermostat } from './thermostats';

const day = 86_400_000;

interface Series {
  name: string;
  /** The usual value, how far it swings over a day, and when it peaks. */
  middle: number;
  swing: number;
  peak: number;
}

const wave = (name: string, middle: number, swing = 0, peak = 16): Series => ({ name, middle, swing, peak });

const charts: Record<number, Series[]> = {
  1: [
    wave('cspActive', 24),
    wave('hspActive', 20.5),
    wave('tempIndoor', 22.5, 1.2),
    wave('tempOutdoor', 27, 6),
  ],
  2: [wave('humIndoor', 48, 5, 5), wave('humOutdoor', 70, 18, 5), wave('humSP', 35), wave('dehumSP', 55)],
  3: [wave('ctOutdoorCoolRequestedDemand', 40, 40), wave('ctOutdoorHeatRequestedDemand', 8, 8, 4)],
  4: [wave('ctAHCurrentIndoorAirflow', 700, 300)],
};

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
    /** A reading every quarter of an hour, up to now. */
    '/performance-chart': async ({ body, cloud, authenticate }) => {
      const call: Call = { ...cloud, user: await authenticate() };
      const { thermostatId, chartId, startRange, endRange } = body;
      const thermostat = own(call, cloud.state.thermostats, String(thermostatId), 'Thermostat');
      const from = Math.max(
        Date.parse(String(startRange)),
        Date.parse(first(thermostat, cloud.state.startedAt)),
      );
      const to = Math.min(Date.parse(String(endRange)), Date.now());
      const data = (charts[Number(chartId)] ?? []).map(({ name, middle, swing, peak }) => {
        const metric_values = [];
        for (let time = from; time < to; time += day / 96) {
          const hour = (time % day) / 3_600_000 - 6;
          const value = middle + swing * Math.cos(((hour - peak) / 24) * 2 * Math.PI);
          metric_values.push({ timestamp: new Date(time).toISOString(), value: Math.round(value * 10) / 10 });
        }
        return { metric_name: name, metric_values };
      });
      return { success: true, data };
    },
  },
});
