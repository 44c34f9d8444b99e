import { ToldAlready } from '../http/refusal';
import { notice } from './notice';

/** Ends work on something whose state has changed since the screen loaded it, and tells the user the present one. */
export function movedOn(thing: string, state: string): never {
  notice.text(`${thing}状态已变为“${state}”，无法操作`);
  throw new ToldAlready();
}
