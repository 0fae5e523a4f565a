import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { StringConstants } from '@/constants/strings';

interface CheckPageProps {
  header: ReactNode;
  /** Given while the cloud doesn't answer, so that what the page shows may be old. */
  askNow?: () => void;
  title?: string;
  children: ReactNode;
  /** The buttons below the page. A form has them on it: they must stay in reach above the keyboard. */
  buttons?: ReactNode;
  /** What lies over the page: the busy cover and the alert. */
  covers?: ReactNode;
}

/** What the screens of a check share. */
export function CheckPage({ header, askNow, title, children, buttons, covers }: CheckPageProps) {
  return (
    <View style={styles.screen}>
      {header}
      {askNow && <FailureNotice reason={StringConstants.Errors.InternetError} onRefresh={askNow} />}
      <View style={styles.screen}>
        <FormScrollView contentContainerStyle={styles.content}>
          {title !== undefined && (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          {children}
        </FormScrollView>
        {buttons !== undefined && <ScreenFoot>{buttons}</ScreenFoot>}
        {covers}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: Spacing.l },
  title: { fontSize: 20, fontWeight: 'bold' },
});
