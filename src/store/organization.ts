import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  GetOrgInfoQuery,
  GetOrganizationCommunicationInfoQuery,
} from '@/api/documents/schema.generated';

export type Organization = NonNullable<GetOrgInfoQuery['getOrganization']>;

/** How homeowners reach the organisation. */
export type OrganizationCommunicationInfo = NonNullable<
  GetOrganizationCommunicationInfoQuery['getOrganizationCommunicationInfo']
>;

interface OrganizationState {
  /** Absent until the cloud has told them. */
  organization?: Organization;
  /** Null where the organisation has none. */
  organizationCommunicationInfo?: OrganizationCommunicationInfo | null;
  isUserInOrg: boolean;
}

const initialState: OrganizationState = { isUserInOrg: false };

const organizationSlice = createSlice({
  name: 'organization',
  initialState,
  reducers: {
    setOrganization: (state, { payload }: PayloadAction<Organization>) => {
      state.organization = payload;
    },
    setOrganizationCommunication: (
      state,
      { payload }: PayloadAction<OrganizationCommunicationInfo | null>,
    ) => {
      state.organizationCommunicationInfo = payload;
    },
    setUserInOrg: (state, { payload }: PayloadAction<boolean>) => {
      state.isUserInOrg = payload;
    },
  },
});

export const { setOrganization, setOrganizationCommunication, setUserInOrg } = organizationSlice.actions;
export default organizationSlice.reducer;
