import { ResetCodeStore } from './ResetCodeStore';

export class VerifyPhoneNumberStore extends ResetCodeStore {
  onNext = () => this.verify('ChangePasswordConfirmScreen');
}
