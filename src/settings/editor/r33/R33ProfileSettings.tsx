import type { NavigationProp } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { SearchField } from '@/components/common/fields/SearchField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { Text } from '@/components/common/Text';
import { ErrorState } from '@/components/common/waiting/ContentState';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { hp } from '@/constants/sizes';
import { StringConstants } from '@/constants/strings';
import type { DatamapKey, PartialDatamap } from '@/datamap';
import { readSettings } from '@/profiles/profileChanges';
import type { SystemProfileEditParams } from '@/routes/profiles';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showToast } from '@/utils/common';
import type { SettingsEditing } from '../../editing';
import { SelectSettingsViewType, type SettingItem } from '../../items';
import { R33Sections } from '../../sections/r33';
import { SettingsList } from '../../SettingsList';
import { ListSheet } from './ListSheet';
import { TextSheet } from './TextSheet';
import { equipmentKeys, useWorkingCopy } from './workingCopy';

const { Errors, SystemProfileSettings, Tools } = StringConstants;

interface AsScreen {
  inModal?: false;
  navigation: NavigationProp<Record<string, object | undefined>>;
  profile: SystemProfileEditParams;
  onContinue: (settings: PartialDatamap, original: PartialDatamap) => void;
}

/** Within a screen that has a header and an action of its own. */
interface Embedded {
  inModal: true;
  selectedProfile: { name?: string; settings: string | object };
  onCtaButtonPress: () => void;
  /** Told of everything that was saved. */
  onSelect?: (settings: PartialDatamap) => void;
  /** Gives the list all the height that there is. */
  editingProfile?: boolean;
}

type R33ProfileSettingsProps = (AsScreen | Embedded) & { buttonText?: string };

/** The settings of a profile for ductless equipment. It edits a copy of its own and sends nothing. */
export function R33ProfileSettings(props: R33ProfileSettingsProps) {
  const source = props.inModal ? props.selectedProfile.settings : props.profile.settings;
  const [settings] = useState(() => readSettings(source));
  return (
    <ErrorBoundary>
      {settings ? <Settings {...props} settings={settings} /> : <Unreadable {...props} />}
    </ErrorBoundary>
  );
}

function Unreadable(props: R33ProfileSettingsProps) {
  const navigation = props.inModal ? undefined : props.navigation;
  useEffect(() => {
    if (!navigation) return;
    showToast(Errors.SomethingWentWrong);
    navigation.goBack();
  }, [navigation]);
  return props.inModal ? <ErrorState text={Errors.SomethingWentWrong} /> : null;
}

interface Sheet {
  item: SettingItem;
  isOpen: boolean;
  /** Each opening starts from the values of its time. */
  opening: number;
}

const place = {};

function Settings({ settings, ...props }: R33ProfileSettingsProps & { settings: PartialDatamap }) {
  const styles = useThemeAwareObject(createStyles);
  const { buttonText = Tools.SetupThermostat.ThermostatConnect.ContinueButton } = props;
  const [equipment] = useState(() =>
    equipmentKeys(props.inModal ? undefined : props.profile.equipment_models),
  );
  const { datamap, choose, change, save, drop } = useWorkingCopy({
    settings,
    equipment,
    onSave: props.inModal ? props.onSelect : undefined,
  });
  const editing = useMemo<SettingsEditing>(() => ({ datamap, place, apply: change }), [datamap, change]);
  const choosing = useMemo<SettingsEditing>(() => ({ datamap, place, apply: choose }), [datamap, choose]);
  const [search, setSearch] = useState('');
  const [sheet, setSheet] = useState<Sheet>();

  const open = useCallback(
    (item: SettingItem) => setSheet((last) => ({ item, isOpen: true, opening: (last?.opening ?? 0) + 1 })),
    [],
  );
  const close = () => setSheet((last) => last && { ...last, isOpen: false });

  const proceed = () => {
    if (props.inModal) return props.onCtaButtonPress();
    props.onContinue(datamap, settings);
  };

  const [atFirst] = useState(datamap);
  const leave = () => {
    const keys = Object.keys(datamap) as DatamapKey[];
    const isChanged = keys.some((key) => datamap[key] !== atFirst[key]);
    if (!props.inModal) askBeforeLoss(isChanged, props.navigation.goBack);
  };

  const name = props.inModal && props.selectedProfile.name;
  return (
    <View style={styles.screen}>
      {!props.inModal && <Header title={props.profile.title.toLowerCase()} onLeave={leave} />}
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.name}>
          {name ? `Settings for: ${name}` : SystemProfileSettings.DefaultProfileName}
        </Text>
        <SearchField value={search} onChangeText={setSearch} />
      </View>
      <View style={[styles.list, props.inModal && !props.editingProfile && styles.shortList]}>
        <SettingsList
          sections={R33Sections}
          editing={editing}
          search={search}
          onOpen={open}
          ListFooterComponent={props.inModal ? <View style={styles.endOfList} /> : null}
        />
      </View>
      <View style={styles.foot}>
        <ScreenFoot>
          <ButtonCTA text={buttonText} onPress={proceed} />
        </ScreenFoot>
      </View>
      {sheet && sheet.item.modalType === SelectSettingsViewType.TextInput && (
        <TextSheet
          key={sheet.opening}
          visible={sheet.isOpen}
          item={sheet.item}
          datamap={datamap}
          onBack={close}
          onSave={(text) => {
            change((now) => sheet.item.values[0]?.setting.set(now, text) ?? {});
            close();
          }}
        />
      )}
      {sheet && sheet.item.modalType !== SelectSettingsViewType.TextInput && (
        <ListSheet
          key={sheet.opening}
          visible={sheet.isOpen}
          item={sheet.item}
          editing={choosing}
          onBack={() => {
            drop();
            close();
          }}
          onSave={() => {
            save();
            close();
          }}
        />
      )}
    </View>
  );
}

/** Within another screen, that one knows what is unsent. */
function Header({ title, onLeave }: { title: string; onLeave: () => void }) {
  useBackAction(onLeave);
  return <NewNavBar Title={title} backOption={onLeave} />;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    column,
    name: {
      marginTop: Spacing.m,
      paddingHorizontal: 15,
      color: colors.text.title,
      fontSize: 17,
      fontWeight: 'bold',
    },
    list: { flex: 1 },
    shortList: { maxHeight: '65%' },
    endOfList: { height: hp(100) },
    foot: { backgroundColor: colors.background.tab },
  });
