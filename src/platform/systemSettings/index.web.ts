import { feedback } from '../feedback';

export type SettingsPage = 'wifi' | 'location' | 'app';

export async function openSystemSettings(_page: SettingsPage): Promise<void> {
  feedback.toast("A browser can't open the settings of the device.");
}
