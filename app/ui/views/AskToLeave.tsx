import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isClosedUnasked } from '../closeUnasked';
import { ModalAlert } from '../ModalAlert';

interface AskToLeaveProps {
  /** Whether something would be lost. */
  when: () => boolean;
  title?: string;
  confirmStr?: string;
  cancelStr?: string;
}

const question = { title: '是否放弃本次编辑？', cancelStr: '继续编辑', confirmStr: '放弃' };

/** A session that has ended takes every screen with it. */
const endsSession = ({ type, payload }: NavigationAction) =>
  type === 'RESET' && (payload as { routes: { name: string }[] }).routes[0].name === 'AccountStack';

/**
 * Every way out of the screen around it asks first: the header's button, the phone's own and a swipe. A store that
 * closes its screen after its work, with what `screenInFront()` gave it, does so without a question.
 */
export function AskToLeave({ when, ...texts }: AskToLeaveProps) {
  const navigation = useNavigation();
  const ask = useEffectEvent((leave: () => void) => ModalAlert({ ...(texts.title ? texts : question), onPress: leave }));
  const isNeeded = useEffectEvent(when);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (isClosedUnasked() || endsSession(action) || !isNeeded()) return;
        event.preventDefault();
        ask(() => navigation.dispatch(action));
      }),
    [navigation],
  );
  return null;
}
