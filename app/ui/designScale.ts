/** Width of the drawings that the app is designed in. */
export const DESIGN_WIDTH = 720;

/** A length of those drawings in points of this phone. */
export const designScale = (px: number) => (px / DESIGN_WIDTH) * windowWidth;
