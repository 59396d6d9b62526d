/** Lets the traveller choose among the phone's e-mail apps. Without one nothing opens. */
export type OpenInbox = () => Promise<void>;
