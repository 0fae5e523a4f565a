import { GET_JOB_REPORT_SIGNED_URL } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';

/** Where the file of a report can be fetched for a while; empty when the cloud doesn't tell. */
export async function signedAddress(job_reportId: string): Promise<string> {
  const { data } = await GraphqlExecutor.execute(
    GET_JOB_REPORT_SIGNED_URL,
    { job_reportId },
    { keepErrors: true },
  );
  return data?.getReportSignedUrl ?? '';
}
