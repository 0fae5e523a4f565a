import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { atColumnEnd, column } from '@/components/common/layout';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { AwaitedPage } from '@/components/common/waiting/ContentState';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Images } from '@/constants/images';
import { viewType } from '@/constants/thermostats';
import { launchers } from '@/platform/launchers';
import { ThermostatAccessLevel } from '@/remoteControl/access';
import { CloudRemoteControl } from '@/remoteControl/CloudRemoteControl';
import type { CustomerScreenProps } from '@/routes/customers';
import { useAppSelector } from '@/store';
import { useThemeAwareObject, type Theme } from '@/theme';
import { showAlert } from '@/utils/common';
import { AccessCodeDialog } from './AccessCodeDialog';
import { Performance } from './PerformancePanel';
import { texts } from './texts';
import { useAccessRequest } from './useAccessRequest';
import { useFullView } from './useFullView';
import { useThermostat } from './useThermostat';

/** One thermostat: its own screen to look at and, with the homeowner's leave, to use; or its performance chart. */
export function ThermostatDetailScreen({ navigation, route }: CustomerScreenProps<'ThermostatDetail'>) {
  const { id, orgId, temperatureUnit, viewType: view } = route.params;
  const styles = useThemeAwareObject(createStyles);
  const system = useAppSelector((state) => state.system.data);
  const organizationId = system?.organization_id ?? orgId;
  const thermostat = useThermostat(id, system?.id, organizationId);
  const { details, failed, isLoading, reload } = thermostat;
  const access = useAccessRequest(id, reload);
  const openContacts = useContactSheet();
  const fullView = useFullView();
  useBackAction(fullView.isFull ? fullView.leave : undefined);
  const [hasChartFailed, setChartFailed] = useState(false);

  const content = () => {
    if (failed && !details) {
      return <AwaitedPage failure={failureMessage(failed.reason)} onRefresh={reload} />;
    }
    if (!details?.access_level) return null;
    if (view === viewType.thermostat) {
      const mayAsk = details.access_level === ThermostatAccessLevel.View;
      return (
        <CloudRemoteControl
          thermostatId={id}
          details={details}
          datamap={thermostat.datamap}
          changeDatamap={thermostat.changeDatamap}
          onRefusal={reload}
          accessButtonHandler={mayAsk ? access.openRequestAccessModal : openContacts}
          failure={failed && <FailureNotice reason={texts.outdated} onRefresh={thermostat.retry} />}
        />
      );
    }
    return (
      <>
        {!fullView.isFull && (
          <SectionHeader title={texts.chart}>
            <IconButton
              label={texts.expand}
              onPress={fullView.enter}
              disabled={hasChartFailed}
              style={atColumnEnd}
            >
              <Image source={Images.expand} resizeMode="contain" style={styles.expand} />
            </IconButton>
          </SectionHeader>
        )}
        <ScrollView persistentScrollbar>
          <Performance
            thermostatId={id}
            thermostatDetails={details}
            organizationId={organizationId}
            temperatureUnit={temperatureUnit}
            chartFullView={fullView.isFull}
            makeChartSmallView={fullView.leave}
            chartErrorCallback={setChartFailed}
          />
        </ScrollView>
      </>
    );
  };

  return (
    <View style={styles.screen}>
      {!fullView.isFull && <NewNavBar Title={system?.name} navigation={navigation} isModalScreen />}
      <View style={styles.content}>
        <View style={[styles.content, !fullView.isFull && column]}>{content()}</View>
        <LoadingComponent spinner={(isLoading && !details) || (access.isBusy && !access.codeEmail)} />
      </View>
      {access.codeEmail !== undefined && (
        <AccessCodeDialog
          email={access.codeEmail}
          isVerifying={access.isBusy}
          onConfirm={access.verifyThermostatAccessCode}
          onCancel={access.cancel}
        />
      )}
    </View>
  );
}

/** The ways to the homeowner, who alone can give access back. */
function useContactSheet() {
  const customer = useAppSelector(({ customers }) => customers.customer.data);
  const showOptions = useOptionSheet();

  return () => {
    const { phone_number, email } = customer ?? {};
    const call = (number: string) => launchers.call(number).catch(() => showAlert(texts.phoneUnavailable));
    showOptions([
      ...(phone_number ? [{ text: texts.callPhone, onPress: () => void call(phone_number) }] : []),
      { text: texts.email, onPress: () => void launchers.mail(email ?? '').catch(() => undefined) },
    ]);
  };
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { flex: 1 },
    expand: { width: 22, height: 22 },
  });
