/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
/**
 * Both names are required. The save sends an infant only if neither is empty, and null otherwise.
 */
export type InputInfant = {
  firstName: string;
  lastName: string;
};

/**
 * Only `id` is required. The save fills in the other fields each time, so an email that was left
 * blank goes out as an empty string.
 */
export type InputPassengerContactDetails = {
  email?: string | null | undefined;
  id: string;
  infant?: InputInfant | null | undefined;
  /** Dial code with its plus sign, followed by the number. Empty for none. */
  phoneNumber?: string | null | undefined;
};

/**
 * `reference` is the booking's `pnr`, and `passengerId` is the passenger's `id`, not the `uuid`
 * that the travel document service gets.
 */
export type DeleteInfantMutationVariables = Exact<{
  reference: string;
  passengerId: string;
}>;


/**
 * The result can be null without a type error, and the save doesn't look at it.
 */
export type DeleteInfantMutation = { deleteInfant: { reference: string } | null };

/**
 * GraphQL accepts a single value where a list is expected, hence the union. The save sends a list
 * with one passenger.
 */
export type UpdatePassengersAdditionalDetailsMutationVariables = Exact<{
  bookingReference: string;
  passengers: Array<InputPassengerContactDetails> | InputPassengerContactDetails;
}>;


/**
 * Has no phone number, because the mutation doesn't select it, so the answer can't confirm which
 * number was recorded. Names can be null here, though an infant's are required in the input.
 */
export type UpdatePassengersAdditionalDetailsMutation = { updatePassengersAdditionalDetails: { reference: string, passengers: Array<{ id: string, firstName: string | null, lastName: string | null, email: string | null, infant: { firstName: string | null, lastName: string | null } | null }> | null } | null };


/**
 * The parsed form of `mutation deleteInfant($reference: String!, $passengerId: String!)`. The
 * variable `reference` is passed on as the argument `bookingReference`, so the two names must not
 * be mixed up. The cast through `unknown` turns off the compiler's comparison: if the selection or
 * the variables change, the types above have to change with them.
 */
export const DeleteInfantDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteInfant"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"reference"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"passengerId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteInfant"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"bookingReference"},"value":{"kind":"Variable","name":{"kind":"Name","value":"reference"}}},{"kind":"Argument","name":{"kind":"Name","value":"passengerId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"passengerId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reference"}}]}}]}}]} as unknown as DocumentNode<DeleteInfantMutation, DeleteInfantMutationVariables>;
/**
 * Declares `$passengers` as `[InputPassengerContactDetails!]!`, so neither the list nor an entry
 * may be null. The fields selected here have to match the result type above, since the cast hides
 * a difference.
 */
export const UpdatePassengersAdditionalDetailsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updatePassengersAdditionalDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"bookingReference"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"passengers"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"InputPassengerContactDetails"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updatePassengersAdditionalDetails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"bookingReference"},"value":{"kind":"Variable","name":{"kind":"Name","value":"bookingReference"}}},{"kind":"Argument","name":{"kind":"Name","value":"passengers"},"value":{"kind":"Variable","name":{"kind":"Name","value":"passengers"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reference"}},{"kind":"Field","name":{"kind":"Name","value":"passengers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"infant"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}}]}}]}}]}}]}}]} as unknown as DocumentNode<UpdatePassengersAdditionalDetailsMutation, UpdatePassengersAdditionalDetailsMutationVariables>;
