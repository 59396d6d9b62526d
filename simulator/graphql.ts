import { buildSchema, graphql } from 'graphql';
import { readFileSync } from 'node:fs';

import { isRecord, json, readJson } from './exchange';
import type { Answer, Question } from './exchange';

/** The functions for the schema's root fields, by name. */
type RootFields = Record<string, (args: never) => unknown>;

/** Executes GraphQL operations against a schema. Anything that isn't in the schema is an error. */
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
