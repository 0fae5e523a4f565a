import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { LearnMoreParams } from '@/components/maintenance/LearnMore';

export type DashboardStack = { Dashboard: undefined; LearnMore: LearnMoreParams };

export type DashboardProps = NativeStackScreenProps<DashboardStack, 'Dashboard'>;
