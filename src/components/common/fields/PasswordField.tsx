/*
 * Masks the text unless two conditions hold together: the user asked to see it and the app is in
 * front. Leaving the app doesn't touch the user's choice, so a text that was being looked at is
 * shown again on return.
 */
import { useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { Images } from '@/constants/images';
import { useTheme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { listenToAppState } from '../reading/listenToAppState';
import { TextField, type TextFieldProps } from './TextField';

/** A password entry whose text can be looked at. The phone's picture of the app among the recent ones hides it. */
export function PasswordField(props: Omit<TextFieldProps, 'accessory' | 'secureTextEntry'>) {
  const { colors } = useTheme().theme;
  const [hidden, setHidden] = useState(true);
  // The listener only prompts a fresh read of AppState. The result is a boolean, so a step from
  // inactive to background causes no render here.
  const isLeft = useSyncExternalStore(listenToAppState, () =>
    /background|inactive/.test(AppState.currentState),
  );
  return (
    <TextField
      {...props}
      secureTextEntry={hidden || isLeft}
      accessory={
        <IconButton
          label={hidden ? kitLabels.showPassword : kitLabels.hidePassword}
          onPress={() => setHidden(!hidden)}
        >
          <Icon
            name={hidden ? Images.ionIcon.hidePassword : Images.ionIcon.showPassword}
            size={24}
            color={colors.icon.secondary}
          />
        </IconButton>
      }
    />
  );
}
