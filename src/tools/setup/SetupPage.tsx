import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { FormScrollView } from '@/components/common/fields/FormScrollView';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import type { SetupNavigation } from '@/routes/thermostatSetup';

interface SetupPageProps {
  title?: string;
  /** In place of the usual one with the title. */
  header?: ReactNode;
  navigation: SetupNavigation;
  /** In place of going back one screen, by the header and by the phone's back key. */
  onLeave?: () => void;
  /** Leaving closes the flow: the header shows a cross. */
  closes?: boolean;
  /** False: the page is left by its own buttons. */
  backMode?: boolean;
  /** Says what is being waited for. */
  waitingFor?: string;
  /** The buttons that lead on. */
  foot?: ReactNode;
  alert?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page of the set-up on site. Its header stays within reach while something is awaited: that is the way out. */
export function SetupPage({
  title,
  header,
  navigation,
  onLeave,
  closes = false,
  backMode,
  waitingFor,
  foot,
  alert,
  contentStyle,
  children,
}: SetupPageProps) {
  useBackAction(onLeave);
  return (
    <View style={styles.page}>
      {header ?? (
        <NewNavBar
          Title={title}
          navigation={navigation}
          backOption={onLeave}
          backMode={backMode}
          backIconType={closes ? 'cancel' : 'back'}
        />
      )}
      <View style={styles.page}>
        <FormScrollView contentContainerStyle={[styles.content, contentStyle]}>{children}</FormScrollView>
        {foot && <ScreenFoot>{foot}</ScreenFoot>}
        <LoadingComponent spinner={waitingFor !== undefined} loadingText={waitingFor} />
      </View>
      {alert}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacing.m },
});
