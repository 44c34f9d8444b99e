import dayjs from 'dayjs';
import { isLost } from '../../services/http/refusal';
import { currentLogin, perLogin } from '../../services/session/login';
import { StorageHelper } from '../../services/session/StorageHelper';
import { ModalAlert } from '../dialogs/ModalAlert';

/** Something that must not be made twice. */
export interface Once {
  /** Names the thing and whom it concerns, such as "order" and the student's id. */
  subject: string;
  /** Opens the page that shows whether it is there. It must open above the form, so that nothing typed is lost by looking. */
  look?: () => void;
}

/** In milliseconds. After these days nobody sends the same again. */
const FRESH = 3 * 24 * 60 * 60_000;

/** When the last try was sent, for each subject whose reply got lost. Only the user can find out whether it was taken. */
const kept = perLogin(() => new Map<string, number>());

function doubts() {
  const all = kept();
  for (const [subject, sentAt] of all) if (!(Date.now() - sentAt < FRESH)) all.delete(subject);
  return all;
}

/** Outlives a logout, and belongs to one person. */
const keyOfUser = () => `unanswered-${userInfo?.userId}`;

const store = (all = doubts()) => void StorageHelper.set(keyOfUser(), Object.fromEntries(all));

/** People start the app anew when nothing works, and phones end it while it waits for an answer. Runs at the start of a session. */
export async function recallDoubts() {
  const own = kept();
  for (const [subject, sentAt] of Object.entries((await StorageHelper.get<Record<string, number>>(keyOfUser())) ?? {}))
    own.set(subject, sentAt);
}

/** Without a subject: whether anything is in doubt. */
export const isInDoubt = (subject?: string) => (subject === undefined ? doubts().size > 0 : doubts().has(subject));

/**
 * Asks before a second try, if nobody knows about the first one. Resolves with whether it may be sent. Whoever has looked or cancelled is asked
 * again: what they wanted to see may not have loaded, either.
 */
export const mayBeSent = ({ subject, look }: Once) =>
  new Promise<boolean>((resolve) => {
    const doubt = doubts().get(subject);
    if (!doubt) return resolve(true);
    const sentAt = dayjs(doubt);
    const time = sentAt.format(sentAt.isSame(dayjs(), 'day') ? 'HH:mm' : 'MM/DD HH:mm');
    ModalAlert({
      content: `上次提交（${time}）没有收到答复，可能已经成功。如果是同样的内容，请先${look ? '查看' : '确认没有成功'}，以免重复`,
      confirmStr: '再次提交',
      onPress: () => resolve(true),
      cancelOnPress: () => resolve(false),
      third: look && {
        text: '去查看',
        onPress() {
          resolve(false);
          look();
        },
      },
    });
  });

/** Notes when the reply gets lost. A try that fails otherwise says nothing about an earlier one. */
export async function followed({ subject }: Once, work: () => Promise<unknown>) {
  const [own, login, sentAt] = [doubts(), currentLogin(), Date.now()];
  let doubt = own.get(subject);
  store(new Map(own).set(subject, sentAt));
  try {
    await work();
    doubt = undefined;
  } catch (error) {
    if (isLost(error)) doubt = sentAt;
    throw error;
  } finally {
    // A session that began anew meanwhile has recalled it.
    own.delete(subject);
    if (doubt) own.set(subject, doubt);
    if (!login.isOver) store();
  }
}
