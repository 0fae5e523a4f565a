import { OfflineDB } from './offline/database';
import { EquipmentModelsTable, type EquipmentModels } from './offline/tables';

export const getEquipmentModels = (): EquipmentModels[] => OfflineDB.read(EquipmentModelsTable);
