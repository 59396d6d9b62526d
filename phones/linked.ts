import { readdirSync, readFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';

import { findExpoFolders, findPackages } from '../scripts/linking';

export type Platform = 'android' | 'ios';

/** The native modules in a phone's app, by name. All others are missing there. */
export interface Linked {
  /** With their declarations. Older packages have none. */
  reactNative: Map<string, string>;
  expo: Set<string>;
}

const root = resolve(__dirname, '..');

const NATIVE_FILE = { android: /\.(kt|java)$/, ios: /\.(mm?|swift)$/ };

/** `Native….ts` or `.js`: what a native module looks like from JavaScript. */
const DECLARATION = /(^|[\\/])Native\w+\.[jt]sx?$/;

/** The texts of all matching files in these folders, by path. */
const readAll = (folders: string[], name: RegExp): [file: string, text: string][] =>
  [...new Set(folders)].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => name.test(file) && !/node_modules|example|\btest/i.test(file))
      .map((file): [string, string] => [file, readFileSync(join(folder, file), 'utf8')]),
  );

const findAll = (files: [string, string][], pattern: RegExp): Set<string> =>
  new Set(
    files.flatMap(([, text]) => Array.from(text.matchAll(pattern), ([, found = '']) => found)),
  );

/** Reads the source of all packages that are linked with the build settings of this process. */
export async function findLinked(platform: Platform): Promise<Linked> {
  const [packages, expoFolders] = await Promise.all([
    findPackages(root, platform),
    findExpoFolders(root, platform),
  ]);
  const folders = Object.values(packages).map(({ root: folder }) => folder);
  folders.push(join(root, 'node_modules/react-native'));
  const native = readAll(folders, NATIVE_FILE[platform]);

  const implemented = findAll(native, /\b(Native\w+?)Spec(?:JSI)?\b/g);
  const reactNative = new Map(
    readAll(folders, DECLARATION)
      .filter(([file]) => implemented.has(basename(file).replace(/\..*/, '')))
      .flatMap(([, text]) =>
        Array.from(
          text.matchAll(/TurboModuleRegistry\s*\.get\w*(?:<[^(]*>)?\(\s*['"](\w+)/g),
          ([, name = '']): [string, string] => [name, text],
        ),
      ),
  );
  const undeclared = /(?:\bMODULE_NAME: String = "|RCT_EXTERN_MODULE\()(\w+)/g;
  for (const name of findAll(native, undeclared)) reactNative.set(name, '');

  const expo = readAll(expoFolders, NATIVE_FILE[platform]);
  return { reactNative, expo: findAll(expo, /\bName\("(\w+)"/g) };
}
