import type { ScreenProps } from '../../../../navigation/routeTypes';
import { showLoading } from '../../../../ui/loading/loading';
import { addMembers, askManagers, createGroup, openNewChat } from './bringTogether';
import type { SelectContactStore } from './SelectContactStore';

type Navigation = ScreenProps['navigation'];

async function loading<Result>(text: string, work: Promise<Result>) {
  const removeToast = showLoading(text);
  return work.finally(removeToast);
}

/** Back to the screen that opened the picker. */
function closePicker(navigation: Navigation) {
  const { routes } = navigation.getState();
  const first = routes.findLastIndex(({ name }) => name === 'SelectContactsScreen');
  if (first > 0) navigation.pop(routes.length - first);
}

/** Makes a chat of those who were picked, or brings them into the one that the picker was opened for. */
export const confirmSelection = (selection: SelectContactStore, navigation: Navigation) =>
  selection.confirm(async () => {
    const { conversation, newPeople, otherPeople } = selection;
    if (!conversation) return openNewChat(newPeople, navigation);
    if (!conversation.isGroup) return openNewChat(otherPeople, navigation, createGroup);
    if (conversation.needVerify) await askManagers(conversation, selection);
    else await loading('正在添加', addMembers(conversation, newPeople));
    closePicker(navigation);
  });
