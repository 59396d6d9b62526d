/*
 * Tells the code generator to write one file of enumeration constants for each service and one
 * file of operation types for each of its documents folders. Both kinds start from the service's
 * schema, and the operation types import their enumerations from the constants file instead of
 * declaring them again. Schemas and folders are read while this module loads, so a new folder is
 * found on the next run.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';
import { buildSchema, isEnumType } from 'graphql';
import type { GraphQLEnumType } from 'graphql';
import { readdirSync, readFileSync } from 'node:fs';

const SERVICES = ['gateway', 'customerIdentity'] as const;
type Service = (typeof SERVICES)[number];

const schemaFile = (service: Service) => `simulator/${service}/schema.graphql`;
const enumerationsFile = (service: Service) => `src/data/schema/${service}.generated.ts`;

/**
 * Names that start with two underscores belong to GraphQL itself, such as `__TypeKind`, and would
 * otherwise be written too.
 */
const enumerationsOf = (service: Service): GraphQLEnumType[] =>
  Object.values(buildSchema(readFileSync(schemaFile(service), 'utf8')).getTypeMap())
    .filter(isEnumType)
    .filter(({ name }) => !name.startsWith('__'));

/** Both services define loyalty tiers, and some screens use both. So the gateway's are renamed. */
const nameOf = (service: Service, enumeration: string) =>
  service === 'gateway' && enumeration === 'LoyaltyTierCode'
    ? 'GatewayLoyaltyTierCode'
    : enumeration;

/** Writes all enumerations of a schema as constants, including those that no document uses. */
const writeEnumerations = (service: Service) =>
  enumerationsOf(service)
    .map(enumeration => {
      const name = nameOf(service, enumeration.name);
      // Only the key is put in upper case: a value `standard` gives `STANDARD: 'standard'`. Values
      // must therefore differ in more than their case.
      const values = enumeration
        .getValues()
        .map(({ name: value }) => `  ${value.toUpperCase()}: '${value}',`);
      // The constant and the type share a name, so one import serves for both.
      return `export const ${name} = {\n${values.join('\n')}\n} as const;\nexport type ${name} = (typeof ${name})[keyof typeof ${name}];\n`;
    })
    .join('\n');

const enumerations = (service: Service): CodegenConfig['generates'] => ({
  [enumerationsFile(service)]: {
    schema: schemaFile(service),
    preset: {
      // An inline plugin stands in for the usual ones. It ignores its arguments and returns the
      // finished text, so it needs no documents.
      buildGeneratesSection: ({ baseOutputDir, schema, config }) => [
        {
          filename: baseOutputDir,
          schema,
          config,
          documents: [],
          plugins: [{ enumerations: {} }],
          pluginMap: { enumerations: { plugin: () => writeEnumerations(service) } },
        },
      ],
    },
  },
});

/** The types for `documents/<service>` are generated next to that folder. */
const documentFolders = (service: Service) =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    // Windows lists them with backslashes.
    .map(folder => folder.replaceAll('\\', '/'))
    .filter(folder => folder.endsWith(`documents/${service}`))
    .map(folder => `src/${folder}`);

const documents = (service: Service): CodegenConfig['generates'] =>
  Object.fromEntries(
    documentFolders(service).map(folder => [
      `${folder}.generated.ts`,
      {
        schema: schemaFile(service),
        documents: `${folder}/*.graphql`,
        plugins: ['typescript-operations', 'typed-document-node'],
        config: {
          enumValues: Object.fromEntries(
            enumerationsOf(service).map(({ name }) => [
              name,
              `@/data/schema/${service}.generated#${nameOf(service, name)}`,
            ]),
          ),
          skipTypename: true,
          useTypeImports: true,
          documentNodeImport: '@apollo/client#TypedDocumentNode',
        },
      },
    ]),
  );

/**
 * The keys are output paths, which differ by service or folder, so merging overwrites nothing.
 */
const config: CodegenConfig = {
  generates: Object.assign(
    {},
    ...SERVICES.flatMap(service => [enumerations(service), documents(service)]),
  ),
};

export default config;
