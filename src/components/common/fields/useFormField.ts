import { useController, type FieldPath, type FieldValues, type UseControllerProps } from 'react-hook-form';

/**
 * Binds a text or phone field to one value of a form:
 * `<TextField placeholder="City" {...useFormField({ control, name: 'city', rules })} />`.
 */
export function useFormField<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: UseControllerProps<Values, Name>,
) {
  const { field, fieldState } = useController(props);
  return {
    ref: field.ref,
    value: field.value,
    onChangeText: field.onChange as (text: string) => void,
    onBlur: field.onBlur,
    error: fieldState.error?.message,
  };
}
