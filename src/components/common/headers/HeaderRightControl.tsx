import type { ReactNode } from 'react';
import { StringConstants } from '@/constants/strings';
import { useTheme } from '@/theme';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { HeaderAction } from './HeaderAction';

/** The modes of a header's right-hand control. The first that is true decides, in this order. */
export interface RightControlProps {
  editMode?: boolean;
  editOption?: () => void;
  saveMode?: boolean;
  saveOption?: () => void;
  savedButtonEnabled?: boolean;
  triggerActionSheetMode?: boolean;
  triggerActionSheet?: () => void;
  nextMode?: boolean;
  nextOption?: () => void;
  nextModeTitle?: string;
  actionMode?: boolean;
  actionOption?: () => void;
  actionModeView?: ReactNode;
}

const { Edit, Save, Next } = StringConstants.NavigationBarTitle;

export function HeaderRightControl({
  fixedSizeEdit = false,
  ...props
}: RightControlProps & { fixedSizeEdit?: boolean }) {
  const { colors } = useTheme().theme;
  if (props.editMode) {
    return props.editOption ? (
      <HeaderAction onPress={props.editOption} fixedSize={fixedSizeEdit}>
        {Edit}
      </HeaderAction>
    ) : null;
  }
  if (props.saveMode) {
    return (
      <HeaderAction onPress={props.saveOption} disabled={!props.savedButtonEnabled}>
        {Save}
      </HeaderAction>
    );
  }
  if (props.triggerActionSheetMode) {
    return props.triggerActionSheet ? (
      <HeaderAction onPress={props.triggerActionSheet} label={kitLabels.more}>
        <Icon name="move-h-a" size={25} color={colors.text.light} />
      </HeaderAction>
    ) : null;
  }
  if (props.nextMode) {
    return props.nextOption ? (
      <HeaderAction onPress={props.nextOption}>{props.nextModeTitle || Next}</HeaderAction>
    ) : null;
  }
  if (props.actionMode && props.actionOption) {
    return <HeaderAction onPress={props.actionOption}>{props.actionModeView}</HeaderAction>;
  }
  return null;
}
