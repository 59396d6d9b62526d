/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
/**
 * The operation takes no variables, and `never` as the value type rejects any property passed by
 * mistake.
 */
export type CloseIdentityLoyaltyAccountMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the object and its `success` can be null, so a caller has to test for `true` instead of the
 * mere presence of an answer.
 */
export type CloseIdentityLoyaltyAccountMutation = { closeIdentityLoyaltyAccount: { success: boolean | null } | null };

/**
 * The odd spelling follows the operation's name, `DELETECUSTOMER`, in the document below; the
 * field it calls is `deleteCustomer`.
 */
export type DeletecustomerMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The result is a bare nullable boolean, without an object around it, so there is no `success` to
 * read as in the loyalty and rewards mutations.
 */
export type DeletecustomerMutation = { deleteCustomer: boolean | null };

export type DeleteIdentitySavedCardMutationVariables = Exact<{
  /**
   * Required and not nullable, in line with the `NonNullType` in the document; it is the only
   * variable here with that constraint.
   */
  cardReference: string;
}>;


/**
 * Carries only a message and no success flag, and either level may be null.
 */
export type DeleteIdentitySavedCardMutation = { deleteIdentitySavedCard: { message: string | null } | null };

export type RewardsOptOutMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The result sits under `identityRewardsOptOut`, the name of the field, and not under the
 * operation's name `rewardsOptOut`.
 */
export type RewardsOptOutMutation = { identityRewardsOptOut: { success: boolean | null } | null };

/**
 * The variables are flat, though the document sorts them into nested objects. Each one may be left
 * out, which differs from null: an omitted variable leaves its input field out, while null is sent
 * as an explicit value.
 */
export type UpdateCustomerMutationVariables = Exact<{
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  nationality?: string | null | undefined;
  /**
   * A plain string as far as the schema type goes, so the compiler doesn't check the date's
   * format.
   */
  dateOfBirth?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  /**
   * This and the next three variables end up inside `address` in the request.
   */
  street?: string | null | undefined;
  city?: string | null | undefined;
  postCode?: string | null | undefined;
  country?: string | null | undefined;
}>;


/**
 * The answer is nested where the variables are flat: nationality and date of birth are under
 * `profile`, the street under `address`. `phoneNumberParts` is only returned and has no variable
 * of its own. Each level can be null, so reading a city needs a check of both the customer and the
 * address.
 */
export type UpdateCustomerMutation = { updateCustomer: { firstName: string | null, lastName: string | null, phoneNumber: string | null, address: { street: string | null, city: string | null, postCode: string | null, country: string | null } | null, profile: { nationality: string | null, dateOfBirth: string | null } | null, phoneNumberParts: { countryCode: string | null, phoneNumber: string | null } | null } | null };

/**
 * The type permits leaving out either value; that both or neither are filled is enforced by the
 * form's schema, not here.
 */
export type UpdateSecondContactMutationVariables = Exact<{
  name?: string | null | undefined;
  passphrase?: string | null | undefined;
}>;


/**
 * A null `updateCustomer` means no customer came back, whereas a null `secondContact` inside it
 * means the customer has no such contact. `useSecondContact` treats the first as a failure and
 * checks the second against the submitted name.
 */
export type UpdateSecondContactMutation = { updateCustomer: { id: string | null, secondContact: { name: string | null, passphrase: string | null } | null } | null };


/**
 * An already parsed query, so nothing has to parse GraphQL text at run time. The cast through
 * `unknown` turns off any comparison between this tree and the types above, so a changed selection
 * needs changed types as well.
 */
export const CloseIdentityLoyaltyAccountDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"closeIdentityLoyaltyAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"closeIdentityLoyaltyAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<CloseIdentityLoyaltyAccountMutation, CloseIdentityLoyaltyAccountMutationVariables>;
/**
 * The field has no selection set because it returns a scalar. The operation's name in capitals is
 * what the server receives.
 */
export const DeletecustomerDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DELETECUSTOMER"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteCustomer"}}]}}]} as unknown as DocumentNode<DeletecustomerMutation, DeletecustomerMutationVariables>;
/**
 * The variable is declared as `String!` and passed to the argument of the same name, so a request
 * without a card reference fails validation at the server.
 */
export const DeleteIdentitySavedCardDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteIdentitySavedCard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"cardReference"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteIdentitySavedCard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"cardReference"},"value":{"kind":"Variable","name":{"kind":"Name","value":"cardReference"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}}]} as unknown as DocumentNode<DeleteIdentitySavedCardMutation, DeleteIdentitySavedCardMutationVariables>;
/**
 * The operation is named `rewardsOptOut` but selects `identityRewardsOptOut`, and the answer is
 * keyed by the latter.
 */
export const RewardsOptOutDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"rewardsOptOut"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"identityRewardsOptOut"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}}]} as unknown as DocumentNode<RewardsOptOutMutation, RewardsOptOutMutationVariables>;
/**
 * Gathers the flat variables into one `customer` argument: names and phone number directly, the
 * address parts under `address`, nationality and date of birth under `profile`. Those two objects
 * are written into the document, so they are sent even when none of their variables are given.
 * With only `firstName` "Ann" and `city` "York", the server gets `firstName`, an `address` holding
 * just the city, and an empty `profile`.
 */
export const UpdateCustomerDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateCustomer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"firstName"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"lastName"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"nationality"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"dateOfBirth"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"street"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"city"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"postCode"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"country"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateCustomer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"customer"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"firstName"},"value":{"kind":"Variable","name":{"kind":"Name","value":"firstName"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"lastName"},"value":{"kind":"Variable","name":{"kind":"Name","value":"lastName"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"phoneNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"phoneNumber"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"address"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"street"},"value":{"kind":"Variable","name":{"kind":"Name","value":"street"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"city"},"value":{"kind":"Variable","name":{"kind":"Name","value":"city"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"postCode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"postCode"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"country"},"value":{"kind":"Variable","name":{"kind":"Name","value":"country"}}}]}},{"kind":"ObjectField","name":{"kind":"Name","value":"profile"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"nationality"},"value":{"kind":"Variable","name":{"kind":"Name","value":"nationality"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"dateOfBirth"},"value":{"kind":"Variable","name":{"kind":"Name","value":"dateOfBirth"}}}]}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumber"}},{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"street"}},{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"postCode"}},{"kind":"Field","name":{"kind":"Name","value":"country"}}]}},{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"nationality"}},{"kind":"Field","name":{"kind":"Name","value":"dateOfBirth"}}]}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumberParts"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"countryCode"}},{"kind":"Field","name":{"kind":"Name","value":"phoneNumber"}}]}}]}}]}}]} as unknown as DocumentNode<UpdateCustomerMutation, UpdateCustomerMutationVariables>;
/**
 * Calls the same `updateCustomer` field as the document above, but sends only `secondContact` and
 * asks back only that and the id, so the answer can't refresh names or address. Clearing the form
 * sends the object with two empty strings, not a null contact.
 */
export const UpdateSecondContactDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateSecondContact"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"passphrase"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateCustomer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"customer"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"secondContact"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"passphrase"},"value":{"kind":"Variable","name":{"kind":"Name","value":"passphrase"}}}]}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"secondContact"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"passphrase"}}]}}]}}]}}]} as unknown as DocumentNode<UpdateSecondContactMutation, UpdateSecondContactMutationVariables>;
