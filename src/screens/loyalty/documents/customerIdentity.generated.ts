/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { Language } from '@/data/schema/customerIdentity.generated';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
/**
 * Passed on so that callers can take the type of the `language` variable from the same module as
 * the documents.
 */
export { Language };

export type ClaimIdentityMissingPointsMutationVariables = Exact<{
  /**
   * Required, as the document declares it as `String!`.
   */
  bookingReference: string;
  /**
   * Optional in the document too, so a claim can be sent with the booking reference alone.
   */
  ticketReference?: string | null | undefined;
}>;


/**
 * Both the outer field and `success` can be null, so a response without errors isn't proof of
 * success yet. Only `success` being true says so.
 */
export type ClaimIdentityMissingPointsMutation = { claimIdentityMissingPoints: { success: boolean | null } | null };

export type ConvertToAccorPointsMutationVariables = Exact<{
  accorMembershipNumber: string;
  /**
   * The document declares an `Int!`, which is a whole number of 32 bits. The type `number` doesn't
   * enforce that: 12.5 compiles, but it isn't a valid value for the variable.
   */
  points: number;
}>;


/**
 * The result lies under the name of the schema's field,
 * `convertIdentityLoyaltyPointsToAccorPoints`, not under the shorter name of the operation.
 */
export type ConvertToAccorPointsMutation = { convertIdentityLoyaltyPointsToAccorPoints: { success: boolean | null } | null };

/**
 * The operation takes no variables. The index signature of `never` accepts an empty object and
 * rejects one with a property.
 */
export type CreateIdentityLoyaltyAccountMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns the new account's ID rather than a `success` flag, and both levels can be null.
 */
export type CreateIdentityLoyaltyAccountMutation = { createIdentityLoyaltyAccount: { loyaltyId: string | null } | null };

export type LoyaltyStatementQueryVariables = Exact<{
  /**
   * Page 1 is used if this is left out. An explicit null isn't the same: it overrides the default
   * and reaches the field as null.
   */
  page?: number | null | undefined;
  /**
   * Defaults to 100 items if left out, with the same difference for null.
   */
  size?: number | null | undefined;
  /**
   * Has no default in the document, so leaving it out passes no language to the field.
   */
  language?: Language | null | undefined;
}>;


/**
 * The statement, its `pagination` and its `items` can each be null on their own, so a list may
 * come without page counts. The items in the list are never null, but all their fields can be.
 */
export type LoyaltyStatementQuery = { identityLoyaltyPointsStatement: { pagination: { currentPage: number, totalItems: number, totalPages: number } | null, items: Array<{ bookingReference: string | null, createdAt: string | null, description: string | null, points: number | null, isPending: boolean | null, rewardPoints: number | null, statusPoints: number | null }> | null } | null };

/**
 * One entry of the statement. It has the same fields as the entries of `LoyaltyStatementQuery`, so
 * those can be passed wherever this type is expected.
 */
export type PointsStatementItemFragment = { bookingReference: string | null, createdAt: string | null, description: string | null, points: number | null, isPending: boolean | null, rewardPoints: number | null, statusPoints: number | null };

export type ShareIdentityPointsMutationVariables = Exact<{
  recipientMembershipNumber: string;
  /**
   * An `Int!` in the document as well, so fractions compile but aren't valid.
   */
  amount: number;
}>;


/**
 * As with the other mutations that return `success`, null is possible at both levels and isn't a
 * confirmation.
 */
export type ShareIdentityPointsMutation = { shareIdentityPoints: { success: boolean | null } | null };

/**
 * The parsed form of the fragment, for use on its own. `LoyaltyStatementDocument` doesn't refer to
 * this constant but holds its own copy of the definition.
 */
export const PointsStatementItemFragmentDoc = {"kind":"Document","definitions":[{"kind":"FragmentDefinition","name":{"kind":"Name","value":"PointsStatementItem"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LoyaltyPointsStatementItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bookingReference"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"points"}},{"kind":"Field","name":{"kind":"Name","value":"isPending"}},{"kind":"Field","name":{"kind":"Name","value":"rewardPoints"}},{"kind":"Field","name":{"kind":"Name","value":"statusPoints"}}]}}]} as unknown as DocumentNode<PointsStatementItemFragment, unknown>;
/**
 * The syntax tree is written out as an object, so no GraphQL text has to be parsed at run time.
 * The cast through `unknown` ties it to the types of its result and variables, from which Apollo
 * infers them. The compiler doesn't compare the tree with those types, so a field changed in one
 * has to be changed in the other.
 */
export const ClaimIdentityMissingPointsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"claimIdentityMissingPoints"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"bookingReference"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"ticketReference"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"claimIdentityMissingPoints"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"bookingReference"},"value":{"kind":"Variable","name":{"kind":"Name","value":"bookingReference"}}},{"kind":"Argument","name":{"kind":"Name","value":"ticketReference"},"value":{"kind":"Variable","name":{"kind":"Name","value":"ticketReference"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ClaimIdentityMissingPointsMutation, ClaimIdentityMissingPointsMutationVariables>;
/**
 * Both variables are non-null and are handed to the field's arguments under the same names.
 */
export const ConvertToAccorPointsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"convertToAccorPoints"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"accorMembershipNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"points"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"convertIdentityLoyaltyPointsToAccorPoints"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"accorMembershipNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"accorMembershipNumber"}}},{"kind":"Argument","name":{"kind":"Name","value":"points"},"value":{"kind":"Variable","name":{"kind":"Name","value":"points"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ConvertToAccorPointsMutation, ConvertToAccorPointsMutationVariables>;
/**
 * Has no variable definitions, which matches the empty variables type.
 */
export const CreateIdentityLoyaltyAccountDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createIdentityLoyaltyAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createIdentityLoyaltyAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loyaltyId"}}]}}]}}]} as unknown as DocumentNode<CreateIdentityLoyaltyAccountMutation, CreateIdentityLoyaltyAccountMutationVariables>;
/**
 * The items are selected through a fragment spread, so the fragment's definition has to be part of
 * the same document; without it the query would be invalid. A new field for the entries is needed
 * in both copies of the fragment and in both types. The defaults for `page` and `size` are set
 * here, not in the types.
 */
export const LoyaltyStatementDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"loyaltyStatement"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"page"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}},"defaultValue":{"kind":"IntValue","value":"1"}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"size"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}},"defaultValue":{"kind":"IntValue","value":"100"}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"language"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Language"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"identityLoyaltyPointsStatement"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"page"},"value":{"kind":"Variable","name":{"kind":"Name","value":"page"}}},{"kind":"Argument","name":{"kind":"Name","value":"size"},"value":{"kind":"Variable","name":{"kind":"Name","value":"size"}}},{"kind":"Argument","name":{"kind":"Name","value":"language"},"value":{"kind":"Variable","name":{"kind":"Name","value":"language"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"pagination"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"currentPage"}},{"kind":"Field","name":{"kind":"Name","value":"totalItems"}},{"kind":"Field","name":{"kind":"Name","value":"totalPages"}}]}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PointsStatementItem"}}]}}]}}]}},{"kind":"FragmentDefinition","name":{"kind":"Name","value":"PointsStatementItem"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LoyaltyPointsStatementItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bookingReference"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"points"}},{"kind":"Field","name":{"kind":"Name","value":"isPending"}},{"kind":"Field","name":{"kind":"Name","value":"rewardPoints"}},{"kind":"Field","name":{"kind":"Name","value":"statusPoints"}}]}}]} as unknown as DocumentNode<LoyaltyStatementQuery, LoyaltyStatementQueryVariables>;
/**
 * The recipient and the amount are both non-null, so the operation can't run without either of
 * them.
 */
export const ShareIdentityPointsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"shareIdentityPoints"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"recipientMembershipNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"amount"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shareIdentityPoints"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"recipientMembershipNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"recipientMembershipNumber"}}},{"kind":"Argument","name":{"kind":"Name","value":"amount"},"value":{"kind":"Variable","name":{"kind":"Name","value":"amount"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<ShareIdentityPointsMutation, ShareIdentityPointsMutationVariables>;
