/** The address under which the internet sees this phone. */
export type GetPublicAddress = () => Promise<string>;
