/** What the identity provider issues; fields that the app doesn't know are carried along. */
export interface Credentials {
  accessToken?: string;
  idToken?: string;
  refreshToken?: string;
  [field: string]: unknown;
}

export interface LoginRequest {
  scope: string;
  /** Further parameters of the provider's login page. */
  parameters?: Record<string, string>;
  /** Ends a login whose page has not been opened yet. */
  signal?: AbortSignal;
}

/** What happened on the provider's page while this page was away. */
export type ReturnedVisit = { kind: 'login'; credentials: Credentials } | { kind: 'logout' };

export interface IdentityClient {
  /**
   * Shows the provider's login page; null when the user leaves it without signing in.
   * A browser leaves the app's page for it: `takeReturnedVisit` then has the answer after the reload.
   */
  login(request: LoginRequest): Promise<Credentials | null>;
  /**
   * Ends the provider's own session; false when the user cancels it, fails when the provider is out of reach.
   * Leaves a browser's page like `login`. The session is the provider's own name for it: the identity token would name
   * it too, but opens the cloud to whoever finds it among the browser's addresses.
   */
  clearSession(session?: string): Promise<boolean>;
  /** The login or logout that brought the user back to this page, once; null when there was none. */
  takeReturnedVisit(): Promise<ReturnedVisit | null>;
  /** Null when the provider has ended the sign-in; fails when it is out of reach. */
  refresh(request: { refreshToken: string; scope: string }): Promise<Credentials | null>;
}

export interface IdentityConfig {
  clientId: string;
  /** Host name of the provider, or its whole address. */
  domain: string;
}
