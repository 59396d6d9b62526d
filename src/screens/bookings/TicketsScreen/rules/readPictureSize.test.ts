/*
 * Creates a real barcode and compares the size found with the numbers in its header, then checks
 * that unusable texts give undefined instead of an error.
 */
import { toBuffer } from 'bwip-js/node';

import { readPictureSize } from './readPictureSize';

test('reads the size of a picture before it is drawn', async () => {
  const picture = await toBuffer({ bcid: 'azteccode', text: 'NWTC42', scale: 3 });
  const size = readPictureSize(picture.toString('base64'));
  expect(size).toEqual({ width: picture.readUInt32BE(16), height: picture.readUInt32BE(20) });
});

test.each(['', 'not a picture!', 'iVBORw0KGgo='])('"%s" has none', text => {
  expect(readPictureSize(text)).toBeUndefined();
});
