import { useState, type ComponentType } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { Spacing } from '@/components/common/layout';
import { AwaitedPage, EmptyState } from '@/components/common/waiting/ContentState';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { widgetOf } from './catalogue';
import { useWidgetTypes } from './useWidgetTypes';

const { Errors } = StringConstants;

/** The chosen widgets, each of which reads its own numbers. */
export function WidgetArea({ onPull }: { onPull: () => void }) {
  const role = useAppSelector(({ user }) => user.userPreference?.role_id);
  const { types, hasFailed, reload } = useWidgetTypes();

  if (!types) {
    return <AwaitedPage failure={hasFailed ? Errors.SomethingWentWrong : undefined} onRefresh={reload} />;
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

const styles = StyleSheet.create({
  widgets: { gap: Spacing.l, paddingVertical: Spacing.l },
});
