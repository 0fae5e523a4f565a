import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomerCountUpdateQuery } from '@/api/documents';
import { CustomerService } from '@/api/services';
import { present } from '@/api/services/answers';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Icon } from '@/components/common/Icon';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { ReadingView } from '@/components/common/waiting/ReadingView';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { type Theme, useThemeAwareObject } from '@/theme';
import { DashboardCardView } from './DashboardCardView';
import { useDashboard, useWidgetReading } from './useDashboard';
import { useLiveCount } from './useLiveCount';
import { WidgetCount } from './WidgetCount';

const { Customers, Dashboard, Errors } = StringConstants;
const service = new CustomerService();

const readCounts = async () =>
  present((await service.getInvitedCustomerCount())?.getCustomerCount, Errors.SomethingWentWrong);

/** The customers and invitations, with the way to either list and to a new invitation. */
export function CustomerDash() {
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { inviteCustomer } = useDashboard();
  const reading = useWidgetReading(readCounts);
  const { load } = reading;
  const reload = useCallback(() => void load(1), [load]);
  useLiveCount(CustomerCountUpdateQuery, reload, reload);

  const openList = (params?: { showInvitedCustomers: true }) =>
    navigation.navigate(Routes.Customers, { screen: Routes.CustomerListing, params, pop: true });

  return (
    <DashboardCardView title={Customers.Title}>
      <ReadingView
        reading={reading}
        failureText={Errors.SomethingWentWrong}
        expectedHeight={2 * TOUCH_SIZE + Spacing.xs}
      >
        {({ active, invited }) => {
          const largest = Math.max(active ?? 0, invited ?? 0);
          return (
            <View style={styles.counts}>
              <InnerCountView
                count={active}
                largest={largest}
                suffixText={Customers.Types.Active}
                onPress={() => openList()}
              />
              <InnerCountView
                count={invited}
                largest={largest}
                suffixText={Customers.Types.Invited}
                onPress={() => openList({ showInvitedCustomers: true })}
              />
            </View>
          );
        }}
      </ReadingView>
      <View style={styles.invitation}>
        <Text style={styles.prompt}>{Dashboard.InviteText}</Text>
        <TextButton
          text={Customers.Invite}
          icon={<SvgIcon Image={Images.SVGs.customers} width={26} height={20} fill={styles.icon.color} />}
          onPress={inviteCustomer}
        />
      </View>
    </DashboardCardView>
  );
}

interface InnerCountViewProps {
  count: number | null;
  largest: number;
  /** What is counted, in the singular. */
  suffixText: string;
  onPress: () => void;
}

function InnerCountView({ count: counted, largest, suffixText, onPress }: InnerCountViewProps) {
  const styles = useThemeAwareObject(createStyles);
  const count = counted ?? 0;
  const isEmpty = count === 0;
  return (
    <Touchable disabled={isEmpty} onPress={onPress} style={styles.row}>
      <WidgetCount count={count} largest={largest} style={isEmpty && styles.none} />
      <Text style={[styles.suffix, isEmpty && styles.none]}>{count > 1 ? `${suffixText}s` : suffixText}</Text>
      <Icon name="chevron-thin-right" size={16} color={isEmpty ? styles.inactive.color : styles.icon.color} />
    </Touchable>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    counts: { paddingTop: Spacing.xs },
    row: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
    suffix: { flex: 1 },
    none: { color: colors.text.secondary },
    invitation: { paddingHorizontal: 15, paddingBottom: Spacing.s },
    prompt: { paddingTop: Spacing.s, paddingBottom: Spacing.xs, color: colors.text.secondary, fontSize: 15 },
    icon: { color: colors.icon.primary },
    inactive: { color: colors.icon.inactive },
  });
