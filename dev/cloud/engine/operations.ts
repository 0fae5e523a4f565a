import {
  type DocumentNode,
  type ExecutionResult,
  type GraphQLError,
  type GraphQLSchema,
  type OperationDefinitionNode,
  Kind,
  OperationTypeNode,
  execute,
  getArgumentValues,
  getOperationAST,
  parse,
  validate,
} from 'graphql';
import type { Call } from './family';

export interface Request {
  query: string;
  variables?: Record<string, unknown> | null;
}

export interface Problem {
  message: string;
  errorType: string;
  path?: readonly (string | number)[];
}

export interface Answer {
  data?: unknown;
  errors?: Problem[];
}

interface Operation {
  document: DocumentNode;
  definition: OperationDefinitionNode;
  /** The operation's name and its root field, by which faults find it. */
  names: string[];
}

export const problem = (message: string, errorType: string): Answer => ({
  data: null,
  errors: [{ message, errorType }],
});

/** Reads, checks and runs the documents that callers send. */
export class Operations {
  private readonly known = new Map<string, Operation | Problem[]>();

  constructor(private readonly schema: GraphQLSchema) {}

  read(query: string): Operation | Problem[] {
    let operation = this.known.get(query);
    if (!operation) {
      operation = this.check(query);
      this.known.set(query, operation);
    }
    return operation;
  }

  async run({ document }: Operation, variables: Request['variables'], call: Call): Promise<Answer> {
    return answerOf(
      await execute({ schema: this.schema, document, variableValues: variables, contextValue: call }),
    );
  }

  /** The arguments that a subscription is narrowed by; fails when the caller may not listen. */
  listen({ definition }: Operation, variables: Request['variables'], call: Call) {
    const selection = definition.selectionSet.selections[0];
    if (definition.operation !== OperationTypeNode.SUBSCRIPTION || selection?.kind !== Kind.FIELD) {
      throw new Error('Only subscriptions can be listened to');
    }
    const name = selection.name.value;
    const field = this.schema.getSubscriptionType()?.getFields()[name];
    if (!field) throw new Error(`No subscription ${name}`);
    const narrowedBy = getArgumentValues(field, selection, variables);
    field.subscribe?.(undefined, narrowedBy, call, undefined as never);
    return { name, narrowedBy };
  }

  /** What a listener gets of a pushed record. */
  async select(
    { document }: Operation,
    variables: Request['variables'],
    pushed: object,
    call: Call,
  ): Promise<Answer> {
    return answerOf(
      await execute({
        schema: this.schema,
        document,
        variableValues: variables,
        rootValue: pushed,
        contextValue: call,
      }),
    );
  }

  private check(query: string): Operation | Problem[] {
    try {
      const document = parse(query);
      const errors = validate(this.schema, document);
      const definition = getOperationAST(document);
      if (errors.length)
        return errors.map((error) => ({ ...problemOf(error), errorType: 'ValidationError' }));
      if (!definition)
        return [{ message: 'One operation is needed.', errorType: 'MalformedHttpRequestException' }];
      const fields = definition.selectionSet.selections.flatMap((selection) =>
        selection.kind === Kind.FIELD ? [selection.name.value] : [],
      );
      return { document, definition, names: [definition.name?.value ?? '', ...fields] };
    } catch (failure) {
      return [{ message: (failure as Error).message, errorType: 'MalformedHttpRequestException' }];
    }
  }
}

function answerOf({ data, errors }: ExecutionResult): Answer {
  return errors ? { data, errors: errors.map(problemOf) } : { data };
}

function problemOf({ message, path, originalError }: GraphQLError): Problem {
  const errorType = (originalError as { errorType?: string } | undefined)?.errorType ?? 'ExecutionError';
  return { message, errorType, path };
}
