import { useCallback, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderComponent } from '@/components/common/headers/HeaderComponent';
import { PageHeader } from '@/components/common/headers/PageHeader';
import { Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { ActiveBanners } from '@/components/maintenance/ActiveBanners';
import { DueSlides } from '@/components/whatsNew/DueSlides';
import { AllowedPlatforms } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { InviteCustomerModal } from '@/screens/customers/forms/InviteCustomerModal';
import { useAppSelector } from '@/store';
import { isInvalidBrandLogin, userValidity } from '@/store/access';
import { useSystemOpening } from '../useSystemOpening';
import { DashboardCardView } from './DashboardCardView';
import { OtherBrandCard } from './OtherBrandCard';
import { reportLaunch } from './reportLaunch';
import type { DashboardProps } from './routes';
import { DashboardContext } from './useDashboard';
import { WidgetArea } from './WidgetArea';

const { Dashboard: texts, NavigationTitle } = StringConstants;

/** The first screen of most users: what needs them today, or what they lack for it. */
export function DashboardScreen({ navigation }: DashboardProps) {
  const user = useAppSelector((state) => state.user);
  const { brand, allowed_platforms } = user.userPreference ?? {};
  const isValid = userValidity(user) === 'valid';
  const hasWidgets = isValid && allowed_platforms?.includes(AllowedPlatforms.Mobile) === true;

  useEffect(() => {
    reportLaunch().catch(() => console.log('The launch is not counted'));
  }, []);

  if (hasWidgets && !isInvalidBrandLogin()) return <Dashboard navigation={navigation} />;
  return (
    <View style={styles.screen}>
      <PageHeader title={NavigationTitle.Dashboard} />
      <ActiveBanners />
      {brand && isInvalidBrandLogin() ? <OtherBrandCard userBrand={brand} /> : <MoreFeatures />}
      {isValid && <DueSlides />}
    </View>
  );
}

function Dashboard({ navigation }: Pick<DashboardProps, 'navigation'>) {
  const { onPull, pull } = usePull();
  const [isInviting, setInviting] = useState(false);
  const inviteCustomer = useCallback(() => setInviting(true), []);
  const { isOpening, openSystem } = useSystemOpening(navigation);
  const dashboard = useMemo(
    () => ({ onPull, openSystem, inviteCustomer }),
    [onPull, openSystem, inviteCustomer],
  );

  return (
    <View style={styles.screen}>
      <HeaderComponent
        title={NavigationTitle.Dashboard}
        navigation={navigation}
        searchAction={() => undefined}
        addAction={inviteCustomer}
      />
      <ActiveBanners />
      <DashboardContext.Provider value={dashboard}>
        <WidgetArea onPull={pull} />
      </DashboardContext.Provider>
      <InviteCustomerModal visible={isInviting} onClose={() => setInviting(false)} />
      <DueSlides />
      <LoadingComponent spinner={isOpening} />
    </View>
  );
}

/** Hands the one gesture to everything that reads. */
function usePull() {
  const [listeners] = useState(() => new Set<() => void>());
  const onPull = useCallback(
    (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    [listeners],
  );
  return { onPull, pull: () => listeners.forEach((listener) => listener()) };
}

/** For users who may not use the cloud on the phone. */
const MoreFeatures = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <DashboardCardView title={texts.MoreFeaturesTitle} showDivider={false}>
      <Text style={styles.description}>{texts.MoreFeaturesDescription}</Text>
    </DashboardCardView>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingVertical: Spacing.l },
  description: { paddingHorizontal: 15, paddingBottom: 20, lineHeight: 24 },
});
