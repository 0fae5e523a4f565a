import { MathUtils } from '@/utils/math';

/** Percent more or less than the nominal airflow. */
export const airflowTrims = MathUtils.fill(-20, 20, 5);

/** Seconds for which the blower waits before it starts or stops. */
export const blowerOnDelays = MathUtils.fill(0, 60, 10);
export const blowerOffDelays = MathUtils.fill(0, 180, 30);

/** How the airflow rises at the start of cooling and falls at its end. */
export const coolProfiles = [
  [1, 'profile A', 'Full airflow from start to end.'],
  [2, 'profile B', 'Full airflow at once, reduced airflow at the end.'],
  [3, 'profile C', 'Reduced airflow at the start, then full airflow.'],
  [4, 'profile D', 'Reduced airflow at the start and at the end, for humid places.'],
] as const;
