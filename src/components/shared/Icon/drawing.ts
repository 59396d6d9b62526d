/**
 * An icon on a 24 x 24 grid with a margin of 2. Every part is SVG path data. A filled icon has the
 * shape of its outlined version with the details cut out, so that it works on any background.
 */
export type IconDrawing = {
  /** Lines of the given `weight`, with round ends and joins. */
  line?: string;
  /** A filled shape. Its edge has a line too, so that it is as large as the outlined icon. */
  body?: string;
  /** Lines cut out of the body. */
  cut?: string;
  /** Shapes cut out of the body. */
  hole?: string;
  weight?: number;
  cutWeight?: number;
};

export const GRID = 24;
export const LINE = 2;

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

/** A round dot as wide as the line. */
export const dot = (x: number, y: number) => `M${x} ${y}h.01`;
