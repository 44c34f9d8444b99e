import { isLost, isRefused, ToldAlready } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { UserApi } from '../api';

interface Login {
  phone: string;
  password: string;
}

const canLogIn = ({ phone, password }: Login) =>
  UserApi.tryLogin(phone, password).then(
    () => true,
    (error) => {
      if (isRefused(error)) return false;
      throw error;
    },
  );

/**
 * Makes what sends a change of how somebody logs in, such as a new password. A code or an old password cannot be used a second time, so after
 * a lost reply a login that works says that the change has arrived. If it was corrected since, `goOn` is called with what was sent first.
 */
export function changingLogin<Change extends Login>(submit: (change: Change) => Promise<unknown>) {
  let lost: Change | undefined;
  return async (change: Change, goOn: (first: Change) => void) => {
    if (lost && (await canLogIn(lost))) {
      const first = lost;
      lost = undefined;
      if (first.phone === change.phone && first.password === change.password) return;
      notice.text('上次提交的内容已生效，这次的修改没有提交');
      goOn(first);
      throw new ToldAlready();
    }
    lost = undefined;
    try {
      await submit(change);
    } catch (error) {
      if (isLost(error)) lost = change;
      throw error;
    }
  };
}

/** Sets a new password with a code that was sent to the phone. */
export const resettingPassword = () =>
  changingLogin(({ phone, code, password }: Login & { code: string }) => UserApi.resetPassword(phone, code, password));
