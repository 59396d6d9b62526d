import { storage } from '../storage';

/**
 * Browsers have no file system for the app, so documents are stored as text, one character per
 * byte.
 */
const entryOf = (path: string) => `document:${path}`;

export async function readDocument(path: string): Promise<Uint8Array | undefined> {
  const text = await storage.getItem(entryOf(path));
  return text ? Uint8Array.from(text, byte => byte.charCodeAt(0)) : undefined;
}

export async function writeDocument(path: string, content: Uint8Array): Promise<void> {
  const text = Array.from(content, byte => String.fromCharCode(byte)).join('');
  await storage.setItems({ [entryOf(path)]: text });
}

export const removeDocument = (path: string) => storage.setItems({ [entryOf(path)]: '' });
