import { useEffect, useState } from 'react';
import { UserPreferenceService } from '@/api/services';
import { KeyValueStorage } from '@/api/storage';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { useFailureToast } from '@/components/common/waiting/useFailureToast';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { useWidgetReading } from './useDashboard';

const { DashboardWidgets } = StringConstants.AsyncStorage;

interface StoredTypes {
  userId: string;
  types: string[];
}

async function storedTypes(userId: string): Promise<string[] | undefined> {
  const text = await KeyValueStorage.getItem(DashboardWidgets);
  const stored = text ? (JSON.parse(text) as StoredTypes) : undefined;
  return stored?.userId === userId && Array.isArray(stored.types) ? stored.types : undefined;
}

const readTypes = async () =>
  ((await UserPreferenceService.getUserDashboardPreference()) ?? []).map(({ type }) => type);

/**
 * The types of the chosen widgets in the user's order. Those of the app's last run stand until the cloud has
 * answered, so that the widgets need not wait for it to read their own numbers.
 */
export function useWidgetTypes() {
  const userId = useAppSelector(({ user }) => user.userPreference?.user_id) ?? '';
  const [stored, setStored] = useState<string[]>();
  const reading = useWidgetReading(readTypes);
  const { shown, failed, awaited, load } = reading;

  useEffect(() => {
    storedTypes(userId).then(setStored, () => console.log('The stored widgets are unreadable'));
  }, [userId]);
  useEffect(() => {
    if (!shown) return;
    const chosen: StoredTypes = { userId, types: shown.answer };
    KeyValueStorage.setItem(DashboardWidgets, chosen).catch(() => console.log('The widgets are not stored'));
  }, [shown, userId]);
  useFailureToast(failed, ({ reason }) => failureMessage(reason));

  const types = shown?.answer ?? stored;
  return { types, hasFailed: !types && failed !== undefined && !awaited, reload: () => void load(1) };
}
