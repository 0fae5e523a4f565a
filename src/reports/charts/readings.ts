import { Cache, successorOf } from '@/platform/graphql';
import { cloudDate } from '@/utils/cloudDate';
import { PerformanceService, type ReadingsRequest } from './PerformanceService';
import type { MetricSeries, MetricValue } from './types';

const PATIENCE = 60_000;

interface Reply {
  success?: boolean;
  data: { metric_name: string; metric_values?: { timestamp: string; value?: unknown }[] | null }[];
}

/** The lines of a chart; nothing when the cloud has none to give. */
export async function readSeries(request: ReadingsRequest): Promise<MetricSeries[] | undefined> {
  const impatience = new AbortController();
  const timer = setTimeout(() => impatience.abort(), PATIENCE);
  const ask = (token: string) =>
    PerformanceService.getPerformanceChartReadings(token, request, impatience.signal);
  try {
    const token = Cache.getItem('federatedInfo').token ?? '';
    let response = await ask(token);
    if (response.status === 401) {
      const successor = await successorOf(token);
      if (successor) response = await ask(successor);
    }
    const reply = (await response.json()) as Reply;
    if (reply.success === true) return reply.data.map(shaped);
    if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** Some sensors tell their numbers as texts, or "NaN" while they have none. */
function numberIn(value: unknown): number | null {
  const number = typeof value === 'string' ? parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : null;
}

/** In the order of time, and of two values of one moment the first. */
function shaped({ metric_name, metric_values }: Reply['data'][number]): MetricSeries {
  const values: MetricValue[] = (metric_values ?? [])
    .map(({ timestamp, value }) => ({ timestamp: cloudDate(timestamp).getTime(), value: numberIn(value) }))
    .filter(({ timestamp }) => !Number.isNaN(timestamp))
    .sort((one, other) => one.timestamp - other.timestamp);
  return {
    metric_name,
    metric_values: values.filter(({ timestamp }, index) => timestamp !== values[index - 1]?.timestamp),
  };
}
