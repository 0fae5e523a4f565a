import type { Role } from './family';

export interface User {
  id: string;
  organization_id: string;
  email: string;
  first_name: string | null;
  last_name: string | null;
  phone_number: string | null;
  role_id: Role;
  brand: string;
  allowed_platforms: string[];
  temperature: 'celsius' | 'fahrenheit';
  send_email_critical: boolean;
  /** The widgets of the dashboard by identifier, in the user's order. */
  dashboards: string[];
  /** The platforms on which the user has seen what is new. */
  seenUpdates: string[];
}

/** Whoever belongs to no organisation, and every caller with an API key. */
export const stranger: User = {
  id: '',
  organization_id: '',
  email: '',
  first_name: null,
  last_name: null,
  phone_number: null,
  role_id: 4,
  brand: '',
  allowed_platforms: [],
  temperature: 'fahrenheit',
  send_email_critical: false,
  dashboards: [],
  seenUpdates: [],
};
