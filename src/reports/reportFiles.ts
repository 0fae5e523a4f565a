import { format } from 'date-fns/format';
import { downloadPdf, getCleanUrlForSharing, getSignedUrl, sharePdf } from '@/api/services/reportFiles';
import { files } from '@/platform/files';
import { HOMEOWNER_COMMISSIONING_REPORT } from '@/utils/validation';

export const localFilePrefix = 'file://';
export const reportFileExtension = '.pdf';

/** The name under which a report's file is kept, taken from the address that it comes from. */
export const extractReportName = (address: string): string | undefined =>
  HOMEOWNER_COMMISSIONING_REPORT.exec(address)?.[0];

/** The name comes from outside: it must not lead to another folder. */
export const getPdfDownloadDirectory = (fileName: string): string =>
  `${files.reportFolder()}/${fileName.replaceAll('/', ' ')}`;

interface ReportOwner {
  first_name?: string;
  last_name?: string;
  systemName: string;
}

/** A report's file of today: a report is downloaded once a day. */
export function getReportPath(
  { id, name }: { id: string; name: string },
  { first_name = '', last_name = '', systemName }: ReportOwner,
): string {
  const today = format(new Date(), 'MM-dd-yyyy');
  const parts = [name, first_name, last_name, systemName, today, id];
  return getPdfDownloadDirectory(`${parts.join('-')}${reportFileExtension}`);
}

/** Saves what is at the address unless the file is there already. */
export async function fetchReportFile(address: string, path: string): Promise<void> {
  if (await files.exists(path)) return;
  try {
    await downloadPdf(address, path);
  } catch (failure) {
    // Half a file would pass for the report at the next visit.
    await files.remove(path).catch(() => undefined);
    throw failure;
  }
}

/** Completes with the path of the report's file on the phone. */
export async function obtainReport(
  report: { id: string; name: string },
  owner: ReportOwner,
): Promise<string> {
  const address = (await getSignedUrl(report.id)).data?.getReportSignedUrl;
  if (!address) throw new Error('The report has no address');
  const path = getReportPath(report, owner);
  await fetchReportFile(address, path);
  return path;
}

/** Shares a copy whose name tells only what its reader cares about. */
export async function shareReportFile(path: string, subject: string) {
  const name = getCleanUrlForSharing(path.slice(path.lastIndexOf('/') + 1));
  const copy = `${files.documentFolder()}/${name}`;
  const isCopied =
    copy !== path &&
    (await files.copy(path, copy).then(
      () => true,
      () => false,
    ));
  const answer = await sharePdf(subject, `${localFilePrefix}${isCopied ? copy : path}`);
  if (isCopied) files.remove(copy).catch(() => undefined);
  return answer;
}
