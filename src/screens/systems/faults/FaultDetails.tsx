import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GetFaultDetailsQuery } from '@/api/documents/schema.generated';
import { FaultsService } from '@/api/services';
import { present } from '@/api/services/answers';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { useReading } from '@/components/common/reading/useReading';
import { StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { AwaitedPage } from '@/components/common/waiting/ContentState';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { getCommonMessage } from '@/constants/commonMessage';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { CustomerScreenProps } from '@/routes/customers';
import { useThemeAwareObject, type Theme } from '@/theme';
import { formatMoment, getCorrectiveActionText, isAnalysed, statusLine } from './faultTexts';

type Fault = NonNullable<GetFaultDetailsQuery['getFaultDetails']>;

const service = new FaultsService();
const FaultStatus = { Active: 'Active', Resolved: 'Resolved' } as const;
const { Alert, FaultDetails: texts } = StringConstants;

const readFault = async (faultId: string) =>
  present(await service.getFaultDetails({ faultId }), getCommonMessage('unknown'));

/** One fault: what it means, where it may come from and what to do about it. */
export function FaultDetails({ navigation, route }: CustomerScreenProps<'FaultDetails'>) {
  const { faultId, previousPage } = route.params;
  const styles = useThemeAwareObject(createStyles);
  const { shown, failed, awaited, load } = useReading(readFault);
  const reload = useCallback(() => void load(faultId), [load, faultId]);
  useFocusEffect(reload);

  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={previousPage === Routes.Dashboard ? texts.SystemOverView : texts.AlertHistory}
        navigation={navigation}
      />
      {shown && failed && <FailureNotice reason={failureMessage(failed.reason)} onRefresh={reload} />}
      {shown ? (
        <FaultReport fault={shown.answer} />
      ) : (
        <AwaitedPage
          failure={failed && !awaited ? failureMessage(failed.reason) : undefined}
          onRefresh={reload}
        />
      )}
    </View>
  );
}

function FaultReport({ fault }: { fault: Fault }) {
  const styles = useThemeAwareObject(createStyles);
  const { possible_causes: causes, corrective_actions: actions, reported_at, resolved_at } = fault;
  return (
    <ScrollView contentContainerStyle={styles.report}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.header}>
          {fault.header}
        </Text>
        <Text style={[styles.state, fault.is_active && styles.active]}>
          {fault.is_active ? FaultStatus.Active : FaultStatus.Resolved}
        </Text>
      </View>
      <View style={styles.severity}>
        <StatusComponent status={fault.status.name} />
        <Text style={styles.severityText}>{statusLine(fault)}</Text>
      </View>
      <Text style={styles.text}>{fault.description}</Text>

      <Advice title={texts.Causes}>
        {causes ? (
          causes.map(({ value }, index) => (
            <Text key={index} style={styles.text}>
              {value.trim()}
            </Text>
          ))
        ) : (
          <Text style={styles.text}>{texts.NoCauses}</Text>
        )}
        {causes && isAnalysed(fault) && (
          <View style={styles.explanation}>
            <Text style={styles.explanationTitle}>{Alert.Title.HowThisWorks}</Text>
            <Text style={styles.text}>{Alert.Message.HowThisWorksDescription}</Text>
            <Text style={styles.text}>{Alert.Message.HowThisWorksNote}</Text>
          </View>
        )}
      </Advice>

      <Advice title={texts.CorrectiveActions}>
        {actions ? (
          actions.map(({ value }, index) => (
            <View key={index} style={styles.action}>
              {actions.length > 1 && <Text style={styles.number}>{`${index + 1}. `}</Text>}
              <Text style={[styles.text, styles.actionText]}>
                {getCorrectiveActionText(fault, value.trim())}
              </Text>
            </View>
          ))
        ) : (
          <Text style={styles.text}>{texts.NoCorrectiveActions}</Text>
        )}
      </Advice>

      <View style={styles.dates}>
        {reported_at && <Text style={styles.date}>{`${texts.Triggered} ${formatMoment(reported_at)}`}</Text>}
        {resolved_at && <Text style={styles.date}>{`${texts.Resolved} ${formatMoment(resolved_at)}`}</Text>}
      </View>
    </ScrollView>
  );
}

function Advice({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" style={styles.cardTitle}>
        {title}
      </Text>
      <View style={styles.cardContent}>{children}</View>
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    report: { ...column, gap: Spacing.l, padding: 20 },
    heading: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: Spacing.m,
      paddingBottom: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    header: { flex: 1, color: colors.text.dark, fontSize: 22, fontWeight: 'bold' },
    state: { marginTop: 5, color: colors.text.secondary, fontSize: 15, fontWeight: '500' },
    active: { color: colors.text.error },
    severity: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
    severityText: { flex: 1, color: colors.text.dark, fontSize: 15, fontWeight: '500' },
    text: { fontSize: 15, lineHeight: 21 },
    // The cards end where the texts above them do.
    card: { paddingHorizontal: 0 },
    cardTitle: {
      paddingHorizontal: 15,
      paddingVertical: Spacing.m,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      color: colors.text.dark,
      fontWeight: 'bold',
    },
    cardContent: { gap: Spacing.s, padding: 15 },
    explanation: { gap: Spacing.s, marginTop: Spacing.s },
    explanationTitle: { color: colors.text.dark, fontSize: 15, fontWeight: 'bold' },
    action: { flexDirection: 'row' },
    number: { minWidth: 22, fontSize: 15, lineHeight: 21 },
    actionText: { flex: 1 },
    dates: { gap: Spacing.xs },
    date: { color: colors.text.secondary, fontSize: 15 },
  });
