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
