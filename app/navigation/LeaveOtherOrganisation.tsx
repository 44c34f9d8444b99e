import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { TenantEnv } from '../services/session/TenantEnv';
import type { ScreenProperties } from './BaseScreen';
import { popOwnStack } from './popOwnStack';

/**
 * On the first screen of a tab, which shows this organisation: whoever returns to the tab after another one was chosen finds nothing left open
 * that would speak in the new one's name.
 */
export function LeaveOtherOrganisation({ orgId }: { orgId?: string }) {
  const navigation = useNavigation<ScreenProperties<object>['navigation']>();
  const leave = useEffectEvent(async () => {
    if (orgId && orgId !== (await TenantEnv.getOrgID())) popOwnStack(navigation);
  });
  useEffect(() => navigation.getParent()?.addListener('focus', () => void leave()), [navigation]);
  return null;
}
