import { ResetCodeStore } from './ResetCodeStore';

export class ForgetPasswordStore extends ResetCodeStore {
  onNextStep = async () => {
    if (this.check()) await this.verify('ResetPasswordScreen');
  };
}
