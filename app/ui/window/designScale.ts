/** The design drawings are this many pixels wide. */
export const DESIGN_WIDTH = 720;

/** Converts a length in the drawings into points of this phone. */
export const designScale = (px: number) => (px / DESIGN_WIDTH) * windowWidth;
