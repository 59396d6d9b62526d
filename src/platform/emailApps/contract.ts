/** Lets the traveller choose one of the phone's e-mail apps. Does nothing if there is none. */
export type OpenInbox = () => Promise<void>;
