import { format } from 'date-fns/format';
import { getCleanUrlForSharing, getSignedUrl, sharePdf } from '@/api/services/reportFiles';
import { files } from '@/platform/files';
import { HOMEOWNER_COMMISSIONING_REPORT } from '@/utils/validation';

export const reportFileExtension = '.pdf';

/** The name under which a report's file is kept, taken from the address that it comes from. */
export const extractReportName = (address: string): string | undefined =>
  HOMEOWNER_COMMISSIONING_REPORT.exec(address)?.[0];

interface ReportOwner {
  first_name?: string;
  last_name?: string;
  systemName: string;
}

/** A report's file of today: a report is downloaded once a day. */
function getReportPath(
  { id, name }: { id: string; name: string },
  { first_name = '', last_name = '', systemName }: ReportOwner,
): string {
  const today = format(new Date(), 'MM-dd-yyyy');
  const parts = [name, first_name, last_name, systemName, today, id];
  return files.pathOf(`${parts.join('-')}${reportFileExtension}`);
}

/** Completes with the path of the report's file on the phone. */
export async function obtainReport(
  report: { id: string; name: string },
  owner: ReportOwner,
): Promise<string> {
  const address = (await getSignedUrl(report.id)).data?.getReportSignedUrl;
  if (!address) throw new Error('The report has no address');
  const path = getReportPath(report, owner);
  if (!(await files.exists(path))) {
    await files.download(address, path);
    publishReport(path);
  }
  return path;
}

/** A phone that has no room for a second copy still shows the first. */
export const publishReport = (path: string): void =>
  void files.publish(path).catch(() => console.log('The report is not among the downloads'));

/** Its name tells only what its reader cares about. */
export const shareReportFile = (path: string, subject: string) =>
  sharePdf(subject, path, getCleanUrlForSharing(path.slice(path.lastIndexOf('/') + 1)));
