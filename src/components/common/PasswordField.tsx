import { useState } from 'react';
import { Images } from '@/constants/images';
import { useTheme } from '@/theme';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { kitLabels } from './kitLabels';
import { TextField, type TextFieldProps } from './TextField';

/** A password entry whose text can be looked at. */
export function PasswordField(props: Omit<TextFieldProps, 'accessory' | 'secureTextEntry'>) {
  const { colors } = useTheme().theme;
  const [hidden, setHidden] = useState(true);
  return (
    <TextField
      {...props}
      secureTextEntry={hidden}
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
