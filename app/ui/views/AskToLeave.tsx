import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ModalAlert } from '../ModalAlert';

interface AskToLeaveProps {
  /** Whether something would be lost. */
  when: () => boolean;
  title: string;
  confirmStr?: string;
  cancelStr?: string;
}

/** A session that has ended takes every screen with it. */
const endsSession = ({ type, payload }: NavigationAction) =>
  type === 'RESET' && (payload as { routes: { name: string }[] }).routes[0].name === 'AccountStack';

/** Every way out of the screen around it asks first: the header's button, the phone's own and a swipe. */
export function AskToLeave({ when, ...question }: AskToLeaveProps) {
  const navigation = useNavigation();
  const ask = useEffectEvent((leave: () => void) => ModalAlert({ ...question, onPress: leave }));
  const isNeeded = useEffectEvent(when);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (endsSession(action) || !isNeeded()) return;
        event.preventDefault();
        ask(() => navigation.dispatch(action));
      }),
    [navigation],
  );
  return null;
}
