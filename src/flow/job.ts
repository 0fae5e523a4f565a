import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { JobSteps, type IndoorUnitOrientation } from '@/constants/enumerations';
import {
  defaultJob,
  defaultOrientation,
  verifyThermostatDefaultResponse,
  type ThermostatVerification,
} from '@/constants/jobs';
import type { Job, JobTask } from '@/store/jobRecords';

interface JobState {
  currentJob: Job;
  currentJobTasks: Partial<JobTask>[];
  currentTask: Partial<JobTask>;
  currentStep: JobSteps;
  thermostatVerification: ThermostatVerification;
  orientation: IndoorUnitOrientation;
}

const initialState: JobState = {
  currentJob: defaultJob,
  currentJobTasks: [{}],
  currentTask: {},
  currentStep: JobSteps.ApplyProfile,
  thermostatVerification: verifyThermostatDefaultResponse,
  orientation: defaultOrientation,
};

const jobsSlice = createSlice({
  name: 'jobs',
  initialState,
  reducers: {
    setCurrentJob: (state, { payload }: PayloadAction<Job>) => ({ ...state, currentJob: payload }),
    setCurrentJobTasks: (state, { payload }: PayloadAction<Partial<JobTask>[]>) => ({
      ...state,
      currentJobTasks: payload,
    }),
    setCurrentTask: (state, { payload }: PayloadAction<Partial<JobTask>>) => ({
      ...state,
      currentTask: payload,
    }),
    setCurrentStep: (state, { payload }: PayloadAction<JobSteps>) => ({ ...state, currentStep: payload }),
    setVerificationData: (state, { payload }: PayloadAction<ThermostatVerification>) => ({
      ...state,
      thermostatVerification: payload,
    }),
    setCurrentIndoorOrientation: (state, { payload }: PayloadAction<IndoorUnitOrientation>) => ({
      ...state,
      orientation: payload,
    }),
  },
});

export const {
  setCurrentJob,
  setCurrentJobTasks,
  setCurrentTask,
  setCurrentStep,
  setVerificationData,
  setCurrentIndoorOrientation,
} = jobsSlice.actions;
export default jobsSlice.reducer;
