import { SentOnce } from '../../../services/http/SentOnce';
import { UserApi } from '../api';

interface Login {
  phone: string;
  password: string;
}

/**
 * Sends what changes how somebody logs in, such as a new password. A code or an old password cannot be used a second time, so after a lost
 * reply a login that works says that the change has arrived.
 */
export function changingLogin<Change extends Login>(submit: (change: Change) => Promise<unknown>) {
  const sending: SentOnce<Change, object> = new SentOnce<Change, object>({
    submit,
    async list({ phone, password }) {
      if (!sending.isInDoubt) return [];
      await UserApi.tryLogin(phone, password);
      return [{}];
    },
    isSame: () => true,
  });
  return sending;
}

/** Sets a new password with a code that was sent to the phone. */
export const resettingPassword = () =>
  changingLogin(({ phone, code, password }: Login & { code: string }) => UserApi.resetPassword(phone, code, password));
