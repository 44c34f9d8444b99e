/**
 * Splits a text into what people see as its characters. A flag is two code points, and a family up to seven; the script engine of phones has
 * no `Intl.Segmenter`.
 */
export const characters = (text: string) =>
  text.match(/(?:[\u{1F1E6}-\u{1F1FF}]{2}|.)(?:\u200D.|[\u0300-\u036F\u20E3\uFE00-\uFE0F\u{1F3FB}-\u{1F3FF}\u{E0020}-\u{E007F}])*/gsu) ??
  [];
