import { StackActions, type NavigationProp, type RouteProp } from '@react-navigation/native';
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/common/ButtonCTA';
import { FormScrollView } from '@/components/common/FormScrollView';
import { KeyboardAccessoryView } from '@/components/common/KeyboardAccessoryView';
import { Spacing } from '@/components/common/layout';
import { LoadingComponent } from '@/components/common/LoadingComponent';
import { NewNavBar } from '@/components/common/NewNavBar';
import { ScreenFoot } from '@/components/common/ScreenFoot';
import { Text } from '@/components/common/Text';
import { TextField } from '@/components/common/TextField';
import { useBackAction } from '@/components/common/useBackAction';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { getEquipmentNames } from '@/utils/records';
import { renameDuplicateProfile } from '../profileParameters';
import type { NameSaveProfileParams } from '../routes';
import { useProfileSaving } from './useProfileSaving';

const { NavigationTitle, TextInputPlaceholders, Tools } = StringConstants;

interface NameSaveProfileProps {
  navigation: NavigationProp<Record<string, object | undefined>>;
  route: RouteProp<Record<string, NameSaveProfileParams>>;
}

/** Gives an edited profile its name and stores it. */
export function NameSaveProfile({ navigation, route: { params } }: NameSaveProfileProps) {
  const styles = useThemeAwareObject(createStyles);
  const { title, thermostat_protocol, equipment_models, profileDetails } = params;
  const [name, setName] = useState(profileDetails.name);
  const [description, setDescription] = useState(profileDetails.description);
  const [isCopy, setCopy] = useState(false);
  const isUpdate = title.includes(NavigationTitle.EditProfile) && !isCopy;
  const { isBusy, save } = useProfileSaving(navigation, params);
  const accessory = useId();

  const leave = () => {
    // The editor below hands the typed texts back when the user comes here again.
    const { routes, index } = navigation.getState();
    const editor = routes[index - 1];
    if (isBusy || !editor) return;
    const details = { ...profileDetails, name: name.trim() || profileDetails.name, description };
    navigation.dispatch(StackActions.popTo(editor.name, { profileDetails: details }, { merge: true }));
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
          customStyle={styles.button}
        />
        {isUpdate && (
          <ButtonCTA text="Save As..." onPress={copy} disabled={isIncomplete} customStyle={styles.button} />
        )}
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
    button: { flex: 1, width: undefined },
  });
