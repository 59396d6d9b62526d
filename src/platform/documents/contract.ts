/** What is known of a document before it is fetched. */
export type DocumentSource = {
  address: string;
  headers?: Record<string, string>;
  /** The first characters of every document of its kind; an error page has others. */
  beginsWith: string;
};

/** Documents that outlive the app's runs and open without a network. Paths look like `menus/fr/drinks.pdf`. */
export interface Documents {
  /** Makes the folder and those above it, where they are missing. */
  makeFolder: (path: string) => Promise<void>;
  exists: (path: string) => Promise<boolean>;
  /** Takes the place of an earlier copy only when it has come whole; fails otherwise. */
  download: (source: DocumentSource, path: string) => Promise<void>;
  remove: (path: string) => Promise<void>;
}
