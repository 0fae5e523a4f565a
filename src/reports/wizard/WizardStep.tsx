import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingComponent } from '@/components/common/LoadingComponent';
import { NewNavBar } from '@/components/common/NewNavBar';
import { StringConstants } from '@/constants/strings';
import { useThemeAwareObject, type Theme } from '@/theme';
import { StepTitleView } from '../StepTitleView';

interface WizardStepProps {
  title: string;
  onBack: () => void;
  /** Leads on to the next step, */
  onNext?: () => void;
  /** or, on the last one, makes the report. */
  onSave?: () => void;
  /** Takes every touch, also those of the header. */
  isBusy?: boolean;
  children: ReactNode;
}

/** One screen of the four that make a report. */
export function WizardStep({ title, onBack, onNext, onSave, isBusy = false, children }: WizardStepProps) {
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
      <View style={styles.content}>{children}</View>
      <LoadingComponent spinner={isBusy} />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    content: { flex: 1 },
  });
