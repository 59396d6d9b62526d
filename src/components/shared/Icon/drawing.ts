/**
 * One icon on a grid of 24 by 24, with 2 free on each side. Every part is path data; a filled icon
 * is the shape of its outlined twin with the details cut out, so that it shows on any ground.
 */
export type IconDrawing = {
  /** Lines of `weight`, with round ends and joins. */
  line?: string;
  /** A filled shape; its edge is drawn with the same line, so it is as large as the outline. */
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
