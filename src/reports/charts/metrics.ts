/** Where a metric's name is shown: the card has little room. */
export const MetricNameDisplayType = { Tooltip: 'Tooltip', ExcelSheet: 'ExcelSheet' } as const;
export type MetricNameDisplayType = keyof typeof MetricNameDisplayType;

interface Metric {
  name: string;
  color: string;
  shortName?: string;
}

const metrics: Partial<Record<string, Metric>> = {
  cspActive: { name: 'Cooling Setpoint', color: '#5EACDD' },
  hspActive: { name: 'Heating Setpoint', color: '#E36535' },
  tempIndoor: { name: 'Indoor Temp', color: '#555555' },
  tempOutdoor: { name: 'Outdoor Temp', color: '#999999' },
  humIndoor: { name: 'Indoor Humidity', color: '#888888' },
  humOutdoor: { name: 'Outdoor Humidity', color: '#555555' },
  humSP: { name: 'Humidification Setpoint', color: '#FFCC00' },
  dehumSP: { name: 'Dehumidification Setpoint', color: '#FF9F00' },
  ctOutdoorCoolRequestedDemand: { name: 'Outdoor Cool Requested Demand', color: '#5EACDD' },
  ctAHHeatRequestedDemand: { name: 'Air Handler Heat Requested Demand', color: '#E36535' },
  ctOutdoorHeatRequestedDemand: { name: 'Outdoor Heat Requested Demand', color: '#B7492F' },
  ctIFCHeatRequestedDemandPercent: { name: 'Furnace Heat Requested Demand', color: '#000000' },
  ctIFCCoolRequestedDemandPercent: { name: 'Furnace Cool Requested Demand', color: '#000000' },
  ctOutdoorDeHumidificationRequestedDemand: {
    name: 'Outdoor Dehumidification Requested Demand',
    color: '#FF9F00',
  },
  ctIFCHumRequestedDemandPercent: { name: 'Furnace Humidification Requested Demand', color: '#FFCC00' },
  ctAHCurrentIndoorAirflow: {
    name: 'Air Handler Indoor Airflow',
    shortName: 'Indoor Airflow',
    color: '#555555',
  },
  ctIFCIndoorBlowerAirflow: { name: 'Furnace Indoor Airflow', shortName: 'Indoor Airflow', color: '#555555' },
};

export function getMetricName(metric: string, shownIn: MetricNameDisplayType): string {
  const { name = metric, shortName = name } = metrics[metric] ?? {};
  return shownIn === MetricNameDisplayType.Tooltip ? shortName : name;
}

export const getMetricColor = (metric: string): string => metrics[metric]?.color ?? '#000000';
