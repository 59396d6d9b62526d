import { readFileSync } from 'node:fs';
import { buildSchema, graphql } from 'graphql';

import { isRecord, json, readJson } from './exchange';
import type { Service } from './service';
import type { World } from './world';

/** Answers the schema's root fields; its arguments and the request's world are handed to each. */
export type RootFields = Record<string, (args: never, world: World) => unknown>;

/** A service that answers GraphQL operations by a written schema: what it doesn't know is an error. */
export function serveGraphql(schemaFile: string, rootValue: RootFields): Service {
  const schema = buildSchema(readFileSync(schemaFile, 'utf8'));
  return async ({ body }, world) => {
    const request = readJson(body);
    if (!isRecord(request) || typeof request.query !== 'string') return { status: 400 };
    const { query, variables, operationName } = request;
    return json(
      await graphql({
        schema,
        source: query,
        rootValue,
        contextValue: world,
        variableValues: isRecord(variables) ? variables : undefined,
        operationName: typeof operationName === 'string' ? operationName : undefined,
      }),
    );
  };
}
