/*
 * Lets the user choose the sorting of the customer list and the statuses to filter by. The two
 * choices are stored apart: SortOptions keeps a single string, StatusSwitches a list of ids.
 * Neither is handed to another screen from here; storage is where they are put.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { KeyValueStorage } from '@/api/storage';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { StringConstants } from '@/constants/strings';
import { CustomerListSortingOptions } from '@/screens/customers/list/queryOptions';
import type { SettingsScreenProps } from '../routes';
import { DisplayPage } from './DisplayPage';
import { StatusSwitches } from './StatusSwitches';

const { AsyncStorage, CustomizeSettings } = StringConstants;

const texts = {
  title: 'customers',
  description: 'Change the display of the customer list.',
  sortBy: 'Sort By',
  filterByStatus: 'Filter By Status',
};
/**
 * Adds a status to the shared options for this screen alone. The key is what gets stored, not the
 * text, so renaming it would lose choices made earlier.
 */
const statusOptions = { ...CustomizeSettings.DisplayOptions, Reminder: 'Reminder' };

export function CustomizeCustomerDisplayScreen({
  navigation,
}: SettingsScreenProps<'CustomizeCustomerListing'>) {
  return (
    <DisplayPage title={texts.title} description={texts.description} navigation={navigation}>
      <SectionHeader title={texts.sortBy} />
      <SortOptions />
      <SectionHeader title={texts.filterByStatus} />
      <StatusSwitches storageKey={AsyncStorage.CustomerOptions} options={statusOptions} />
    </DisplayPage>
  );
}

function SortOptions() {
  const [chosen, setChosen] = useState<string>();
  // The state is set first, so the row is marked at once without waiting for the write. If the
  // write fails, the choice lasts until storage is next read.
  const sortBy = (option: string) => {
    setChosen(option);
    KeyValueStorage.setItem(AsyncStorage.CustomerSortOptions, option).catch(() => undefined);
  };
  // Reads at each focus, not just on mount. The empty dependency list keeps the callback the same
  // between renders; a new one each time would read storage again after every render.
  useFocusEffect(
    useCallback(() => {
      void KeyValueStorage.getItem(AsyncStorage.CustomerSortOptions)
        .catch(() => null)
        .then((stored) =>
          stored === null ? sortBy(CustomerListSortingOptions.AlphaAsc) : setChosen(stored),
        );
    }, []),
  );
  return (
    <Card>
      {Object.values(CustomerListSortingOptions).map((option) => (
        <ListRow key={option} title={option} selected={option === chosen} onPress={() => sortBy(option)} />
      ))}
    </Card>
  );
}
