import { area, disc, leaf } from './shapes';
import { bushes } from './town';

/**
 * An attraction without a sky, for a coloured tile. It stands on the tile's bottom edge, and the
 * ground fades out on the left, where the text begins.
 */
export const drawTile = (attraction: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="176" viewBox="0 0 160 176">
<g transform="translate(82 168) scale(0.78 -0.78)">
${disc(6, 96, 88, '#FFFFFF1F')}${disc(6, 96, 66, '#FFFFFF1F')}
${attraction}
${bushes(-92, -40, 11, leaf.lit)}${bushes(46, 110, 11, leaf.lit)}
${area('M-103 -12C-102 -2 -97 2 -86 2C-50 7 50 7 104 2V-12Z', leaf.lit)}
</g>
</svg>`;
