import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RegionRecord } from './records';
import type { UserAction } from './user';

type Maybe<Value> = Value | null;

export interface Organization {
  id?: string;
  name?: Maybe<string>;
  email?: Maybe<string>;
  phone_number?: Maybe<string>;
  website?: Maybe<string>;
  address_1?: Maybe<string>;
  address_2?: Maybe<string>;
  city?: Maybe<string>;
  zip_code?: Maybe<string>;
  state?: Maybe<RegionRecord>;
  country?: Maybe<RegionRecord>;
}

/** How homeowners reach the organisation. */
export interface OrganizationCommunicationInfo {
  id?: string;
  business_name?: Maybe<string>;
  contact_name?: Maybe<string>;
  reply_phone_number?: Maybe<string>;
  reply_email_address?: Maybe<string>;
}

interface OrganizationState {
  organization: Organization & { address2?: string };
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
    address2: '',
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
  extraReducers: (builder) => {
    // One dealer's contacts must not reach a thermostat that the next user sets up.
    builder.addCase('SET_LOGGED_IN_USER', (state, { payload }: UserAction) =>
      payload.userPreference ? state : initialState,
    );
  },
});

export const { setOrganization, setOrganizationCommunication, setUserInOrg } = organizationSlice.actions;
export default organizationSlice.reducer;
