/** An SVG document with this view box. Ids in it need to be unique in it alone. */
export const svg = (width: number, height: number, body: string) => `<svg viewBox="0 0 ${width} ${height}" fill="none">${body}</svg>`;

/** A gradient that shapes use with `fill="url(#id)"`. It runs downwards by default. */
export function gradient(id: string, from: string, to: string, towards: 'down' | 'right' | 'across' = 'down') {
  const x2 = towards === 'down' ? 0 : 1;
  const y2 = towards === 'right' ? 0 : 1;
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;
}
