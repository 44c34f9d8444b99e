import type { Product, ProductSection } from '../api/Commodity';

export const HEADER_HEIGHT = 30;
export const PRODUCT_HEIGHT = 160;

/** Where a product stands in the catalogue. */
export interface IndexPath {
  row: number;
  section: number;
}

/** A section's title or one of its products, with its place in the list. */
export interface CatalogueRow extends IndexPath {
  product?: Product;
  offset: number;
  length: number;
}

/** All sections one below the other. Every place is known, however long the catalogue is. */
export function catalogueRows(sections: ProductSection[]): CatalogueRow[] {
  let offset = 0;
  const place = (length: number) => {
    offset += length;
    return { offset: offset - length, length };
  };
  return sections.flatMap(({ children }, section) => [
    { section, row: -1, ...place(HEADER_HEIGHT) },
    ...(children ?? []).map((product, row) => ({ section, row, product, ...place(PRODUCT_HEIGHT) })),
  ]);
}

export const rowAt = (rows: CatalogueRow[], offset: number) => {
  const at = rows.findIndex((row) => row.offset + row.length > offset);
  return at < 0 ? rows.length - 1 : at;
};

/** The title that was the last to stand at the top between two rows: a fast finger passes several at once. */
export function titlePassed(rows: CatalogueRow[], from: number, to: number) {
  const isTitle = ({ product }: CatalogueRow) => !product;
  return from < to ? rows.slice(from + 1, to + 1).findLast(isTitle) : rows.slice(to, from).find(isTitle);
}
