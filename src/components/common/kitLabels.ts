/** What screen readers say for controls that show a picture alone. */
export const kitLabels = {
  back: 'Back',
  close: 'Close',
  add: 'Add',
  search: 'Search',
  more: 'More options',
  previous: 'Previous',
  next: 'Next',
  clear: 'Clear text',
  refresh: 'Refresh',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
} as const;
