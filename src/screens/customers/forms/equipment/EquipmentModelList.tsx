import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/common/fields/SearchField';
import { ListRow } from '@/components/common/lists/ListRow';
import { LongList } from '@/components/common/lists/LongList';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { searchModels, type EquipmentModel } from './equipmentEntry';

interface EquipmentModelListProps {
  models: readonly EquipmentModel[];
  selectedId?: string;
  onSelect: (model: EquipmentModel) => void;
  query: string;
  onSearch: (query: string) => void;
  /** Reads the models again, for when there are none at all. */
  onRefresh: () => void;
}

export const EquipmentModelList = ({
  models,
  selectedId,
  onSelect,
  query,
  onSearch,
  onRefresh,
}: EquipmentModelListProps) => (
  <>
    <SearchField value={query} onChangeText={onSearch} />
    <LongList
      search={query}
      data={searchModels(models, query)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ListRow
          title={item.prefix}
          subtitle={item.name}
          selected={item.id === selectedId}
          onPress={() => onSelect(item)}
        />
      )}
      ListEmptyComponent={
        <EmptyState
          text={StringConstants.Errors.NoModelsFound}
          actionText={models.length === 0 ? StringConstants.ActionSheetOptionsTitle.Refresh : undefined}
          onAction={onRefresh}
        />
      }
      ListFooterComponent={<View style={styles.footer} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  </>
);

const styles = StyleSheet.create({
  // The last rows can be scrolled clear of the keyboard.
  footer: { height: hp(200) },
});
