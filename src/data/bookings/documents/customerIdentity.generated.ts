/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { BookingSearchType } from '@/data/schema/customerIdentity.generated';
import type { TypedDocumentNode as DocumentNode } from '@apollo/client';
/**
 * Exported as a type only, since it is imported with "import type". Code that needs the enum's
 * values at runtime has to import them from the schema.
 */
export { BookingSearchType };

/**
 * Each variable can be left out, and then the default in the document below applies: ALL, page 1
 * and size 10. An explicit null is not the same, since GraphQL uses a default only for a variable
 * that is absent.
 */
export type IdentityBookingsQueryVariables = Exact<{
  bookingSearchType?: BookingSearchType | null | undefined;
  page?: number | null | undefined;
  size?: number | null | undefined;
}>;


/**
 * Null is possible at each level: the whole answer, the pagination, the list and a single entry in
 * it. An entry that is there has both texts.
 */
export type IdentityBookingsQuery = { identityBookings: { pagination: { currentPage: number, totalItems: number, totalPages: number } | null, items: Array<{ lastName: string, pnr: string } | null> | null } | null };


/**
 * The query in parsed form, so nothing has to be parsed at runtime. The schema's field is called
 * "reference", and the alias renames it to "pnr" in the result. The cast goes through unknown, so
 * the compiler doesn't compare the document with the two types: a field changed in only one of
 * them goes unnoticed until runtime.
 */
export const IdentityBookingsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"identityBookings"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"bookingSearchType"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"BookingSearchType"}},"defaultValue":{"kind":"EnumValue","value":"ALL"}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"page"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}},"defaultValue":{"kind":"IntValue","value":"1"}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"size"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}},"defaultValue":{"kind":"IntValue","value":"10"}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"identityBookings"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"bookingSearchType"},"value":{"kind":"Variable","name":{"kind":"Name","value":"bookingSearchType"}}},{"kind":"Argument","name":{"kind":"Name","value":"page"},"value":{"kind":"Variable","name":{"kind":"Name","value":"page"}}},{"kind":"Argument","name":{"kind":"Name","value":"size"},"value":{"kind":"Variable","name":{"kind":"Name","value":"size"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"pagination"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"currentPage"}},{"kind":"Field","name":{"kind":"Name","value":"totalItems"}},{"kind":"Field","name":{"kind":"Name","value":"totalPages"}}]}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"pnr"},"name":{"kind":"Name","value":"reference"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}}]}}]}}]}}]} as unknown as DocumentNode<IdentityBookingsQuery, IdentityBookingsQueryVariables>;
