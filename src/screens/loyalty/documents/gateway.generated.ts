/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { MarketingPreferencesOptInEnum } from '@/data/schema/gateway.generated';
import type { MarketingPreferencesSubmittedFrom } from '@/data/schema/gateway.generated';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
/**
 * The enum comes in through `import type`, so this re-export carries the type alone. Code that
 * needs something at runtime can't get it from here.
 */
export { MarketingPreferencesOptInEnum };

/**
 * The input object of the mutation. Both strings are required, and the type doesn't stop them from
 * being empty.
 */
export type MarketingPreferencesProfile = {
  emailAddress: string;
  preferredLanguage: string;
};

export { MarketingPreferencesSubmittedFrom };

/**
 * The document declares these three variables as non-null, so the service refuses a request in
 * which one is null or left out.
 */
export type MarketingPreferencesOptInMutationVariables = Exact<{
  profile: MarketingPreferencesProfile;
  /**
   * GraphQL turns a single value into a list of one, so `X` and `[X]` ask for the same. An empty
   * list fits the type too.
   */
  preferences: Array<MarketingPreferencesOptInEnum> | MarketingPreferencesOptInEnum;
  submittedFrom: MarketingPreferencesSubmittedFrom;
}>;


/**
 * The payload and its `success` can both be null, so an answer without errors doesn't prove the
 * opt-in: callers have to look for `success === true`.
 */
export type MarketingPreferencesOptInMutation = { marketingPreferencesOptIn: { success: boolean | null } | null };


/**
 * The mutation as a ready syntax tree, so nothing is parsed at runtime. The cast through `unknown`
 * ties it to the result and variable types without the compiler comparing them. A change to the
 * tree, such as another selected field, must therefore be made in the types above as well, or
 * callers get wrong types unnoticed.
 */
export const MarketingPreferencesOptInDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"marketingPreferencesOptIn"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"profile"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MarketingPreferencesProfile"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"preferences"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MarketingPreferencesOptInEnum"}}}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"submittedFrom"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"MarketingPreferencesSubmittedFrom"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"marketingPreferencesOptIn"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"profile"},"value":{"kind":"Variable","name":{"kind":"Name","value":"profile"}}},{"kind":"Argument","name":{"kind":"Name","value":"submittedFrom"},"value":{"kind":"Variable","name":{"kind":"Name","value":"submittedFrom"}}},{"kind":"Argument","name":{"kind":"Name","value":"preferences"},"value":{"kind":"Variable","name":{"kind":"Name","value":"preferences"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<MarketingPreferencesOptInMutation, MarketingPreferencesOptInMutationVariables>;
