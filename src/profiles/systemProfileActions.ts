import {
  CREATE_SYSTEM_PROFILE,
  DELETE_SYSTEM_PROFILE,
  GET_SYSTEM_PROFILES,
  UPDATE_SYSTEM_PROFILE,
} from '@/api/documents';

/** The field of an answer that holds the result of a profile operation. */
const queryResultFieldNameSystemProfile = {
  CreateSystemProfile: 'createSystemProfile',
  UpdateSystemProfile: 'updateSystemProfile',
  DeleteSystemProfile: 'deleteSystemProfile',
  GetSystemProfiles: 'getSystemProfiles',
} as const;

export const SystemProfileAction = {
  NewProfile: {
    url: CREATE_SYSTEM_PROFILE,
    resultFieldName: queryResultFieldNameSystemProfile.CreateSystemProfile,
  },
  EditProfile: {
    url: UPDATE_SYSTEM_PROFILE,
    resultFieldName: queryResultFieldNameSystemProfile.UpdateSystemProfile,
  },
  DeleteProfile: {
    url: DELETE_SYSTEM_PROFILE,
    resultFieldName: queryResultFieldNameSystemProfile.DeleteSystemProfile,
  },
  GetProfiles: {
    url: GET_SYSTEM_PROFILES,
    resultFieldName: queryResultFieldNameSystemProfile.GetSystemProfiles,
  },
} as const;

export type SystemProfileAction = (typeof SystemProfileAction)[keyof typeof SystemProfileAction];
