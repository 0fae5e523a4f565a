import { useState } from 'react';
import { ThermostatService } from '@/api/services';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { ThermostatActionType } from '@/constants/thermostats';
import { DEFAULT_TOAST_TIMEOUT } from '@/constants/timeouts';
import type { ThermostatRecord } from '@/store/records';
import { showToast } from '@/utils/common';
import { useModels } from '../useModels';
import {
  findDuplicate,
  isMissing,
  readThermostatLabel,
  type CreatedThermostat,
  type ThermostatEntry,
  type ThermostatFormResult,
  type ThermostatInformation,
  type ThermostatModel,
} from './thermostatEntry';

const { AddEquipment, Errors } = StringConstants;

type FormAction = Exclude<ThermostatActionType, typeof ThermostatActionType.delete>;

/** What becomes of a valid entry. A host without a list takes the entry as it is. */
type Purpose =
  | {
      thermostats?: undefined;
      actionType: FormAction;
      addThermostat: (thermostat: ThermostatFormResult) => void;
    }
  | {
      thermostats: readonly ThermostatEntry[];
      actionType: typeof ThermostatActionType.getThermostatInformation;
      /** The position is the thermostat's place in the list, counted from 1. */
      addThermostat: (
        thermostat: ThermostatFormResult,
        information: ThermostatInformation,
        position: number,
      ) => void;
    }
  | {
      thermostats: readonly ThermostatEntry[];
      actionType: typeof ThermostatActionType.add;
      systemId: string;
      addThermostat: (thermostat: CreatedThermostat) => void;
    }
  | {
      thermostats: readonly ThermostatEntry[];
      actionType: typeof ThermostatActionType.update;
      addThermostat: (thermostat: ThermostatFormResult) => void;
    };

export type ThermostatFormOptions = Purpose & {
  /** None for a new thermostat. */
  selectedThermostat?: ThermostatRecord | null;
};

const requiredMessages: Record<keyof ThermostatEntry, string> = {
  certificate_id: Errors.ThermostatIDRequired,
  serial_number: Errors.SerialNoRequired,
};

const failureText: Record<FormAction, () => string> = {
  [ThermostatActionType.getThermostatInformation]: () => Errors.FailedToAddThermostat,
  [ThermostatActionType.add]: () => `Unable to Add Thermostat Please contact ${getBrandName()} Admin`,
  [ThermostatActionType.update]: () => `Unable to Edit Thermostat Please contact ${getBrandName()} Admin`,
};

export function useThermostatForm(options: ThermostatFormOptions) {
  const edited = options.selectedThermostat?.thermostat_model ? options.selectedThermostat : undefined;
  const [entry, setEntry] = useState<ThermostatEntry>({
    certificate_id: edited?.certificate_id ?? '',
    serial_number: edited?.serial_number ?? '',
  });
  const [stored] = useState(entry);
  const [errors, setErrors] = useState<Partial<Record<keyof ThermostatEntry | 'model', string>>>({});
  const { models, isReading, load } = useModels(ThermostatService.getThermostatModels);
  const [chosenModel, chooseModel] = useState<ThermostatModel>();
  const isEdited =
    chosenModel !== undefined ||
    entry.certificate_id !== stored.certificate_id ||
    entry.serial_number !== stored.serial_number;
  const { isBusy, attempt } = useAttempt();
  const isShown = useIsShown();

  /** The model that needs no choice: the thermostat's own, or the second of the list. */
  const givenModel = (of: ThermostatModel[]) => edited?.thermostat_model ?? of[1];

  const change = (field: keyof ThermostatEntry, text: string) => {
    const value = text.trim();
    setEntry((before) => ({ ...before, [field]: value }));
    setErrors((before) => ({ ...before, [field]: isMissing(value) ? requiredMessages[field] : undefined }));
  };

  const send = async (thermostat: ThermostatFormResult) => {
    if (!options.thermostats) return options.addThermostat(thermostat);
    const input = { ...entry, thermostat_model_id: thermostat.selectedThermostatModel.id };
    switch (options.actionType) {
      case ThermostatActionType.add:
        return options.addThermostat(
          await ThermostatService.addThermostat({ ...input, system_id: options.systemId }),
        );
      case ThermostatActionType.update:
        if (isEdited) await ThermostatService.updateThermostat({ ...input, id: thermostat.id });
        return options.addThermostat(thermostat);
      case ThermostatActionType.getThermostatInformation: {
        const { certificate_id, serial_number } = entry;
        const information = await ThermostatService.GetThermostatInformation(certificate_id, serial_number);
        // Nothing has changed in the cloud: whoever has left the form does not want the thermostat.
        if (isShown.current) options.addThermostat(thermostat, information, options.thermostats.length + 1);
      }
    }
  };

  const submit = async () => {
    const missing = {
      certificate_id: isMissing(entry.certificate_id) ? requiredMessages.certificate_id : undefined,
      serial_number: isMissing(entry.serial_number) ? requiredMessages.serial_number : undefined,
    };
    setErrors(missing);
    if (missing.certificate_id || missing.serial_number) return;

    const duplicate = findDuplicate(options.thermostats ?? [], entry, options.actionType);
    if (duplicate) return showToast(duplicate, DEFAULT_TOAST_TIMEOUT);

    await attempt(
      async () => {
        const selectedThermostatModel = chosenModel ?? givenModel(await load());
        if (!selectedThermostatModel) return setErrors({ model: AddEquipment.Form.ModelRequired });
        await send({ ...entry, id: edited?.id ?? '', selectedThermostatModel });
      },
      { failed: (failure) => failureMessage(failure, failureText[options.actionType]()) },
    );
  };

  return {
    isEditing: edited !== undefined,
    isEdited,
    entry,
    change,
    errors,
    models,
    model: chosenModel ?? givenModel(models),
    /** The list has no second model to take: the user chooses. */
    canChooseModel: models.length > 0 && !givenModel(models),
    chooseModel: (model: ThermostatModel) => {
      chooseModel(model);
      setErrors((before) => ({ ...before, model: undefined }));
    },
    isLoading: isReading || isBusy,
    /** False when the text is no thermostat's label. */
    readLabel: (text: string) => {
      const read = readThermostatLabel(text);
      if (!read) return false;
      setEntry(read);
      setErrors({});
      return true;
    },
    submit,
  };
}
