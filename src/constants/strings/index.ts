import * as account from './account';
import * as common from './common';
import * as customers from './customers';
import * as home from './home';
import * as installer from './installer';
import * as maintenance from './maintenance';
import * as messages from './messages';
import * as reports from './reports';
import * as systemProfileSettings from './systemProfileSettings';
import * as systems from './systems';
import * as tools from './tools';
import * as values from './values';

/** The words of the whole app, reached by their path. Each module's exports are sections of the table. */
export const StringConstants = {
  ...values,
  ...messages,
  ...common,
  ...account,
  ...maintenance,
  ...customers,
  ...systems,
  ...home,
  ...reports,
  ...tools,
  ...systemProfileSettings,
  ...installer,
} as const;

/** The screens that work over a thermostat's access point take it as joined while this is true. */
export const TestingModeEnabled: boolean = false;
