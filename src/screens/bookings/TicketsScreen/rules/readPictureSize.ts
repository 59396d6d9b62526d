type PictureSize = { width: number; height: number };

const SIGNATURE = '\u0089PNG';
/** The signature, the name of the first block, width and height: 24 bytes. */
const HEADER_LENGTH = 32;
const WIDTH_AT = 16;
const HEIGHT_AT = 20;

/**
 * Reads the size of a PNG, so that nothing moves when it is drawn. Undefined for a damaged picture.
 */
export function readPictureSize(base64: string): PictureSize | undefined {
  const header = decode(base64.slice(0, HEADER_LENGTH));
  if (!header.startsWith(SIGNATURE)) return undefined;
  const width = readNumber(header, WIDTH_AT);
  const height = readNumber(header, HEIGHT_AT);
  return width > 0 && height > 0 ? { width, height } : undefined;
}

function decode(base64: string): string {
  try {
    return atob(base64);
  } catch {
    return '';
  }
}

const readNumber = (bytes: string, start: number) =>
  [0, 1, 2, 3].reduce((sum, byte) => sum * 256 + bytes.charCodeAt(start + byte), 0);
