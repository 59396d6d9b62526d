/** The SHA-256 hash of a text, in lower-case hexadecimal. */
export type Sha256 = (text: string) => Promise<string>;
