import { createAppStack } from './createAppStack';

export const AccountStack = createAppStack('AccountStack', { headerShown: false });
export const MainStack = createAppStack('MainStack');
