/** One illustration on a grid of 64 by 64, drawn in this order. */
export type PictogramDrawing = {
  surface: string;
  /** The one spot of yellow. */
  accent: string;
  line: string;
};

export const PICTOGRAM_GRID = 64;
export const PICTOGRAM_LINE = 2.5;
