/** The height of the slanted edge below the club's headers. */
export const EDGE_HEIGHT = 60;
