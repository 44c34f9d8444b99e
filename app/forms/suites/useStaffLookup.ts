import type { StaffDetail } from '../../services/parents/InfoLibApi';
import type { EngineServices } from '../contract';
import type { Person } from '../controls/VkContact';
import { useQuestion } from './Question';

/** Looks somebody up. Only the reply for whoever was chosen last counts, and none after the form has closed. */
export function useStaffLookup(getUser: EngineServices['getUser']) {
  const question = useQuestion();
  return ([person]: Person[], onFound: (user: StaffDetail) => void) => {
    if (person && getUser) question.ask(() => getUser(person.userId), onFound);
    else question.drop();
  };
}
