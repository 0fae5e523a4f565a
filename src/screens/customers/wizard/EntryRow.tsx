import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Icon } from '@/components/common/Icon';
import { atColumnEnd } from '@/components/common/layout';
import { ListRow } from '@/components/common/lists/ListRow';
import { SwipeableRow } from '@/components/common/lists/SwipeableRow';
import { StatusComponent } from '@/components/common/StatusComponent';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { useThemeAwareObject, type Theme } from '@/theme';

interface EntryRowProps {
  title: string;
  subtitle: string;
  status?: string;
  /** None for what has to stay. */
  onDelete?: () => void;
}

const { Alert, Swipe } = StringConstants;

/** A press is easily made by mistake, a swipe is not: only the press asks first. */
const confirm = (onDelete: () => void) =>
  feedback.alert('', Alert.Message.DeleteWarning, [
    { text: Alert.ButtonTitle.Cancel, style: 'cancel' },
    { text: Alert.ButtonTitle.Delete, style: 'destructive', onPress: onDelete },
  ]);

/** A thermostat or an equipment of the new system. */
export function EntryRow({ title, subtitle, status, onDelete }: EntryRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const row = (
    <ListRow
      title={title}
      titleLines={2}
      subtitle={subtitle}
      trailing={
        <View style={styles.trailing}>
          <StatusComponent status={status} showText />
          {onDelete && (
            <IconButton
              label={`${Swipe.Delete} ${title}`}
              onPress={() => confirm(onDelete)}
              style={atColumnEnd}
            >
              <Icon name="minus-circle" size={24} color={styles.delete.color} />
            </IconButton>
          )}
        </View>
      }
    />
  );
  if (!onDelete) return row;
  return (
    <SwipeableRow actionText={Swipe.Delete} onAction={onDelete}>
      {row}
    </SwipeableRow>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    trailing: { flexDirection: 'row', alignItems: 'center' },
    delete: { color: colors.icon.danger },
  });
