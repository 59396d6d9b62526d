/** SHA-256 in lower-case hexadecimal. */
export type Sha256 = (text: string) => Promise<string>;
