/*
 * Downloads documents with `fetch` and stores them through `browserFiles`. The whole content is in
 * memory and checked before it is written, so a failed download leaves the earlier copy.
 */
import { readDocument, removeDocument, writeDocument } from './browserFiles';
import type { Documents } from './contract';

export const documents: Documents = {
  // Paths are just keys in the storage, so no folder is needed.
  makeFolder: async () => {},
  exists: async path => (await readDocument(path)) !== undefined,
  download: async ({ address, headers, beginsWith }, path) => {
    const answer = await fetch(address, { headers });
    if (answer.status !== 200) throw new Error(`The document came with status ${answer.status}`);
    const content = new Uint8Array(await answer.arrayBuffer());
    if (String.fromCharCode(...content.subarray(0, beginsWith.length)) !== beginsWith) {
      throw new Error('The answer is another kind of document');
    }
    await writeDocument(path, content);
  },
  remove: removeDocument,
};
