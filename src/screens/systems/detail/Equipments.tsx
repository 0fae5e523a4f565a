import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EquipmentService } from '@/api/services';
import { getUpdatedSystem } from '@/api/services/actions';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { TextButton } from '@/components/common/buttons/TextButton';
import { FittedText } from '@/components/common/FittedText';
import { Icon } from '@/components/common/Icon';
import { Card } from '@/components/common/lists/Card';
import { CardRow } from '@/components/common/lists/CardRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import type { Attempt } from '@/components/common/sending/useAttempt';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { wp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import { AddEquipmentForm } from '@/screens/customers/forms/equipment/AddEquipmentForm';
import type { EquipmentFormResult } from '@/screens/customers/forms/equipment/equipmentEntry';
import { useAppDispatch } from '@/store';
import type { EquipmentRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showAlert } from '@/utils/common';
import { deleteUnit, equipmentAdder } from './equipmentChanges';
import { handleDisplaySerialNumber, handleShowEquipmentEditAction, isDeletable } from './equipmentRules';
import { NoDevices } from './NoDevices';

interface EquipmentsProps {
  /** Absent until it has been read. */
  equipments?: EquipmentRecord[];
  systemId: string;
  isLoading: boolean;
  isBusy: boolean;
  attempt: Attempt;
}

const { AddEquipment, Alert, Equipment, Errors, Toast } = StringConstants;

/** The units that a system heats and cools with. */
export function Equipments({ equipments, systemId, isLoading, isBusy, attempt }: EquipmentsProps) {
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const showOptions = useOptionSheet();
  /** The unit in the form; null for a new one. */
  const [edited, setEdited] = useState<EquipmentRecord | null>();
  const [addUnit, setAddUnit] = useState(equipmentAdder);
  const { run } = useOneAtATime();
  const closeForm = () => setEdited(undefined);

  const openForm = () => {
    setAddUnit(equipmentAdder);
    setEdited(null);
  };

  const change = (work: () => Promise<unknown>, done: string, fallback: string) =>
    attempt(
      async () => {
        await work();
        await dispatch(getUpdatedSystem());
      },
      { done, failed: (failure) => failureMessage(failure, fallback), warn: showAlert },
    );

  const add = ({ manual_serial_number: _sameAgain, ...unit }: EquipmentFormResult) =>
    change(
      () => addUnit({ unit: { ...unit, system_id: systemId }, known: equipments ?? [] }),
      Toast.EquipmentAdded,
      Errors.FailedAddingEquipment,
    );

  const update = (result: EquipmentFormResult, { id }: EquipmentRecord) =>
    change(
      () => EquipmentService.updateEquipment({ id, ...result, system_id: systemId }),
      Toast.EquipmentUpdated,
      Errors.FailedUpdatingEquipment,
    );

  const save = async (result: EquipmentFormResult) => {
    if (await (edited ? update(result, edited) : add(result))) closeForm();
  };

  const remove = ({ id }: EquipmentRecord) =>
    change(() => deleteUnit(id, systemId), Toast.EquipmentDeleted, Errors.FailedToDeleteEquipment);

  const openOptions = (unit: EquipmentRecord) =>
    showOptions([
      { text: AddEquipment.EditEquipment, onPress: () => setEdited(unit) },
      ...(isDeletable(unit)
        ? [
            {
              text: 'Delete Equipment',
              onPress: () => confirmDeletion(Alert.Message.DeleteWarning, () => void remove(unit)),
              destructive: true,
            },
          ]
        : []),
    ]);

  return (
    <>
      <SectionHeader title={Equipment.Title}>
        <TextButton
          text={Equipment.AddEquipment}
          icon={<Icon name="add" size={20} color={styles.action.color} />}
          onPress={openForm}
        />
      </SectionHeader>
      <Card>
        {equipments?.length ? (
          equipments.map((unit) => (
            <CardRow key={unit.id}>
              <View style={styles.texts}>
                <Text style={styles.name}>{unit.name || '--'}</Text>
                <Text style={styles.detail}>{unit.model_number || '--'}</Text>
                <FittedText style={styles.detail}>{handleDisplaySerialNumber(unit)}</FittedText>
              </View>
              <View style={styles.status}>
                <StatusComponent status={unit.status?.name} showText />
              </View>
              <View style={styles.options}>
                {handleShowEquipmentEditAction(unit) && (
                  <OptionsButton of={unit.name} onPress={() => openOptions(unit)} />
                )}
              </View>
            </CardRow>
          ))
        ) : (
          <NoDevices isAwaited={isLoading && !equipments} />
        )}
      </Card>
      {edited !== undefined && (
        <AddEquipmentForm
          selectedEquipment={edited}
          addEquipment={(result) => void run(() => save(result))}
          isSaving={isBusy}
          goBack={closeForm}
        />
      )}
    </>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    texts: { flex: 1, minWidth: 0, gap: 2 },
    name: { color: colors.text.dark, fontWeight: '500' },
    detail: { color: colors.text.secondary, fontSize: 15 },
    status: { width: wp(140) },
    options: { width: 44 },
    action: { color: colors.text.pressable },
  });
