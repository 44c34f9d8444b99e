import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { smsCodes } from '../../../../sandbox/smsCodes';
import { fillForm } from '../../../forms/fillForm';
import { FormObject } from '../../../forms/FormObject';
import { notice } from '../../../services/notices/notice';
import { UserApi } from '../api';
import { ChangePasswordStore } from '../password/ChangePasswordStore';
import { ResetPasswordStore } from '../password/ResetPasswordStore';
import { ChangePhoneConfirmStore } from '../phone/ChangePhoneConfirmStore';
import { SettingInfoStore } from '../registration/SettingInfoStore';

const mockLeave = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({
  navigate: (...where: unknown[]) => mockLeave(...where),
  screenInFront: () => ({ navigate: mockLeave }),
}));
jest.mock('../SessionService', () => ({ SessionService: { logout: () => mockLeave() } }));

const OWN = '13800138004';
const NEW = '13900139004';
const old = 'Teacher123';
const password = 'Second123';
let sandbox: ReturnType<typeof connectSandbox>;

function codeFor(phone: string, purpose: Parameters<typeof UserApi.getVerifyCode>[1]) {
  const { send, sent } = smsCodes(sandbox.world);
  send(phone, purpose);
  return sent[0].code;
}

const filled = <Store extends { onFormRef: (form: FormObject) => void }>(store: Store, values: object) => {
  store.onFormRef(fillForm(new FormObject(), values));
  return store;
};

beforeEach(async () => {
  sandbox = connectSandbox();
  await sandbox.signIn(4);
  jest.clearAllMocks();
});

test.each([
  [
    'a new password',
    'user/resetpwd',
    () => filled(new ChangePasswordStore(), { password: old, newPassword: password, newPasswordConfirm: password }).onNextStep,
    [OWN, password],
  ],
  [
    'a password in place of a forgotten one',
    'user/password',
    () => filled(new ResetPasswordStore(OWN, codeFor(OWN, 'resetPwd')), { password }).onNextStep,
    [OWN, password],
  ],
  [
    'a registration',
    'user/registration',
    () => filled(new SettingInfoStore(NEW, codeFor(NEW, 'registration')), { username: '江小白', password }).goToMain,
    [NEW, password],
  ],
  [
    'a new phone number',
    'user/reset-phone',
    () => filled(new ChangePhoneConfirmStore(old), { phoneNumber: NEW, codeNumber: codeFor(NEW, 'resetPhone') }).onConfirm,
    [NEW, old],
  ],
])('%s that has arrived is not refused when it is sent again after a lost reply', async (_, path, open, login) => {
  const submit = open();
  const mend = breakLink(path, 'after', true);
  await submit();
  expect(mockLeave).not.toHaveBeenCalled();
  mend();
  jest.mocked(notice.text).mockClear();
  await submit();
  expect(notice.text).not.toHaveBeenCalled();
  expect(mockLeave).toHaveBeenCalledTimes(1);
  await UserApi.tryLogin(login[0], login[1]);
});
