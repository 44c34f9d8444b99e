/** A whole number as it was typed or pasted, such as "1,500"; nothing where there is none. */
export function readWhole(text: string) {
  const number = Number.parseInt(text.replace(/[\s,，]/g, ''), 10);
  return Number.isNaN(number) ? undefined : number;
}
