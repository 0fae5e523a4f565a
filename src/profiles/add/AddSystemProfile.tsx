/*
 * Gathers a protocol, an outdoor unit and an indoor unit, then passes them on. Without an access
 * point in the route params the result opens in the profile editor; with one it goes to the upload
 * screen. Picks collect in `chosen`, keyed by side, while `opened` names the sheet that shows, and
 * Continue stays disabled until both sides are filled. Continue first waits for the protocol's
 * standard profile, and the flags of that hook drive the alerts when data are awaited or absent.
 * Families are read lazily and cached per protocol.
 */
import { useEffect, useMemo, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { genericFailureAlertData, thermostatNotAPAlertData } from '@/components/common/alerts/catalogue';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { ChoiceField } from '@/components/common/fields/ChoiceField';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { NewModalComponent } from '@/components/common/sheets/NewModalComponent';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { NotAllowedIndoorEquipments } from '@/constants/thermostats';
import type { FamilyOption, ModelSelection, ProtocolOption } from '@/routes/profiles';
import type { ToolsScreenProps } from '@/routes/tools';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { showToast } from '@/utils/common';
import { missingProfilesAlertData } from '../generation/sources';
import { newProfile, profileUpload } from '../newProfile';
import { getUnitsBasedOnProtocol } from '../offline/profileStore';
import type { EquipmentModels } from '../offline/tables';
import { openProfileEditor } from '../openEditor';
import { getProtocolOptions, protocolNamed } from '../protocols';
import { FamilyPicker } from './FamilyPicker';
import type { EquipmentSide } from './unitTypes';
import { useAccessPointWatch } from './useAccessPointWatch';
import { useStandardProfile } from './useStandardProfile';

const { Errors, Screen, Tools } = StringConstants;
const { SystemProfile: Texts, ThermostatConnect } = Tools.SetupThermostat;

const sides = { Outdoor: Texts.OutdoorUnit, Indoor: Texts.IndoorUnit } as const;
/**
 * Widened to plain strings so that `includes` accepts the name of any family, however narrowly the
 * constant's values are typed.
 */
const notOffered: readonly string[] = Object.values(NotAllowedIndoorEquipments);

/**
 * The stored prefix becomes the title that is listed and searched, and the members become `data`.
 * The name goes over unchanged, since the filter below and the list's headings both work on it.
 */
const familyOption = ({
  id,
  prefix,
  name,
  type,
  equipment_model_members,
}: EquipmentModels): FamilyOption => ({
  id,
  title: prefix,
  name,
  type,
  data: equipment_model_members,
});

/** The families of a side are read when it is opened; before that only once the screen stands, and one side at a time. */
function useFamilies({ id, original_name }: ProtocolOption) {
  // The cache lives inside the memo, so another protocol gets a new function with an empty cache
  // and can't show the families of the former one.
  const families = useMemo(() => {
    const read: Partial<Record<EquipmentSide, FamilyOption[]>> = {};
    // Each side is read at most once per cache; an empty result is kept too, because `??=`
    // replaces only null or undefined. The names that are not offered are dropped for the indoor
    // side alone.
    return (side: EquipmentSide) =>
      (read[side] ??= getUnitsBasedOnProtocol(side, id, original_name)
        .filter(({ name }) => side === 'Outdoor' || !notOffered.includes(name))
        .map(familyOption));
  }, [id, original_name]);
  // Fills the cache ahead of the first opening. Separate timers let the first render finish and
  // leave a gap between the two reads; a sheet opened sooner fills its side itself, and the timer
  // then finds it cached.
  useEffect(() => {
    const timers = (['Outdoor', 'Indoor'] as const).map((side) => setTimeout(() => families(side)));
    // Stops reads still pending for a protocol that was replaced or a screen that was left.
    return () => timers.forEach(clearTimeout);
  }, [families]);
  return families;
}

interface PickerOfSideProps extends Omit<ComponentProps<typeof FamilyPicker>, 'families'> {
  families: (side: EquipmentSide) => FamilyOption[];
}

/**
 * The read runs when this component renders, not when the screen creates its element. Calling
 * `families(side)` directly in the screen's JSX would read both sides during the first render.
 */
const PickerOfSide = ({ families, ...props }: PickerOfSideProps) => (
  <FamilyPicker {...props} families={families(props.side)} />
);

/** Asks which equipment a new profile is for, or which the joined thermostat controls. */
export function AddSystemProfile({ navigation, route: { params } }: ToolsScreenProps<'AddSystemProfile'>) {
  const styles = useThemeAwareObject(createStyles);
  const { accessPoint } = params;
  // The access point alone decides the flow: with one, the protocol field is locked and the result
  // is uploaded instead of edited.
  const isNew = accessPoint === undefined;
  // The param is looked up for the first render only; afterwards the state alone holds the
  // protocol.
  const [protocol, setProtocol] = useState(() => protocolNamed(params.protocol));
  const families = useFamilies(protocol);
  const [chosen, setChosen] = useState<Partial<Record<EquipmentSide, ModelSelection>>>({});
  // One value for the three sheets, so two can't be visible together.
  const [opened, setOpened] = useState<EquipmentSide | 'protocol'>();
  // Set once the missing-data alert is dismissed. `isAwaited` stays true while the hook keeps
  // trying, so without this flag the alert could not be closed.
  const [isTold, setTold] = useState(false);
  // The sources for generation are required only for a new profile of the Unitary protocol; in
  // other cases the standard profile is enough.
  const { isLoading, isAwaited, isAbsent, findStandardProfile } = useStandardProfile(
    protocol.id,
    isNew && protocol.original_name === ThermostatProtocolTypes.Unitary,
  );
  // Whoever fetches the profiles has to leave the access point for it.
  const isOffAccessPoint = useAccessPointWatch(!isNew && !isAwaited);

  const close = () => setOpened(undefined);
  const chooseProtocol = (option: ProtocolOption) => {
    // Picks come from the families of one protocol, so a change empties both sides. Pressing the
    // protocol that is already selected keeps them.
    if (option.id !== protocol.id) setChosen({});
    setProtocol(option);
    close();
  };

  const proceed = async () => {
    const { Outdoor: outdoor, Indoor: indoor } = chosen;
    // The button is disabled in this case as well; the check also narrows both picks to defined
    // values for the calls below.
    if (!outdoor || !indoor) return;
    const equipment = { protocol, outdoor, indoor };
    // Lets the alert show again if this attempt still lacks data.
    setTold(false);
    const standard = await findStandardProfile();
    // The wait may involve the network. Without a profile the alerts explain why, and if the user
    // has moved to another screen meanwhile, navigating now would pull them away from it.
    if (!standard || !navigation.isFocused()) return;
    try {
      if (isNew) return openProfileEditor(navigation, newProfile(standard, equipment));
      // The upload is built from the equipment and the access point; the standard profile only had
      // to exist for the flow to get this far.
      const upload = profileUpload(equipment, accessPoint);
      navigation.navigate(Routes.ThermostatSetup.UploadSystemProfile, upload);
    } catch {
      showToast(Errors.SomethingWentWrong);
    }
  };

  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={isNew ? Screen.NewSystemProfile.toLowerCase() : Screen.SelectEquipment}
        navigation={navigation}
      />
      <View style={styles.screen}>
        <FormScrollView contentContainerStyle={styles.form}>
          <Text accessibilityRole="header" style={styles.heading}>
            {Tools.EuipmentSettings.Title}
          </Text>
          <ChoiceField
            placeholder={Tools.SelectEquipment.Title.replace(/: $/, '')}
            caption={Texts.EquipmentType.EquipmentType}
            value={protocol.name}
            icon="chevron-right"
            disabled={!isNew}
            onPress={() => setOpened('protocol')}
          />
          <Text accessibilityRole="header" style={styles.heading}>
            {Texts.SelectModels}
          </Text>
          {(['Outdoor', 'Indoor'] as const).map((side) => (
            <ChoiceField
              key={side}
              placeholder={sides[side]}
              value={chosen[side]?.subModel?.model_number ?? chosen[side]?.model.title}
              icon="chevron-right"
              onPress={() => setOpened(side)}
            />
          ))}
        </FormScrollView>
        <ScreenFoot>
          <ButtonCTA
            text={ThermostatConnect.ContinueButton}
            disabled={!chosen.Outdoor || !chosen.Indoor}
            onPress={proceed}
          />
        </ScreenFoot>
        <LoadingComponent spinner={isLoading} />
      </View>
      <NewModalComponent
        visibility={opened === 'protocol'}
        title={Texts.EquipmentType.EquipmentType}
        backActionText="back"
        backAction={close}
      >
        {getProtocolOptions().map((option) => (
          <ListRow
            key={option.id}
            title={option.name}
            selected={option.id === protocol.id}
            onPress={() => chooseProtocol(option)}
          />
        ))}
      </NewModalComponent>
      {(['Outdoor', 'Indoor'] as const).map((side) => (
        <NewModalComponent key={side} visibility={opened === side} title={sides[side]} backAction={close}>
          <PickerOfSide
            side={side}
            families={families}
            chosen={chosen[side]}
            asksModel={!isNew && protocol.original_name === ThermostatProtocolTypes.R33}
            onSelect={(selection) => {
              // The updater form keeps the other side: with Outdoor already picked, selecting
              // Indoor yields both keys, which enables Continue.
              setChosen((before) => ({ ...before, [side]: selection }));
              close();
            }}
          />
        </NewModalComponent>
      ))}
      <Alert
        {...missingProfilesAlertData}
        visible={isAwaited && !isTold}
        onPressPositive={() => setTold(true)}
      />
      <Alert
        {...thermostatNotAPAlertData}
        visible={isOffAccessPoint}
        onPressPositive={() => navigation.popToTop()}
      />
      <Alert {...genericFailureAlertData} visible={isAbsent} onPressPositive={() => navigation.goBack()} />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    form: { gap: Spacing.l },
    heading: { color: colors.text.title, fontWeight: 'bold' },
  });
