import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import {
  stopChargeVerificationAlertData,
  subcoolOutOfRangeAlertData,
} from '@/components/common/alerts/catalogue';
import { AlertType, type AlertData } from '@/components/common/alerts/types';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { IconButton } from '@/components/common/buttons/IconButton';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { TOUCH_SIZE } from '@/components/common/layout';
import { whenFocused } from '@/components/common/navigation/untilFocused';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { NewsArea } from '@/components/common/NewsArea';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useFlow } from '@/flow';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { useThemeAwareObject, type Theme } from '@/theme';
import { useInFront } from '../../useInFront';
import { CheckPage } from '../CheckPage';
import { TextCardView } from '../TextCardView';
import {
  elapsedText,
  isAccepted,
  isSettled,
  measuredText,
  messageLines,
  remainingCharge,
  SubCoolStatus,
  subCoolStatus,
} from './chargeRun';
import { ThermostatGauge } from './ThermostatGauge';
import { useChargeRun } from './useChargeRun';
import { useMinutesSince } from './useMinutesSince';

const Texts = StringConstants.TesmorInstaller.ChargeMode;

const HELP_SIZE = 26;

/** After these the user stays with the run. */
const passingNotices: AlertData['alertType'][] = [
  AlertType.chargeVerificationFailedGenericError,
  AlertType.generatingReport,
  AlertType.networkError,
];

/** Shows how the refrigerant settles while the system runs for it, until the charge is accepted or the run stopped. */
export function RunChargeMode({ navigation }: CommissioningScreenProps<'RunChargeMode'>) {
  const styles = useThemeAwareObject(createStyles);
  const { id: flow } = useFlow();
  const leave = useCallback(() => {
    whenFocused(navigation, () => navigation.popTo('JobTasks', { flow }));
  }, [navigation, flow]);
  useBackAction(leave);
  const { run = { id: '' }, askNow, alert, setAlert, isEnding, end } = useChargeRun(leave);
  const minutes = useMinutesSince(run.start_time, useInFront());

  const confirm = () => {
    setAlert(undefined);
    if (alert === stopChargeVerificationAlertData) void end(isAccepted(run) ? 'complete' : 'stop');
    else if (alert === subcoolOutOfRangeAlertData) void end('stop');
    else if (!passingNotices.includes(alert?.alertType)) leave();
  };
  const accept = () => (isAccepted(run) ? void end('complete') : setAlert(subcoolOutOfRangeAlertData));

  const status = subCoolStatus(run);
  const target = run.target_sub_cool ?? 0;
  const subCool = status === SubCoolStatus.NotVisible ? '' : measuredText(run.current_sub_cool);

  return (
    <CheckPage
      header={<NewNavBar Title={Texts.ChargeModeHeader} backOption={leave} />}
      askNow={askNow}
      title={Texts.RunChargeMode}
      buttons={
        <>
          <ButtonCTA
            text={Texts.Button.StopChargeMode}
            onPress={() => setAlert(stopChargeVerificationAlertData)}
            customStyle={styles.stop}
          />
          <ButtonCTA text={Texts.Button.Continue} disabled={!isSettled(run)} onPress={accept} />
        </>
      }
      covers={
        <>
          <LoadingComponent spinner={isEnding || run.id === ''} />
          {alert && (
            <Alert
              {...alert}
              visible
              smallAlert={alert === stopChargeVerificationAlertData}
              warningText={alert.warningStatement}
              warningTextStyle={styles.warning}
              onPressPositive={confirm}
              onPressNegative={() => setAlert(undefined)}
            />
          )}
        </>
      }
    >
      <TextCardView headerText={Texts.ChargeModeDescription.HeaderDesc} tailText={remainingCharge(run)} />
      <View style={styles.row}>
        <IconButton
          label={Texts.Help.Title}
          onPress={() => navigation.navigate('ChargeModeHelpScreen')}
          style={styles.help}
        >
          <SvgIcon Image={Images.SVGs.TesmorInstaller.ChargeMode.help} width={HELP_SIZE} height={HELP_SIZE} />
        </IconButton>
        <Text style={styles.hint}>{Texts.ChargeModeDescription.MeasureSubCoolingDesc}</Text>
      </View>
      <View style={styles.readings}>
        <Reading value={run.outdoor_temp} unit="ºF" name={Texts.OutdoorTemp} />
        <Reading value={run.comp_speed} unit="%" name={Texts.CompressorSpeed} />
      </View>
      <ThermostatGauge
        value={(run.show_sub_cool && run.current_sub_cool) || 0}
        targetValue={target}
        maxValue={2 * target}
        size={250}
        showNeedle={run.show_sub_cool === true}
        textLabel={subCool}
        labelColor={status === SubCoolStatus.InRange ? styles.inRange.color : undefined}
      />
      <NewsArea news={messageLines(run).join(' ')}>
        {messageLines(run).map((line, index) => (
          <Text key={index} style={styles.message}>
            {line}
          </Text>
        ))}
      </NewsArea>
      <ListLoadingView text={elapsedText(minutes)} hideLoader={isEnding} />
    </CheckPage>
  );
}

function Reading({ value, unit, name }: { value?: number | null; unit: string; name: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View accessible style={styles.reading}>
      <Text style={styles.value}>
        {measuredText(value)}
        {value ? <Text style={styles.unit}>{unit}</Text> : null}
      </Text>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    readings: { flexDirection: 'row' },
    // Its icon lines up with the texts above.
    help: { marginLeft: (HELP_SIZE - TOUCH_SIZE) / 2 },
    hint: { flex: 1 },
    reading: { flex: 1, alignItems: 'center' },
    value: { minHeight: 38, color: colors.text.dark, fontSize: 32, lineHeight: 38 },
    unit: { fontSize: 15 },
    name: { color: colors.text.secondary, fontSize: 15, textAlign: 'center' },
    inRange: { color: colors.text.dark },
    message: { textAlign: 'center' },
    warning: { color: colors.text.error },
    stop: { backgroundColor: colors.button.stop },
  });
