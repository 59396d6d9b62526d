import { storage } from '../storage';

/** A browser has no folders for an app: documents lie beside its other entries, a character for each byte. */
const entryOf = (path: string) => `document:${path}`;

export async function readDocument(path: string): Promise<Uint8Array | undefined> {
  const text = await storage.getItem(entryOf(path));
  return text ? Uint8Array.from(text, byte => byte.charCodeAt(0)) : undefined;
}

export async function writeDocument(path: string, content: Uint8Array): Promise<void> {
  const text = Array.from(content, byte => String.fromCharCode(byte)).join('');
  await storage.setItem(entryOf(path), text);
}

export const removeDocument = (path: string) => storage.setItem(entryOf(path), '');
