import { reportFileExtension } from '@/reports/reportFiles';
import type { ReportUrls } from '@/routes/commissioning';

export type ReportType = keyof ReportUrls;

export const ReportShareType: Record<ReportType, string> = {
  dealer_report: 'Dealer_Report',
  home_owner: 'Homeowner_Report',
};

/** What would lead to another folder, or cannot stand in a file's name. */
const UNSAFE = /[/\\\p{Cc}]/gu;

export function shareName(type: ReportType, address?: string): string {
  const suffix = address?.trim() ? `_${address.replace(UNSAFE, '_')}` : '';
  return `${ReportShareType[type]}${suffix}${reportFileExtension}`;
}
