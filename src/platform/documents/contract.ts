/** Describes a document before it is downloaded. */
export type DocumentSource = {
  address: string;
  headers?: Record<string, string>;
  /** The first characters of every document of this type. Error pages start differently. */
  beginsWith: string;
};

/**
 * Documents that stay on the phone and can be opened offline. Paths look like
 * `menus/fr/drinks.pdf`.
 */
export interface Documents {
  /** Creates the folder and its missing parents. */
  makeFolder: (path: string) => Promise<void>;
  exists: (path: string) => Promise<boolean>;
  /** Replaces an earlier copy only after the download is complete. Rejects otherwise. */
  download: (source: DocumentSource, path: string) => Promise<void>;
  remove: (path: string) => Promise<void>;
}
