import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getOrgData, getProfileData } from '@/api/organization';
import { type CustomerForm, type DealerForm, emptyCustomerForm, emptyDealerForm } from './reportForm';

export const dealerStatus = { loading: 'loading', success: 'success', error: 'error' } as const;

export const dealerError = { none: '', error: 'Could not fetch data. Please try again.' } as const;

interface ReportState {
  /** The user and the system that the entries are for; empty while no report is being made. */
  draftOf: string;
  /** The newest request for the dealer's details: no other answer counts. */
  dealerRequest?: string;
  dealerFormStatus: keyof typeof dealerStatus;
  dealerFormError: (typeof dealerError)[keyof typeof dealerError];
  dealerForm: DealerForm;
  notes: { title: string; description: string };
  customerData: CustomerForm;
}

const emptyEntries = {
  draftOf: '',
  dealerForm: emptyDealerForm,
  notes: { title: '', description: '' },
  customerData: emptyCustomerForm,
};

const initialState: ReportState = {
  dealerFormStatus: dealerStatus.success,
  dealerFormError: dealerError.none,
  ...emptyEntries,
};

/** Fills the dealer's details from the organisation and the user's profile. */
export const fetchDealerInfo = createAsyncThunk('reports/fetchDealerInfo', async (): Promise<DealerForm> => {
  const organization = (await getOrgData()).data?.getOrganization;
  const profile = (await getProfileData()).data?.getProfile;
  if (!organization || !profile) throw new Error('The organisation or the profile is missing');
  return {
    reported_by: [profile.first_name, profile.last_name].filter(Boolean).join(' '),
    name: organization.name,
    phone_number: organization.phone_number ?? '',
    email: organization.email ?? '',
    website: organization.website ?? '',
    address_1: organization.address_1 ?? '',
    address_2: organization.address_2 ?? '',
    city: organization.city ?? '',
    state_id: organization.state?.id ?? '',
    zip_code: organization.zip_code ?? '',
    country_id: organization.country?.id ?? '',
  };
});

const reportSlice = createSlice({
  name: 'report',
  initialState,
  reducers: {
    startReport: (
      state,
      { payload }: PayloadAction<{ draftOf: string; customerData: Partial<CustomerForm> }>,
    ) => ({
      ...state,
      ...emptyEntries,
      draftOf: payload.draftOf,
      customerData: { ...emptyCustomerForm, ...payload.customerData },
    }),
    updateDealerForm: (state, { payload }: PayloadAction<DealerForm>) => {
      state.dealerForm = payload;
    },
    updateNotes: (state, { payload }: PayloadAction<ReportState['notes']>) => {
      state.notes = payload;
    },
    updateCustomerData: (state, { payload }: PayloadAction<Partial<CustomerForm>>) => {
      Object.assign(state.customerData, payload);
    },
    resetReportData: (state) => ({ ...state, ...emptyEntries }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(fetchDealerInfo.pending, (state, { meta }) => {
        state.dealerRequest = meta.requestId;
        state.dealerFormStatus = dealerStatus.loading;
        state.dealerFormError = dealerError.none;
      })
      .addCase(fetchDealerInfo.fulfilled, (state, { payload, meta }) => {
        if (meta.requestId !== state.dealerRequest) return;
        state.dealerFormStatus = dealerStatus.success;
        state.dealerForm = payload;
      })
      .addCase(fetchDealerInfo.rejected, (state, { meta }) => {
        if (meta.requestId !== state.dealerRequest) return;
        state.dealerFormStatus = dealerStatus.error;
        state.dealerFormError = dealerError.error;
      }),
  selectors: {
    getDealerFormData: (report) => report.dealerForm,
    getNotesData: (report) => report.notes,
    getCustomerData: (report) => report.customerData,
    dealerFormStatus: (report) => report.dealerFormStatus,
  },
});

export const { startReport, updateDealerForm, updateNotes, updateCustomerData, resetReportData } =
  reportSlice.actions;
export const { getDealerFormData, getNotesData, getCustomerData, dealerFormStatus } = reportSlice.selectors;
export default reportSlice.reducer;
