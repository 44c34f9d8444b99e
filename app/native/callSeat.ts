import { requireOptionalNativeModule } from 'expo';

/** The SIP module of the call seat; part of the shells that we ship. */
const sipModule = requireOptionalNativeModule<{ setOffLine(): Promise<void> }>('RNCallvox');

export const setOffLine = async () => sipModule?.setOffLine();
