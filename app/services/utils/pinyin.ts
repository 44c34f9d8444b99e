import { pinyin } from 'pinyin-pro';

/** Converts Chinese characters to pinyin as it is typed: without tones, and with v for ü. Other characters stay as they are. */
const syllablesOf = (name: string) => pinyin(name, { type: 'array', toneType: 'none', surname: 'head', v: true });

const join = (syllables: string[]) =>
  syllables
    .join('')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');

/** The pinyin by which a name can be found: wangjing and wj for 王静. */
export function spell(name: string) {
  const syllables = syllablesOf(name);
  return { lowerPinyin: join(syllables), firstLetter: join(syllables.map(([first]) => first)) };
}

/** The letter under which a list sorts a name. */
export const initialOf = (name: string) => [...(syllablesOf(name).at(0) ?? '')].at(0)?.toUpperCase() ?? '';
