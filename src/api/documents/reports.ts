import { graphql } from './document';
import type * as Api from './schema.generated';
import { REPORT, page } from './selections';

export const GET_REPORTS = graphql<Api.GetReportsQuery, Api.GetReportsQueryVariables>(`
  query GetReports(
    $system_id: ID!
    $page: Int
    $pageSize: Int
    $orderBy: OrderBy
    $sortBy: ReportSortByOptions
  ) {
    getReports(
      system_id: $system_id
      page: $page
      pageSize: $pageSize
      orderBy: $orderBy
      sortBy: $sortBy
    ) {
      ${page(REPORT)}
    }
  }
`);

export const GET_REPORT_SIGNED_URL = graphql<
  Api.GetReportSignedUrlQuery,
  Api.GetReportSignedUrlQueryVariables
>(`
  query getReportSignedUrl($reportId: ID!) {
    getReportSignedUrl(reportId: $reportId)
  }
`);

export const generateReport = graphql<Api.GenerateReportMutation, Api.GenerateReportMutationVariables>(`
  mutation GenerateReport($data: ReportInput!) {
    generateReport(data: $data) {
      ${REPORT}
    }
  }
`);

export const DELETE_REPORT = graphql<Api.DeleteReportMutation, Api.DeleteReportMutationVariables>(`
  mutation DeleteReport($id: ID!) {
    deleteReport(id: $id)
  }
`);
