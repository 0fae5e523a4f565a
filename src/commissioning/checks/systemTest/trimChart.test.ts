import { verifyThermostatDefaultResponse } from '@/constants/jobs';
import { fakeCloud } from '../testing';
import { trimChartOf } from './trimChart';

test('a chart that could not be read does not pass for one without rows', async () => {
  const cloud = fakeCloud();
  cloud.answers.listOptions = new Error('Network request failed');
  await expect(trimChartOf(verifyThermostatDefaultResponse)).rejects.toThrow('Network request failed');
  cloud.answers.listOptions = [];
  await expect(trimChartOf(verifyThermostatDefaultResponse)).resolves.toEqual([]);
});
