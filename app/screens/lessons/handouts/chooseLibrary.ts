import { notice } from '../../../services/notices/notice';
import { ChoiceAlert } from '../../../ui/dialogs/ChoiceAlert';

const libraries = [
  { id: '0', name: '资料库', route: 'LibraryScreen' },
  { id: '1', name: '个人库', route: 'PersonalLibraryScreen' },
] as const;

/** Asks which library a handout shall come from. */
export const chooseLibrary = (onChosen: (route: (typeof libraries)[number]['route']) => void) =>
  ChoiceAlert({
    title: '请选择：',
    // Copies, because the dialog marks the chosen one in its data.
    data: libraries.map((library) => ({ ...library })),
    onPress: (chosen) => (chosen ? onChosen(chosen.route) : notice.text('请选择库类型')),
  });
