import { TestStatus } from '../enumerations';
import type { KeyOf } from '../record';
import { state } from './setting';

/** A test that the equipment runs, supported where the equipment has it. */
export const testState = (key: KeyOf<number>) =>
  state<TestStatus>(key, [
    [TestStatus.NeverRun, 'never run'],
    [TestStatus.Stopped, 'stopped'],
    [TestStatus.Running, 'running'],
  ]);
