import { useState } from 'react';
import { EquipmentService } from '@/api/services';
import { StringConstants } from '@/constants/strings';
import type { EquipmentRecord } from '@/store/records';
import { useModels } from '../useModels';
import {
  modelOfEquipment,
  serialNumberError,
  storedSerialNumber,
  type EquipmentFormResult,
  type EquipmentModel,
} from './equipmentEntry';

export interface EquipmentFormOptions {
  /** None, or an empty record, for new equipment. */
  selectedEquipment: Partial<EquipmentRecord> | null;
  addEquipment: (equipment: EquipmentFormResult) => void;
}

export function useEquipmentForm({ selectedEquipment, addEquipment }: EquipmentFormOptions) {
  const [openedWith] = useState(storedSerialNumber(selectedEquipment));
  const [serialNumber, setSerialNumber] = useState(openedWith);
  const { models, isReading, load } = useModels(EquipmentService.getEquipmentModels);
  const [chosenModel, chooseModel] = useState<EquipmentModel>();
  const [errors, setErrors] = useState<{ model?: string; serialNumber?: string }>({});

  /** An equipment keeps its model, once it is known what models there are. */
  const modelAmong = (listed: EquipmentModel[]) =>
    chosenModel ?? (listed.length > 0 ? modelOfEquipment(selectedEquipment, listed) : undefined);

  /** Without a network there are no models to choose from, which the list of them says. */
  const loadAny = () => load().catch(() => []);

  const changeSerialNumber = (text: string) => {
    setSerialNumber(text.trim());
    setErrors((before) => ({ ...before, serialNumber: undefined }));
  };

  return {
    isEditing: Boolean(selectedEquipment?.id),
    isEdited: chosenModel !== undefined || serialNumber !== openedWith,
    serialNumber,
    changeSerialNumber,
    /** False when the text is no serial number. */
    readLabel: (text: string) => {
      if (serialNumberError(text.trim())) return false;
      changeSerialNumber(text);
      return true;
    },
    models,
    model: modelAmong(models),
    chooseModel,
    openModels: () => {
      setErrors((before) => ({ ...before, model: undefined }));
      void loadAny();
    },
    errors,
    isLoading: isReading,
    submit: async () => {
      const model = modelAmong(await loadAny());
      if (!model) return setErrors({ model: StringConstants.AddEquipment.Form.ModelRequired });
      const wrongSerial = serialNumberError(serialNumber);
      setErrors({ serialNumber: wrongSerial });
      if (wrongSerial) return;
      addEquipment({
        model_number: model.prefix,
        type: model.type,
        name: model.name,
        serial_number: serialNumber,
        manual_serial_number: serialNumber,
        ...(selectedEquipment?.id && { id: selectedEquipment.id }),
      });
    },
  };
}
