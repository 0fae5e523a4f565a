import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import type { ReportParams } from '@/routes/customers';
import { useThemeAwareObject, type Theme } from '@/theme';
import { StepTitleView } from '../StepTitleView';
import { hasDraft } from './draft';

interface WizardStepProps {
  title: string;
  onBack: () => void;
  /** Leads on to the next step, */
  onNext?: () => void;
  /** or, on the last one, makes the report. */
  onSave?: () => void;
  isBusy?: boolean;
  children: ReactNode;
}

/** One screen of the four that make a report. */
export function WizardStep({ title, onBack, onNext, onSave, isBusy = false, children }: WizardStepProps) {
  useLeavingWithoutDraft();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={StringConstants.Reports.SystemReport}
        backOption={onBack}
        showRightOption
        nextMode={onNext !== undefined}
        nextOption={onNext}
        saveMode={onSave !== undefined}
        saveOption={onSave}
        savedButtonEnabled
      />
      <StepTitleView title={title} />
      <View style={styles.content}>
        {children}
        <LoadingComponent spinner={isBusy} />
      </View>
    </View>
  );
}

/** A browser goes forward to the steps of a report that was made or given up. */
function useLeavingWithoutDraft() {
  const navigation = useNavigation();
  const { systemId } = useRoute<RouteProp<Record<string, ReportParams>>>().params;
  useFocusEffect(
    useCallback(() => {
      if (!hasDraft(systemId)) navigation.goBack();
    }, [navigation, systemId]),
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    content: { flex: 1 },
  });
