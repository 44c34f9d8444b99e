import dayjs from 'dayjs';
import { isLost } from '../../services/http/refusal';
import { currentLogin, perLogin } from '../../services/session/login';
import { StorageHelper } from '../../services/session/StorageHelper';
import { UNANSWERED } from '../../services/session/TenantEnv';
import { ModalAlert } from '../dialogs/ModalAlert';

/** Something that must not be made twice. */
export interface Once {
  /** Names the thing and whom it concerns, such as "order" and the student's id. */
  subject: string;
  /** Opens the page that shows whether it is there. It must open above the form, so that nothing typed is lost by looking. */
  look?: () => void;
}

/** When the last try was sent, for each subject whose reply got lost. Only the user can find out whether it was taken. */
const doubts = perLogin(() => new Map<string, number>());

const store = (all: Map<string, number>) => void StorageHelper.set(UNANSWERED, Object.fromEntries(all));

/** People start the app anew when nothing works, and phones end it while it waits for an answer. Runs at the start of a session. */
export async function recallDoubts() {
  const own = doubts();
  for (const [subject, sentAt] of Object.entries((await StorageHelper.get<Record<string, number>>(UNANSWERED)) ?? {}))
    own.set(subject, sentAt);
}

/** Without a subject: whether anything is in doubt. */
export const isInDoubt = (subject?: string) => (subject === undefined ? doubts().size > 0 : doubts().has(subject));

/** Asks before a second try, if nobody knows about the first one. Resolves with whether it may be sent. */
export const mayBeSent = ({ subject, look }: Once) =>
  new Promise<boolean>((resolve) => {
    const sentAt = doubts().get(subject);
    if (!sentAt) return resolve(true);
    const isToday = dayjs(sentAt).isSame(dayjs(), 'day');
    ModalAlert({
      content: `上次提交（${dayjs(sentAt).format(isToday ? 'HH:mm' : 'MM/DD HH:mm')}）没有收到答复，可能已经成功。请先查看，确认没有后再提交`,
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

/** Notes when the reply gets lost. */
export async function followed({ subject }: Once, work: () => Promise<unknown>) {
  const [own, login, sentAt] = [doubts(), currentLogin(), Date.now()];
  own.delete(subject);
  store(new Map(own).set(subject, sentAt));
  let isUnknown = false;
  try {
    await work();
  } catch (error) {
    isUnknown = isLost(error);
    throw error;
  } finally {
    // A session that began anew meanwhile has recalled it.
    own.delete(subject);
    if (isUnknown) own.set(subject, sentAt);
    if (!login.isOver) store(own);
  }
}
