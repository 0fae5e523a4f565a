/*
 * Shows the jobs as cards and leads from them to the tasks, the address form or a deletion.
 * useJobs holds the list, the work under way and the alert, while this screen only remembers which
 * job was last picked for the option sheet. A deletion runs from the card's icon through the sheet
 * to the alert, and reaches remove only when the alert is confirmed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { deleteJobAlertData } from '@/components/common/alerts/catalogue';
import { AlertType } from '@/components/common/alerts/types';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { LongList } from '@/components/common/lists/LongList';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { useOptionSheet } from '@/components/common/sheets/useOptionSheet';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { ActionSheetOptionTypes } from '@/constants/enumerations';
import { actionSheetOptions } from '@/constants/jobs';
import { StringConstants } from '@/constants/strings';
import type { CommissioningScreenProps } from '@/routes/commissioning';
import type { Job } from '@/store/jobRecords';
import { openJob } from '../openJob';
import { useQuestion } from '../useQuestion';
import { JobListCard } from './JobListCard';
import { useJobs } from './useJobs';

const { Loader, TesmorInstaller } = StringConstants;
const { JobList: Texts, Title } = TesmorInstaller;

/** The first screen of the commissioning flow. */
export function JobList({ navigation }: CommissioningScreenProps<'JobList'>) {
  const showOptions = useOptionSheet();
  const { jobs, work, alert, setAlert, refresh, remove } = useJobs();
  // The delete alert is the same constant for every job and names none, so the job it is about has
  // to be kept here.
  const [selected, setSelected] = useState<Job>();
  // Compares by identity, so the question has to be raised with this very object and not with a
  // copy.
  useQuestion(alert === deleteJobAlertData);

  const open = (job: Job) => navigation.navigate('JobTasks', openJob(job));

  // One entry for each option of the sheet. Deleting ignores the job it is handed and only raises
  // the question; the other two leave the screen at once.
  const actions = {
    [ActionSheetOptionTypes.ViewTasks]: open,
    // The id makes the address form edit this job; the navigation bar opens the same form without
    // one, for a new job.
    [ActionSheetOptionTypes.EditJob]: ({ id }: Job) => navigation.navigate('AddLocation', { editJobId: id }),
    [ActionSheetOptionTypes.DeleteJob]: () => setAlert(deleteJobAlertData),
  };
  const offerActions = (job: Job) => {
    // Has to be set before an option can be pressed, as confirm takes the job from here.
    setSelected(job);
    showOptions(
      actionSheetOptions.map(({ optionName }) => ({
        text: optionName,
        destructive: optionName === ActionSheetOptionTypes.DeleteJob,
        onPress: () => actions[optionName](job),
      })),
      job.address_1 ?? undefined,
    );
  };

  const confirm = () => {
    // Closing first does no harm to the check below: alert still has the value of this render.
    // Confirming an alert of another type just closes it.
    setAlert(undefined);
    if (alert?.alertType === AlertType.deleteJob && selected) void remove(selected.id);
  };

  // While loading, the rows are withheld and so is the text for an empty list, which would be
  // untrue before the answer. While deleting, the rows stay under the spinner. LoadingComponent
  // shows all progress, so the list's own refreshing mark stays off.
  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={Title.toLowerCase()}
        navigation={navigation}
        onPressActionIcon={() => navigation.navigate('AddLocation')}
      />
      <View style={styles.screen}>
        <LongList
          data={work === 'loading' ? [] : jobs}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <JobListCard job={item} onPressTitle={() => open(item)} onPressIcon={() => offerActions(item)} />
          )}
          ListHeaderComponent={<SectionHeader title="My jobs" />}
          ListEmptyComponent={work === 'loading' ? null : <NoJobs />}
          refreshing={false}
          onRefresh={refresh}
          contentContainerStyle={styles.list}
        />
        <LoadingComponent
          spinner={work !== undefined}
          loadingText={work === 'deleting' ? Loader.Delete : Loader.JobsLoading}
        />
      </View>
      {alert && (
        <Alert
          {...alert}
          visible
          smallAlert
          onPressPositive={confirm}
          onPressNegative={() => setAlert(undefined)}
        />
      )}
    </View>
  );
}

const NoJobs = () => (
  <View style={styles.absence}>
    <Text>{Texts.NoJobsDesc1}</Text>
    <Text>{Texts.NoJobsDesc2}</Text>
  </View>
);

/**
 * flexGrow lets the content fill the height of the list even when there are few rows or none.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flexGrow: 1, paddingBottom: Spacing.xl },
  absence: { ...column, gap: Spacing.l, paddingHorizontal: 15, paddingVertical: Spacing.m },
});
