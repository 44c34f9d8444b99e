import { useEffect, useState } from 'react';
import { EventType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import { PageEventType } from '../../../im/syncTypes';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { OrganisationPicker } from '../../../ui/organisations/OrganisationPicker';
import { isOrganisation, type Organisation, selectOrganisations } from './organisations';

/** Puts organisations that are not in the list yet before the others. */
const withNews = (list: Organisation[], news: Organisation[]) => [
  ...news.filter(({ id }) => list.every((organisation) => organisation.id !== id)),
  ...list,
];

const iconOf = ({ orgInfo }: Organisation) =>
  // Organisations change their picture without changing its address, so the phone must not reuse an old copy.
  orgInfo?.avator ? { uri: `${orgInfo.avator}?t=${Date.now()}` } : require('../../../images/rootArch.png');

/** The organisation whose notices are shown, and the menu of the others. */
export function HeadTitleView({ conversation }: { conversation?: Conversation }) {
  const [stored, setStored] = useState<Organisation[]>([]);

  useEffect(() => {
    const client = velkuIM.IMClient;
    const onUnreadMessagesCountUpdateListen = (conversations: Conversation[]) =>
      setStored((list) => withNews(list, conversations.filter(isOrganisation)));
    client?.on(EventType.UNREAD_MESSAGES_COUNT_UPDATE, onUnreadMessagesCountUpdateListen);
    selectOrganisations().then(
      (rows) => setStored((news) => withNews(rows, news)),
      () => {},
    );
    return () => client?.off(EventType.UNREAD_MESSAGES_COUNT_UPDATE, onUnreadMessagesCountUpdateListen);
  }, []);

  const conversationList = withNews(stored, conversation ? [conversation] : []);
  const selectTitleIndex = Math.max(
    0,
    conversationList.findIndex(({ id }) => id === conversation?.id),
  );
  const organisations = {
    currentOrgName: conversationList[selectTitleIndex]?.name,
    currentOrgIndex: selectTitleIndex,
    sortOrgs: conversationList.map((organisation) => ({ name: organisation.name, icon: iconOf(organisation) })),
  };
  const onTitleSelect = (index: number) => emitAppEvent(PageEventType.HEAD_TITLE_SELECT, { conversation: conversationList[index] });
  return <OrganisationPicker organisations={organisations} onChoose={onTitleSelect} />;
}
