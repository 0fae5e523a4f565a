import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Icon } from '@/components/common/Icon';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { SvgIcon } from '@/components/common/SvgIcon';
import { ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { Spinner } from '@/components/common/waiting/Spinner';
import { getCommonMessage } from '@/constants/commonMessage';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { useNetworkState } from '@/platform/network';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ChartArea } from './ChartArea';
import { ChartChoice } from './ChartChoice';
import { chartSettings } from './chartSettings';
import { ChartActions, texts } from './texts';
import { ChartType, type MetricSeries } from './types';
import { useChartExport } from './useChartExport';
import type { usePerformance } from './usePerformance';
import { WindowRow } from './WindowRow';

interface PerformanceChartProps {
  performance: ReturnType<typeof usePerformance>;
  hasAccess: boolean;
  preferCelsius: boolean;
  /** The chart has the whole screen, turned on its side. */
  chartFullView: boolean;
  makeChartSmallView: () => void;
}

const nothing: MetricSeries[] = [];
const periods = Object.values(ChartType).map((value) => ({ value, name: value }));

/** A thermostat's readings as a chart, with everything that moves, changes and exports it. */
export function PerformanceChart({
  performance,
  hasAccess,
  preferCelsius,
  chartFullView,
  makeChartSmallView,
}: PerformanceChartProps) {
  const { chartId, window, isLoading, hasFailed, onChartReload, onViewNewer } = performance;
  const readings = hasAccess ? performance.readings : nothing;
  const styles = useThemeAwareObject(createStyles);
  const showOptions = useOptionSheet();
  const [isFitted, setFitted] = useState(true);
  const settings = useMemo(() => chartSettings(chartId, preferCelsius), [chartId, preferCelsius]);
  // What stands in the chart's place is as high, so that the arrows below stay under the finger.
  const [height, setHeight] = useState(300);
  const isDrawn = !isLoading && (!hasFailed || readings.length > 0);
  const { isConnected } = useNetworkState();
  const failureText = isConnected ? getCommonMessage('unknown') : StringConstants.Errors.InternetError;
  const charts = performance.categories.flatMap(({ performance_metrics }) => performance_metrics);
  const chartName = charts.find(({ id }) => id === chartId)?.name;
  const metricName = chartName ?? 'Temperature';

  const { picture, isExporting, downloadPicture, downloadSpreadsheet } = useChartExport(
    {
      chartId,
      chartName,
      metricName,
      window,
      readings,
      obtainAlerts: performance.obtainAlerts,
      preferCelsius,
    },
    failureText,
  );
  const openActions = () =>
    showOptions([
      ...(onViewNewer ? [] : [{ text: ChartActions.Refresh, onPress: onChartReload }]),
      {
        text: isFitted ? ChartActions.ZoomOut : ChartActions.ZoomIn,
        onPress: () => setFitted(!isFitted),
      },
      ...(readings.length
        ? [
            { text: ChartActions.Picture, onPress: downloadPicture },
            { text: ChartActions.Excel, onPress: downloadSpreadsheet },
          ]
        : []),
    ]);

  const content = () => {
    if (isLoading) return <LoadingState />;
    if (!isDrawn) {
      return <ErrorState text={failureText} actionText={ChartActions.Refresh} onAction={onChartReload} />;
    }
    return (
      <ChartArea
        pictureRef={picture}
        readings={readings}
        window={window}
        settings={settings}
        isFitted={isFitted}
        isFull={chartFullView}
        hasAccess={hasAccess}
      />
    );
  };

  return (
    <View>
      <View style={styles.controls}>
        <View style={styles.choices}>
          <View style={styles.chart}>
            <ChartChoice
              title={texts.chart}
              options={charts.map(({ id, name }) => ({ value: id, name }))}
              selected={chartId}
              text={metricName}
              onSelect={performance.onChangeChart}
            />
          </View>
          <ChartChoice
            title={texts.period}
            options={periods}
            selected={window.view}
            text={window.view}
            onSelect={performance.onChangeView}
          />
        </View>
        {chartFullView && (
          <IconButton label={texts.shrink} onPress={makeChartSmallView}>
            <SvgIcon Image={Images.SVGs.shrinkIcon} fill={styles.icon.color} width={24} height={24} />
          </IconButton>
        )}
        {isExporting ? (
          <Spinner accessibilityLabel={texts.exporting} style={styles.busy} />
        ) : (
          <IconButton label={texts.actions} onPress={openActions} disabled={isLoading}>
            <Icon name="more-horizontal" size={24} color={styles.icon.color} />
          </IconButton>
        )}
      </View>
      {hasFailed && !isLoading && readings.length > 0 && (
        <FailureNotice reason={failureText} onRefresh={onChartReload} />
      )}
      <View
        onLayout={({ nativeEvent }) => {
          if (isDrawn) setHeight(nativeEvent.layout.height);
        }}
        style={[styles.area, !isDrawn && { minHeight: height }]}
      >
        {content()}
      </View>
      <WindowRow
        window={window}
        earliest={performance.minDate}
        isLoading={isLoading}
        onNewer={onViewNewer}
        onOlder={performance.onViewOlder}
        onPick={performance.onDatePickerChange}
      />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    controls: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.s,
      paddingLeft: 15,
      paddingRight: 4,
    },
    choices: { flex: 1, flexDirection: 'row', gap: Spacing.s },
    busy: { width: TOUCH_SIZE, height: TOUCH_SIZE },
    icon: { color: colors.icon.primary },
    chart: { flexShrink: 1 },
    area: { justifyContent: 'center' },
  });
