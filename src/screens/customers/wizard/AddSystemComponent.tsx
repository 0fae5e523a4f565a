import { useEffect, useState } from 'react';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { TextField } from '@/components/common/fields/TextField';
import { StringConstants } from '@/constants/strings';
import { StepPage } from './StepPage';
import type { StepProps } from './types';

const { AddSystem, Errors, TextInputPlaceholders } = StringConstants;

const LONGEST_NAME = 26;

/** The step that names the new system. */
export function AddSystemComponent({ payload: { name }, change, bindCheck }: StepProps) {
  const [isNameMissing, setNameMissing] = useState(false);
  useEffect(() =>
    bindCheck(() => {
      setNameMissing(name.trim() === '');
      return name.trim() === '' ? undefined : {};
    }),
  );
  return (
    <StepPage heading={AddSystem.Step2} label={AddSystem.NewSystem}>
      <FormScrollView>
        <TextField
          placeholder={TextInputPlaceholders.SystemName}
          maxLength={LONGEST_NAME}
          autoFocus
          value={name}
          onChangeText={(text) => {
            change({ name: text });
            setNameMissing(text === '');
          }}
          error={isNameMissing ? Errors.SystemNameRequired : undefined}
        />
      </FormScrollView>
    </StepPage>
  );
}
