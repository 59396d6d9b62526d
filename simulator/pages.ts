import { existsSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';
import ts from 'typescript';

import { notFound } from './exchange';
import type { Answer } from './exchange';

const FOLDER = join(__dirname, 'pages');

/** Browsers can't run TypeScript, so each module is translated when it is first requested. */
const translated = new Map<string, string>();

function translate(file: string): string {
  const known = translated.get(file);
  if (known !== undefined) return known;
  const { outputText } = ts.transpileModule(readFileSync(file, 'utf8'), {
    compilerOptions: { target: ts.ScriptTarget.ES2022, module: ts.ModuleKind.ESNext },
  });
  translated.set(file, outputText);
  return outputText;
}

/** JSON for use inside a script element, where "<" could end the element. */
export const writeValue = (value: unknown): string =>
  JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * An inline script with a module, which runs before the rest of the document. The module declares
 * the values that are passed here.
 */
export function writeScript(module: string, values: Record<string, unknown> = {}): string {
  const code = translate(join(FOLDER, `${module}.ts`)).replace('export {};', '');
  const given = Object.values(values).map(writeValue).join(', ');
  return `<script>((${Object.keys(values).join(', ')}) => {\n${code}})(${given});</script>`;
}

const script = (body: string): Answer => ({
  headers: { 'Content-Type': 'text/javascript; charset=utf-8' },
  body,
});

/** A file from the folder `pages`. Modules are requested without an extension. */
export function answerPage(path: string): Answer {
  const file = join(FOLDER, normalize(`/${path || 'recorder/index.html'}`));
  if (existsSync(`${file}.ts`)) return script(translate(`${file}.ts`));
  if (file.endsWith('.html') && existsSync(file)) return text(file, 'text/html');
  if (file.endsWith('.css') && existsSync(file)) return text(file, 'text/css');
  return notFound;
}

const text = (file: string, type: string): Answer => ({
  headers: { 'Content-Type': `${type}; charset=utf-8` },
  body: readFileSync(file, 'utf8'),
});

/** The script at the start of the app's page, with its settings. */
export function answerAppScript(settings: object): Answer {
  const code = translate(join(FOLDER, 'app.ts'));
  return script(`window.__simulator = ${JSON.stringify(settings)};\n${code}`);
}
