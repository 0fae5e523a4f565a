export const ChartActions = {
  Refresh: 'Refresh Data',
  ZoomOut: 'Zoom Out',
  ZoomIn: 'Zoom In',
  Picture: 'Download Picture',
  Excel: 'Download Excel File',
} as const;

export const texts = {
  chart: 'Chart',
  period: 'Time range',
  date: 'Date',
  actions: 'Chart actions',
  exporting: 'Preparing the download',
  shrink: 'Shrink',
  older: 'Older',
  newer: 'Newer',
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
  shareTitle: 'Share Performance Report',
  shareSubject: (chart: string) => `Performance Report - ${chart}`,
  noImage: 'No Data to generate Image',
} as const;
