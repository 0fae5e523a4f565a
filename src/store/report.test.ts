import { GraphqlFailure, graphqlClient } from '@/platform/graphql';
import { AppStore } from '.';
import {
  fetchDealerInfo,
  getDealerFormData,
  resetReportData,
  updateCustomerData,
  updateDealerForm,
} from './report';
import { formatCustomerInfo, formatDealerInfo } from './reportForm';

const organization = {
  name: 'Northwind',
  phone_number: '7135550100',
  email: 'office@example.com',
  website: null,
  address_1: '1 Elm St',
  address_2: null,
  city: 'Houston',
  zip_code: '77002',
  state: { id: 'tx' },
  country: null,
};
const profile = { first_name: 'Ada', last_name: 'Hart' };

const fetchFrom = async (answers: Record<string, unknown>) => {
  jest.spyOn(graphqlClient, 'query').mockImplementation(async () => ({ data: answers }) as never);
  await AppStore.dispatch(fetchDealerInfo());
  return AppStore.getState().report;
};

test("the dealer's details come from the organisation and the profile", async () => {
  const report = await fetchFrom({ getOrganization: organization, getProfile: profile });
  expect(report).toMatchObject({ dealerFormStatus: 'success', dealerFormError: '' });
  expect(report.dealerForm).toEqual({
    reported_by: 'Ada Hart',
    name: 'Northwind',
    phone_number: '7135550100',
    email: 'office@example.com',
    website: '',
    address_1: '1 Elm St',
    address_2: '',
    city: 'Houston',
    state_id: 'tx',
    zip_code: '77002',
    country_id: '',
  });
});

test('without them the form keeps what it held, and starting over keeps the error', async () => {
  const held = getDealerFormData(AppStore.getState());
  const failed = { dealerFormStatus: 'error', dealerFormError: 'Could not fetch data. Please try again.' };
  const report = await fetchFrom({ getOrganization: organization, getProfile: null });
  expect(report).toMatchObject({ ...failed, dealerForm: held });

  jest.spyOn(graphqlClient, 'query').mockRejectedValue(new GraphqlFailure([{ message: 'No' }]));
  await AppStore.dispatch(fetchDealerInfo());
  AppStore.dispatch(updateCustomerData({ city: 'Katy' }));
  expect(AppStore.getState().report.customerData).toMatchObject({ city: 'Katy', first_name: '' });
  AppStore.dispatch(resetReportData());
  expect(AppStore.getState().report).toMatchObject({
    ...failed,
    dealerForm: { name: '' },
    customerData: { city: '' },
  });
});

test('a late answer to an earlier request does not take back what was typed since', async () => {
  const answers: (() => void)[] = [];
  jest.spyOn(graphqlClient, 'query').mockImplementation(
    () =>
      new Promise((resolve) => {
        const data = { getOrganization: organization, getProfile: profile };
        answers.push(() => resolve({ data } as never));
      }),
  );
  const early = AppStore.dispatch(fetchDealerInfo());
  const newest = AppStore.dispatch(fetchDealerInfo());
  const answer = async (request: number) => {
    answers[request]?.();
    await new Promise(process.nextTick);
  };
  await answer(1);
  await answer(2);
  await newest;
  const typed = { ...getDealerFormData(AppStore.getState()), reported_by: 'Bo' };
  AppStore.dispatch(updateDealerForm(typed));
  await answer(0);
  await answer(3);
  await early;
  expect(getDealerFormData(AppStore.getState())).toEqual(typed);
});

test('a request takes the fields of its form only', () => {
  const entered = { first_name: 'Ada', reported_by: 'Bo', city: 'Katy', email: 'a@example.com' };
  expect(formatCustomerInfo(entered)).toEqual({ first_name: 'Ada', city: 'Katy' });
  expect(formatDealerInfo(entered)).toEqual({ reported_by: 'Bo', city: 'Katy', email: 'a@example.com' });
});
