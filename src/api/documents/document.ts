import type { GraphqlDocument } from '@/platform/graphql';

export type { GraphqlDocument };

export const graphql = <Result, Variables>(text: string) => text as GraphqlDocument<Result, Variables>;
