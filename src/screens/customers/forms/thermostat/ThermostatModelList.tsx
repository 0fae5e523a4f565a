import { ScrollView } from 'react-native';
import { ListRow } from '@/components/common/lists/ListRow';
import type { ThermostatModel } from './thermostatEntry';

interface ThermostatModelListProps {
  thermostats: readonly ThermostatModel[];
  selectedThermostatModel?: ThermostatModel;
  selectThermostatModel: (model: ThermostatModel) => void;
}

export const ThermostatModelList = ({
  thermostats,
  selectedThermostatModel,
  selectThermostatModel,
}: ThermostatModelListProps) => (
  <ScrollView>
    {thermostats.map((model) => (
      <ListRow
        key={model.id}
        title={model.name}
        selected={model.id === selectedThermostatModel?.id}
        onPress={() => selectThermostatModel(model)}
      />
    ))}
  </ScrollView>
);
