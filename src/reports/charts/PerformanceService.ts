import { AppConfig, NetworkRequestTypes } from '@/api/config';
import { getThermostatAlerts, getThermostatMetricRange } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { logged, present } from '@/api/services/answers';

export interface ReadingsRequest {
  thermostatId: string;
  chartId: number;
  organization_id: string;
  startRange: string;
  endRange: string;
}

export const PerformanceService = {
  getPerformanceChartReadings: (Authorization: string, body: ReadingsRequest, signal?: AbortSignal) =>
    fetch(AppConfig.PerformanceChartApiEndpoint, {
      method: NetworkRequestTypes.Post,
      headers: { 'Content-Type': 'application/json', Authorization },
      body: JSON.stringify(body),
      signal,
    }),

  /** From when on there are readings. */
  getThermostatMetricRange: (thermostat_id: string) =>
    logged(
      GraphqlExecutor.execute(getThermostatMetricRange, { thermostat_id }).then(({ data }) =>
        present(data?.getThermostatMetricRange, 'Failed to Fetch ThermostatMetricRange'),
      ),
    ),

  getAlerts: (thermostatId: string, startRange: string, endRange: string) =>
    logged(
      GraphqlExecutor.execute(getThermostatAlerts, {
        thermostatId,
        range: { startRange, endRange },
      }).then(({ data }) => present(data?.getThermostatAlerts, 'Failed to Fetch Alerts')),
    ),
};
