/*
 * Shows one of two PDF reports with paging, sharing and a choice between them. The selected
 * report's address goes into `useReportFile`, which gives the path for `PdfView`; the view answers
 * with `onLoad` or `onError`, and these settle whether the report can be paged and shared.
 * Choosing a report whose address is empty, or the selected one after it failed, first asks the
 * cloud for a new address and hands it to the flow. Failures of loading, renewing and sharing open
 * the same alert.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { genericFailureAlertData } from '@/components/common/alerts/catalogue';
import { ButtonCTA } from '@/components/common/buttons/ButtonCTA';
import { IconButton } from '@/components/common/buttons/IconButton';
import { ScreenFoot } from '@/components/common/buttons/ScreenFoot';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Icon } from '@/components/common/Icon';
import { column, Spacing } from '@/components/common/layout';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { Text } from '@/components/common/Text';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { Spinner } from '@/components/common/waiting/Spinner';
import { StringConstants } from '@/constants/strings';
import { hand, useFlow, useFlowSelector } from '@/flow';
import { files } from '@/platform/files';
import { PdfView } from '@/platform/pdf';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import { useThemeAwareObject, type Theme } from '@/theme';
import { ReportShareType, shareName, type ReportType } from './shareName';
import { signedAddress } from './signedAddress';
import { useReportFile } from './useReportFile';

type Props = CommissioningScreenProps<'CommissioningReportScreen'>;

const { Title, Header, Button, DefaultPagination } = StringConstants.TesmorInstaller.CommissioningReports;
const choices: readonly [ReportType, string][] = [
  ['dealer_report', Button.DealerReport],
  ['home_owner', Button.HomeOwnerReport],
];

/**
 * A boundary catches what its children throw while rendering, so the viewer's hooks have to live
 * in a component beneath it.
 */
export function CommissioningReportScreen(props: Props) {
  return (
    <ErrorBoundary>
      <ReportViewer {...props} />
    </ErrorBoundary>
  );
}

/** The reports of one thermostat's commissioning, a page at a time. */
function ReportViewer({ navigation }: Props) {
  const styles = useThemeAwareObject(createStyles);
  const { dispatch } = useFlow();
  const reports = useFlowSelector(({ handed }) => handed.reports);
  const address = useFlowSelector(({ job }) => job.currentJob.address_1 ?? undefined);
  const [selected, setSelected] = useState<ReportType>(
    reports.dealer_report?.url ? 'dealer_report' : 'home_owner',
  );
  // Counted from 0, while the text shows `page + 1`. With 3 pages, Next is disabled at page 2 and
  // Previous at page 0.
  const [page, setPage] = useState(0);
  // An empty address among the handed reports opens the alert at once. A report that is absent
  // doesn't, as there is no entry to check.
  const [hasFailed, setFailed] = useState(Object.values(reports).some(({ url }) => !url));
  // An absent report gives '', for which the hook fetches nothing and isn't busy.
  const file = useReportFile(reports[selected]?.url ?? '', () => setFailed(true));
  // A second sheet would not open.
  const { run } = useOneAtATime();

  const share = (path: string) =>
    run(() =>
      files.share({
        title: Button.ShareReport,
        subject: ReportShareType[selected],
        path,
        name: shareName(selected, address),
      }),
    ).catch(() => setFailed(true));

  // Kept apart from sharing, so the spinner shows for a renewal but not while a report is being
  // shared.
  const { isBusy: isRenewing, run: runRenewal } = useOneAtATime();
  /** An address is good for a while only, and the phone may have slept since. */
  const fetchAnew = (type: ReportType) =>
    runRenewal(async () => {
      const id = reports[type]?.id ?? '';
      // A failed request and an empty answer end the same way: the alert opens, and selection and
      // addresses stay as they are.
      const url = await signedAddress(id).catch(() => '');
      if (!url) return setFailed(true);
      dispatch(hand({ reports: { ...reports, [type]: { id, url } } }));
      setSelected(type);
      // An unchanged address wouldn't start the hook's effect again, so the retry does. It is
      // undefined when the selected report hadn't failed; then the change of selection starts the
      // fetch.
      file.retry?.();
    });

  const select = (type: ReportType) => {
    // The selected report has failed when it offers a retry; the other one is judged by its empty
    // address alone. An absent report meets neither test, and its button does nothing.
    const hasFailedBefore = type === selected ? file.retry !== undefined : reports[type]?.url === '';
    if (hasFailedBefore) void fetchAnew(type);
    else if (reports[type]) setSelected(type);
  };

  return (
    <View style={styles.screen}>
      <NewNavBar Title={Title} navigation={navigation} isModalScreen />
      <View style={styles.choice}>
        <Text>{Header}</Text>
        <View style={styles.buttons}>
          {choices.map(([type, text]) => (
            <ButtonCTA
              key={type}
              text={text}
              action={type === selected ? 'positive' : 'negative'}
              onPress={() => select(type)}
            />
          ))}
        </View>
      </View>
      <View style={styles.report}>
        {file.path && (
          <PdfView
            path={file.path}
            page={page}
            onLoad={(pageCount) => {
              // Back to the first page just for a newly opened report; a repeated load of the same
              // file keeps the page.
              if (file.onLoad(pageCount)) setPage(0);
            }}
            onError={file.onError}
            style={StyleSheet.absoluteFill}
          />
        )}
        {(file.isBusy || isRenewing) && (
          <View style={styles.wait}>
            <Spinner size="large" />
          </View>
        )}
      </View>
      <View style={styles.pages}>
        <IconButton
          label="Previous page"
          disabled={file.isBusy || page === 0}
          onPress={() => setPage(page - 1)}
        >
          <Icon name="chevron-left" size={28} color={styles.icon.color} />
        </IconButton>
        <Text>{file.isBusy || !file.pageCount ? DefaultPagination : `${page + 1} of ${file.pageCount}`}</Text>
        <IconButton
          label="Next page"
          disabled={file.isBusy || page + 1 >= file.pageCount}
          onPress={() => setPage(page + 1)}
        >
          <Icon name="chevron-right" size={28} color={styles.icon.color} />
        </IconButton>
      </View>
      <ScreenFoot>
        <ButtonCTA
          text={Button.ShareReport}
          disabled={!file.isReady}
          onPress={() => file.path && void share(file.path)}
        />
      </ScreenFoot>
      <Alert
        {...genericFailureAlertData}
        visible={hasFailed}
        smallAlert
        onPressPositive={() => setFailed(false)}
      />
    </View>
  );
}

/**
 * `wait` lies over the report area, so the report before stays mounted beneath the spinner.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    choice: { ...column, gap: Spacing.m, paddingHorizontal: 15, paddingVertical: Spacing.l },
    buttons: { flexDirection: 'row', gap: Spacing.m },
    report: {
      ...column,
      flex: 1,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.stroke.divider,
    },
    wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    pages: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.l },
    icon: { color: colors.icon.primary },
  });
