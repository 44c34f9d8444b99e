import type { Region } from '../../services/contacts/AddressBookApi';
import { listOf, textOf } from './shapes';

/** The option for "any place" on a level. */
const ANY = '不限';

/**
 * The parts of what an address control holds: the regions chosen, then the detail typed. A way that ends early is
 * followed by the detail at once, so only the regions tell the two apart.
 */
export function placeOf(held: unknown, regions: Region[] = []) {
  const texts = listOf(held).map(textOf);
  const names: string[] = [];
  let level: Region[] | undefined = regions;
  for (const text of texts.slice(0, 3)) {
    const region: Region | undefined = level?.find(({ value }) => value === text);
    const isPlace = !text || text === ANY || region || !regions.length;
    if (!isPlace) break;
    names.push(text === ANY ? '' : text);
    level = region?.children;
  }
  const [province = '', city = '', prefecture = ''] = names;
  return { province, city, prefecture, detailLocal: texts[names.length] ?? '' };
}
