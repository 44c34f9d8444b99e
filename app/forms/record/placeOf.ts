import type { Region } from '../../services/contacts/AddressBookApi';
import { listOf, textOf } from './shapes';

/** The option for "any place" on a level. */
const ANY = '不限';

/**
 * Splits the value of an address control into the chosen regions and the typed detail. Somebody may have chosen fewer than three levels,
 * and then the detail follows earlier: only the list of regions tells which text is what.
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
