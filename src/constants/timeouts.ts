/** Delays, waits and periods of the app's flows, in milliseconds. */

// Delays before a toast or a simple system alert is shown.
export const DEFAULT_TOAST_TIMEOUT = 500;
export const DEFAULT_TOAST_ERROR_TIMEOUT = 10;
export const TOAST_API_RESPONSE_TIMEOUT = 80;
export const TOAST_TIMEOUT_100 = 100;
export const USER_EXIST_TIMEOUT = 200;
export const DEFAULT_ALERT_TIMEOUT = 500;

// Waits before a step starts.
export const REPORT_LOADING_TIMEOUT = 100;
export const WHATSNEW_DISPLAY_TIMEOUT = 500;
export const EQUIPMENT_READY_INITIAL_TIMEOUT = 3000;
export const REMOTE_ACCESS_INITIAL_TIMEOUT = 2000;

// The patience with the maintenance service.
export const MAINTENANCE_API_FETCH_TIMEOUT = 5000;

// Periods of repeated requests.
export const EQUIPMENT_SEARCHING_RETRY_TIMEOUT = 10000;
export const REMOTE_ACCESS_POLLING_TIMEOUT = 20000;
export const WIDGET_API_FETCH_INTERVAL = 120000;
