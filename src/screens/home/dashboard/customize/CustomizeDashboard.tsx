import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Icon } from '@/components/common/Icon';
import { column, Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { EmptyState } from '@/components/common/waiting/ContentState';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import type { SettingsScreenProps } from '@/screens/home/settings/routes';
import { useTheme } from '@/theme';
import { DraggableRows } from './DraggableRows';
import { useWidgetChoice } from './useWidgetChoice';
import { exclude, include, reorder } from './widgetChoice';

const { CustomizeDashboard: texts, Dashboard, Errors, NavigationTitle } = StringConstants;

/** Chooses what the dashboard shows and in which order. */
export function CustomizeDashboard({ navigation }: SettingsScreenProps<'CustomizeDashboard'>) {
  const { colors } = useTheme().theme;
  const { reading, isBusy, save } = useWidgetChoice();
  const [isDragging, setDragging] = useState(false);

  return (
    <View style={styles.screen}>
      <NewNavBar Title={NavigationTitle.Dashboard.toLowerCase()} navigation={navigation} />
      <View style={styles.screen}>
        <ScrollView scrollEnabled={!isDragging} contentContainerStyle={styles.page}>
          <Text style={styles.introduction}>{texts.Header}</Text>
          <ReadingView reading={reading} failureText={Errors.SomethingWentWrong}>
            {(choice) => (
              <>
                <WidgetList title={texts.Include} isEmpty={choice.included.length === 0}>
                  <DraggableRows
                    items={choice.included}
                    onDragging={setDragging}
                    onReorder={(included) => save(reorder(included))}
                    renderItem={(widget, handle) => (
                      <ListRow
                        title={widget.name}
                        leading={
                          <IconButton
                            label={`Remove ${widget.name}`}
                            disabled={isBusy}
                            onPress={() => void save(exclude(widget))}
                          >
                            <SvgIcon
                              Image={Images.SVGs.Remove}
                              width={24}
                              height={24}
                              fill={colors.text.error}
                            />
                          </IconButton>
                        }
                        trailing={handle}
                      />
                    )}
                  />
                </WidgetList>
                <WidgetList title={texts.MoreWidgets} isEmpty={choice.others.length === 0}>
                  {choice.others.map((widget) => (
                    <ListRow
                      key={widget.id}
                      title={widget.name}
                      leading={
                        <IconButton
                          label={`Add ${widget.name}`}
                          disabled={isBusy}
                          onPress={() => void save(include(widget))}
                        >
                          <Icon name="plus-circle" size={24} color={colors.text.success} />
                        </IconButton>
                      }
                    />
                  ))}
                </WidgetList>
              </>
            )}
          </ReadingView>
        </ScrollView>
        <LoadingComponent spinner={isBusy} />
      </View>
    </View>
  );
}

interface WidgetListProps {
  title: string;
  isEmpty: boolean;
  children: ReactNode;
}

const WidgetList = ({ title, isEmpty, children }: WidgetListProps) => (
  <View style={styles.list}>
    <SectionHeader title={title} />
    <Card>{isEmpty ? <EmptyState text={Dashboard.NoWidgetsText} /> : children}</Card>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: Spacing.s, paddingVertical: Spacing.l },
  introduction: { ...column, paddingHorizontal: 15, lineHeight: 24 },
  list: { gap: Spacing.xs },
});
