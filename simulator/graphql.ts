import { buildSchema, graphql } from 'graphql';
import { readFileSync } from 'node:fs';

import { isRecord, json, readJson } from './exchange';
import type { Answer, Question } from './exchange';

/** What answers the schema's root fields, by their names. */
type RootFields = Record<string, (args: never) => unknown>;

/** Answers GraphQL operations by a written schema: what that doesn't know is an error. */
export function readSchema(file: string) {
  const schema = buildSchema(readFileSync(file, 'utf8'));
  return async ({ body }: Question, rootFields: RootFields): Promise<Answer> => {
    const request = readJson(body);
    if (!isRecord(request) || typeof request.query !== 'string') return { status: 400 };
    const { query, variables, operationName } = request;
    return json(
      await graphql({
        schema,
        source: query,
        rootValue: rootFields,
        variableValues: isRecord(variables) ? variables : undefined,
        operationName: typeof operationName === 'string' ? operationName : undefined,
      }),
    );
  };
}
