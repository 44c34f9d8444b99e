import { keyValue } from '../../native/keyValue';

/** The API server that a tester chose in the developer helper. */
export const getBaseUrl = () => keyValue.get('baseUrl');
