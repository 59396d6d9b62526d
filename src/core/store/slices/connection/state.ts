/** Online means that the gateway answers, whatever the phone says about its network. */
export type ConnectionState = { isConnected: boolean };

export const initialConnection: ConnectionState = { isConnected: true };
