import { useEffect } from 'react';
import { View } from 'react-native';
import { SearchField } from '@/components/common/fields/SearchField';
import { column } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { SearchOutcome } from '@/components/common/lists/SearchOutcome';
import { useSearch } from '@/components/common/reading/useSearch';
import { customerContact, customerName, findCustomers } from '@/components/customers/customers';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { CustomerForm, type CustomerFormValues } from '../forms/CustomerForm';
import { NewRecordForm, useFormSubmission } from './NewRecordForm';
import { StepAction } from './StepAction';
import { StepList } from './StepList';
import { StepPage } from './StepPage';
import type { FormPayload, StepProps } from './types';

const { AddCustomer, Toast } = StringConstants;

const idOf = (customer: FormPayload['customer']) => (customer && 'id' in customer ? customer.id : undefined);

/** The step that settles whom the new system belongs to. */
export function AddCustomerComponent({ payload, change, bindCheck, isFormOpen, openForm }: StepProps) {
  const search = useSearch(findCustomers);
  const chosenId = search.nothingFound ? undefined : idOf(payload.customer);

  /** Another customer has other locations. */
  const withCustomer = (customer: FormPayload['customer']): Partial<FormPayload> =>
    idOf(customer) === idOf(payload.customer) ? { customer } : { customer, location: undefined };

  const { submit, formProps } = useFormSubmission<CustomerFormValues>();
  const checkForm = async () => {
    const customer = await submit();
    return customer && withCustomer(customer);
  };
  const checkChoice = () => {
    if (chosenId) return {};
    showToast(Toast.CreateNewCustomer);
    return undefined;
  };
  useEffect(() => bindCheck(isFormOpen ? checkForm : checkChoice));

  return (
    <StepPage
      heading={AddCustomer.Step1}
      label={isFormOpen ? AddCustomer.NewCustomer : AddCustomer.DealerServiceCustomer}
    >
      <NewRecordForm isOpen={isFormOpen} form={<CustomerForm {...formProps} />}>
        <View style={column}>
          <SearchField
            value={search.query}
            onChangeText={search.setQuery}
            onClear={() => {
              search.setQuery('');
              change(withCustomer(undefined));
            }}
          />
        </View>
        <StepList
          data={search.results}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ListRow
              title={customerName(item)}
              subtitle={customerContact(item)}
              selected={item.id === chosenId}
              onPress={() => change(withCustomer(item))}
            />
          )}
          ListFooterComponent={<SearchOutcome search={search} />}
        />
        <StepAction text={AddCustomer.Title} onPress={openForm} />
      </NewRecordForm>
    </StepPage>
  );
}
