/** The phone's public IP address. */
export type GetPublicAddress = () => Promise<string>;
