import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { isAnythingUnfinished, isClosedUnasked, questions } from '../dialogs/closeUnasked';
import { isCovered } from '../dialogs/cover';
import { ModalAlert } from '../dialogs/ModalAlert';

interface OnLeavingProps {
  /** Whether the user has to be asked. */
  when: () => boolean;
  /** Called with the function that leaves the screen. */
  run: (leave: () => void) => void;
}

/** Logging out closes every screen without a question. */
const endsSession = ({ type, payload }: NavigationAction) =>
  type === 'RESET' && (payload as { routes: { name: string }[] }).routes[0].name === 'AccountStack';

/**
 * Holds up every way out of the screen around it: the header's button, the phone's own and a swipe. A store that closes its
 * screen after its work, with what `screenInFront()` gave it, is let through. Updates wait, too.
 */
export function OnLeaving({ when, run }: OnLeavingProps) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const holdUp = useEffectEvent(run);
  const isNeeded = useEffectEvent(when);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (isClosedUnasked() || endsSession(action) || !isNeeded()) return;
        event.preventDefault();
        holdUp(() => navigation.dispatch(action));
      }),
    [navigation],
  );
  return <Unfinished when={when} screen={key} />;
}

interface UnfinishedProps {
  when: () => boolean;
  /** The key of the screen that would lose it. */
  screen?: string;
}

/** Updates wait while there is something that a restart would end, such as a call. Alone it holds up nobody who leaves the screen. */
export function Unfinished({ when, screen = '' }: UnfinishedProps) {
  const isNeeded = useEffectEvent(when);
  useEffect(() => {
    const question = () => isNeeded();
    questions.set(question, screen);
    return () => void questions.delete(question);
  }, [screen]);
  return null;
}

/** For ticked rows: nobody is asked before leaving the screen around them, but a notice that is tapped leaves it open below. */
export const UnfinishedHere = ({ when }: Pick<UnfinishedProps, 'when'>) => <Unfinished when={when} screen={useRoute().key} />;

/** In milliseconds. */
const PAUSE = 500;
/** One look alone could fall between an exam and the sending of its paper. */
const LOOKS = 2;

/** Shows what would end the work on all screens, but only while none of them has anything to lose. */
export function WhenNothingIsLost({ children }: PropsWithChildren) {
  const [isSafe, setSafe] = useState(false);
  useEffect(() => {
    let quietLooks = 0;
    const look = () => {
      // What only loads behind the open dialog does not take it away.
      const isBusy = isAnythingUnfinished() || (quietLooks < LOOKS && isCovered());
      quietLooks = isBusy ? 0 : quietLooks + 1;
      setSafe(quietLooks >= LOOKS);
    };
    look();
    const timer = setInterval(look, PAUSE);
    return () => clearInterval(timer);
  }, []);
  return isSafe && children;
}

interface AskToLeaveProps {
  /** Whether unsaved input would be lost. */
  when: () => boolean;
  title?: string;
  confirmStr?: string;
  cancelStr?: string;
}

const question = { title: '是否放弃本次编辑？', cancelStr: '继续编辑', confirmStr: '放弃' };

/** Every way out of the screen around it asks first. */
export function AskToLeave({ when, ...texts }: AskToLeaveProps) {
  const ask = (leave: () => void) => void ModalAlert({ ...(texts.title ? texts : question), onPress: leave });
  return <OnLeaving when={when} run={ask} />;
}
