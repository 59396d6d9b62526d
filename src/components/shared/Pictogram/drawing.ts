/** An illustration on a 64 x 64 grid. The parts are drawn in this order. */
export type PictogramDrawing = {
  surface: string;
  /** The single yellow detail. */
  accent: string;
  line: string;
};

export const PICTOGRAM_GRID = 64;
export const PICTOGRAM_LINE = 2.5;
