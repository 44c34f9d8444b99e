import { isAxiosError } from 'axios';
import { navigate } from '../../../navigation/NavigationService';
import { type Refusal, ResponseErrorCode } from '../../../services/http/refusal';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { run } from '../../../ui/loading/attempt';
import { showLoading } from '../../../ui/loading/loading';
import { SessionService } from '../SessionService';

/** Whether the platform refused the login. Its reason has been shown already. */
const isRefused = (error: unknown) => isAxiosError<Refusal>(error) && error.response?.data?.code === ResponseErrorCode.USER_ALERT;

/** Logs in with the given request, and opens the app. */
export const logIn = (request: () => Promise<unknown>, retry: () => void) =>
  run(
    async () => {
      await SessionService.open(request);
      navigate('MainStack');
    },
    showLoading('登录中'),
    (error) => {
      if (isRefused(error)) return;
      const { name, message } = error as Error;
      ModalAlert({ title: '登录失败，请重试！', content: `[${name}][${message}]`, confirmStr: '重试', onPress: retry });
    },
  );
