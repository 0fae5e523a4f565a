import { useState, type ComponentType, type ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/ContentState';
import { ErrorBoundary } from '@/components/common/ErrorBoundary';
import { Spacing } from '@/components/common/layout';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { widgetOf } from './catalogue';
import { useWidgetTypes } from './useWidgetTypes';

const { ActionSheetOptionsTitle, Errors } = StringConstants;

/** The chosen widgets, each of which reads its own numbers. */
export function WidgetArea({ onPull }: { onPull: () => void }) {
  const role = useAppSelector(({ user }) => user.userPreference?.role_id);
  const { types, hasFailed, reload } = useWidgetTypes();

  if (!types) {
    return (
      <Absence>
        {hasFailed ? (
          <ErrorState
            text={Errors.SomethingWentWrong}
            actionText={ActionSheetOptionsTitle.Refresh}
            onAction={reload}
          />
        ) : (
          <LoadingState />
        )}
      </Absence>
    );
  }
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onPull} />}
      contentContainerStyle={styles.widgets}
    >
      {types.length === 0 && <EmptyState text={Errors.NoPreferencesFound} />}
      {types.map((type) => {
        const Widget = widgetOf(type, role);
        return Widget && <WidgetPlace key={type} Widget={Widget} />;
      })}
    </ScrollView>
  );
}

/** A widget that fails to draw leaves the others alone, and reads anew when it is reloaded. */
function WidgetPlace({ Widget }: { Widget: ComponentType }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ErrorBoundary key={attempt} onReload={() => setAttempt(attempt + 1)}>
      <Widget />
    </ErrorBoundary>
  );
}

const Absence = ({ children }: { children: ReactNode }) => <View style={styles.absence}>{children}</View>;

const styles = StyleSheet.create({
  widgets: { gap: Spacing.l, paddingVertical: Spacing.l },
  absence: { flex: 1, justifyContent: 'center' },
});
