import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  GetOrgInfoQuery,
  GetOrganizationCommunicationInfoQuery,
} from '@/api/documents/schema.generated';
import type { RegionRecord } from './records';

export type Organization = NonNullable<GetOrgInfoQuery['getOrganization']>;

/** How homeowners reach the organisation. */
export type OrganizationCommunicationInfo = NonNullable<
  GetOrganizationCommunicationInfoQuery['getOrganizationCommunicationInfo']
>;

interface OrganizationState {
  organization: Organization;
  organizationCommunicationInfo: OrganizationCommunicationInfo;
  isUserInOrg: boolean;
}

const noRegion: RegionRecord = { id: '', name: '', short_code: '' };

const initialState: OrganizationState = {
  organization: {
    id: '',
    name: '',
    email: '',
    phone_number: '',
    website: '',
    address_1: '',
    address_2: '',
    city: '',
    zip_code: '',
    state: noRegion,
    country: noRegion,
  },
  organizationCommunicationInfo: {
    id: '',
    business_name: '',
    contact_name: '',
    reply_phone_number: '',
    reply_email_address: '',
  },
  isUserInOrg: false,
};

const organizationSlice = createSlice({
  name: 'organization',
  initialState,
  reducers: {
    setOrganization: (state, { payload }: PayloadAction<Organization>) => {
      state.organization = payload;
    },
    setOrganizationCommunication: (state, { payload }: PayloadAction<OrganizationCommunicationInfo>) => {
      state.organizationCommunicationInfo = payload;
    },
    setUserInOrg: (state, { payload }: PayloadAction<boolean>) => {
      state.isUserInOrg = payload;
    },
  },
});

export const { setOrganization, setOrganizationCommunication, setUserInOrg } = organizationSlice.actions;
export default organizationSlice.reducer;
