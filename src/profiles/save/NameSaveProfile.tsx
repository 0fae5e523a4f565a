import type { NavigationProp } from '@react-navigation/native';
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { KeyboardAccessoryView } from '@/components/common/fields/KeyboardAccessoryView';
import { TextField } from '@/components/common/fields/TextField';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { hand, useFlow, useFlowSelector } from '@/flow';
import type { NameSaveProfileParams } from '@/routes/profiles';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getEquipmentNames } from '@/utils/records';
import { ReducerType } from '../offline/changes';
import { renameDuplicateProfile } from '../profileParameters';
import { useProfileSaving } from './useProfileSaving';

const { TextInputPlaceholders, Tools } = StringConstants;

interface NameSaveProfileProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
}

/** Gives an edited profile its name and stores it. */
export function NameSaveProfile(props: NameSaveProfileProps) {
  const profile = useFlowSelector(({ handed }) => handed.unnamed);
  return profile ? <NameForm {...props} profile={profile} /> : null;
}

function NameForm({ navigation, profile }: NameSaveProfileProps & { profile: NameSaveProfileParams }) {
  const styles = useThemeAwareObject(createStyles);
  const { title, thermostat_protocol, equipment_models, profileDetails, profile_type } = profile;
  const { target, getState, dispatch } = useFlow();
  const [name, setName] = useState(profileDetails.name);
  const [description, setDescription] = useState(profileDetails.description);
  const [isCopy, setCopy] = useState(false);
  const isUpdate = target === 'library' && profile_type !== ReducerType.Add && !isCopy;
  const { isBusy, save } = useProfileSaving(navigation, profile);
  const accessory = useId();

  const leave = () => {
    if (isBusy) return;
    // The editor below hands the typed texts back when the user comes here again.
    const { edited } = getState().handed;
    const details = { ...profileDetails, name: name.trim() || profileDetails.name, description };
    dispatch(hand({ edited: edited && { ...edited, profileDetails: details } }));
    navigation.goBack();
  };
  useBackAction(leave);

  const copy = () => {
    setName(renameDuplicateProfile(name));
    setCopy(true);
  };
  const isIncomplete = name.trim() === '' || isBusy;

  return (
    <View style={styles.screen}>
      <NewNavBar Title={title.toLowerCase()} backOption={leave} />
      <FormScrollView contentContainerStyle={styles.form}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            {Tools.SaveProfile.SaveProfileTitle}
          </Text>
          <Text>{Tools.SaveProfile.AddNameDescription}</Text>
        </View>
        <TextField
          placeholder={TextInputPlaceholders.Name}
          value={name}
          onChangeText={setName}
          autoCapitalize="sentences"
          enablesReturnKeyAutomatically
          inputAccessoryViewID={accessory}
        />
        <TextField
          placeholder={TextInputPlaceholders.Description}
          value={description}
          onChangeText={setDescription}
          autoCapitalize="sentences"
          enablesReturnKeyAutomatically
          inputAccessoryViewID={accessory}
          multiline
          style={styles.description}
        />
        <View style={styles.facts}>
          <Text style={styles.fact}>For {thermostat_protocol.name}</Text>
          <Text style={styles.fact}>Works with - {getEquipmentNames(equipment_models)}</Text>
        </View>
      </FormScrollView>
      <ScreenFoot>
        <ButtonCTA
          text="Save"
          onPress={() => save({ name: name.trim(), description, isUpdate })}
          disabled={isIncomplete}
        />
        {isUpdate && <ButtonCTA text="Save As..." onPress={copy} disabled={isIncomplete} />}
      </ScreenFoot>
      <KeyboardAccessoryView uniqueId={accessory} />
      <LoadingComponent spinner={isBusy} />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.screen },
    form: { gap: Spacing.l },
    heading: { gap: Spacing.xs },
    title: { color: colors.text.title, fontSize: 20, fontWeight: 'bold' },
    description: { minHeight: 88, textAlignVertical: 'top' },
    facts: { gap: Spacing.xs },
    fact: { color: colors.text.secondary, fontSize: 15 },
  });
