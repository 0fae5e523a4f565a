declare const operation: unique symbol;

/** The text of one GraphQL operation, which knows the types of its answer and variables. */
export type GraphqlDocument<Result, Variables> = string & {
  readonly [operation]: (variables: Variables) => Result;
};

/**
 * Signed-in calls carry the current identity token, the few made without a valid user the API key.
 * Work that must stay with one user, whoever signs in meanwhile, names that user's token.
 */
type Authorization = 'token' | 'apiKey' | { idToken: string };

export interface GraphqlProblem {
  message: string;
  errorType?: string;
}

/** `data` is null when the cloud could answer nothing; callers read single fields as absent then. */
export interface GraphqlAnswer<Result> {
  data: Result | null;
  errors?: GraphqlProblem[];
}

/** Variables may be left out for a document that needs none. */
type VariablesOf<Variables> =
  Record<string, never> extends Variables ? { variables?: Variables } : { variables: Variables };

export type GraphqlRequest<Result, Variables> = {
  document: GraphqlDocument<Result, Variables>;
  authorization?: Authorization;
  /** Completes with the answer's errors beside its data, for callers that judge by the data. */
  keepErrors?: boolean;
  signal?: AbortSignal;
} & VariablesOf<Variables>;

export interface GraphqlPush<Result> {
  value: GraphqlAnswer<Result>;
}

export interface GraphqlObserver<Result> {
  next: (push: GraphqlPush<Result>) => void;
  /** The cloud refused the stream; it delivers nothing more. Lost connections are mended, not reported. */
  error?: (failure: { errors: GraphqlProblem[] }) => void;
  /** Pushes may have been missed and the stream listens again: time to read the data anew. */
  gap?: () => void;
}

export interface GraphqlSubscription {
  unsubscribe: () => void;
}

export interface GraphqlStream<Result> {
  subscribe: (observer: GraphqlObserver<Result>) => GraphqlSubscription;
}
