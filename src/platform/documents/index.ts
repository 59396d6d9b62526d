/*
 * Keeps documents in the app's document folder. A download goes to a file in the cache first, has
 * its beginning checked and is then moved into place, so an incomplete or wrong answer doesn't
 * touch the earlier copy.
 */
import { Directory, File, FileMode, Paths } from 'expo-file-system';

import type { Documents } from './contract';

/** Looked up each time, since an iPhone moves the app's folder with every update. */
export const findDocument = (path: string) => new File(Paths.document, path);

/**
 * Each byte becomes one character, so `length` counts bytes: for `%PDF` it is 4.
 */
function readBeginning(file: File, length: number): string {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return String.fromCharCode(...handle.readBytes(length));
  } finally {
    handle.close();
  }
}

/**
 * Numbers the files in the cache, so that simultaneous downloads don't share one.
 */
let arrivals = 0;

export const documents: Documents = {
  makeFolder: async path =>
    new Directory(Paths.document, path).create({ intermediates: true, idempotent: true }),
  exists: async path => findDocument(path).exists,
  download: async ({ address, headers, beginsWith }, path) => {
    // Android leaves an incomplete file if the connection is lost.
    arrivals += 1;
    const arriving = new File(Paths.cache, `arriving-${arrivals}`);
    try {
      // The numbers start again with each launch, so a leftover file may have to be overwritten.
      await File.downloadFileAsync(address, arriving, { headers, idempotent: true });
      if (readBeginning(arriving, beginsWith.length) !== beginsWith) {
        throw new Error('The answer is another kind of document');
      }
      await arriving.move(findDocument(path), { overwrite: true });
    } catch (error) {
      if (arriving.exists) arriving.delete();
      throw error;
    }
  },
  remove: async path => {
    const document = findDocument(path);
    if (document.exists) document.delete();
  },
};
