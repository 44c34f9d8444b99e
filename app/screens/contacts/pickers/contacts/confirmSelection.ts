import type { ScreenProps } from '../../../../navigation/routeTypes';
import { attempt } from '../../../../ui/loading/attempt';
import { addMembers, askManagers, createGroup, openNewChat } from './bringTogether';
import type { SelectContactStore } from './SelectContactStore';

type Navigation = ScreenProps['navigation'];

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
    else if (!(await attempt('正在添加', () => addMembers(conversation, newPeople)))) return;
    closePicker(navigation);
  });
