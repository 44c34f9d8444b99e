import dayjs from 'dayjs';
import { isLost } from '../../services/http/refusal';
import { perLogin } from '../../services/session/login';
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

/** Without a subject: whether anything is in doubt. */
export const isInDoubt = (subject?: string) => (subject === undefined ? doubts().size > 0 : doubts().has(subject));

/** Asks before a second try, if nobody knows about the first one. Resolves with whether it may be sent. */
export const mayBeSent = ({ subject, look }: Once) =>
  new Promise<boolean>((resolve) => {
    const sentAt = doubts().get(subject);
    if (!sentAt) return resolve(true);
    ModalAlert({
      content: `上次提交（${dayjs(sentAt).format('HH:mm')}）没有收到答复，可能已经成功。请先查看，确认没有后再提交`,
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
  const own = doubts();
  own.delete(subject);
  try {
    await work();
  } catch (error) {
    if (isLost(error)) own.set(subject, Date.now());
    throw error;
  }
}
