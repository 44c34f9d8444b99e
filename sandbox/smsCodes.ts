import type { SmsPurpose } from '../app/screens/account/api';
import { Refused } from './api/endpoint';
import { perWorld } from './world';

const LIFETIME = 10 * 60 * 1000;

interface SentCode {
  phone: string;
  purpose: SmsPurpose;
  code: string;
  sentAt: number;
}

/** Text messages that a phone would have received, newest first. A code counts for its phone and purpose alone. */
export const smsCodes = perWorld(() => {
  const sent: SentCode[] = [];
  let next = 135790;

  const check = (phone: string, purpose: SmsPurpose, code: string) => {
    const newest = sent.find((entry) => entry.phone === phone && entry.purpose === purpose);
    if (newest?.code !== code || Date.now() - newest.sentAt > LIFETIME) throw new Refused('验证码错误或已失效');
    return newest;
  };

  return {
    sent,
    send(phone: string, purpose: SmsPurpose) {
      next = (next * 7919 + 13) % 1_000_000;
      sent.unshift({ phone, purpose, code: String(next).padStart(6, '0'), sentAt: Date.now() });
    },
    check,
    use(phone: string, purpose: SmsPurpose, code: string) {
      sent.splice(sent.indexOf(check(phone, purpose, code)), 1);
    },
  };
});
