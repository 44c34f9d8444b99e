import { pinyin } from 'pinyin-pro';

/** As one types it: without tones, and v for ü. Whatever is no Chinese character stands for itself. */
const syllablesOf = (name: string) => pinyin(name, { type: 'array', toneType: 'none', surname: 'head', v: true });

const join = (syllables: string[]) =>
  syllables
    .join('')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');

/** What else a name can be found by: 王静 by wangjing and by wj. */
export function spell(name: string) {
  const syllables = syllablesOf(name);
  return { lowerPinyin: join(syllables), firstLetter: join(syllables.map(([first]) => first)) };
}

/** The letter that a name stands under in a list. */
export const initialOf = (name: string) => [...(syllablesOf(name).at(0) ?? '')].at(0)?.toUpperCase() ?? '';
