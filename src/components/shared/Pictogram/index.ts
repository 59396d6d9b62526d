export { Pictogram, type PictogramProps } from './Pictogram';
export type { PictogramName } from './pictograms';
