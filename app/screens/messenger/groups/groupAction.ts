import { awaitConnection } from '../../../im/IMConnectionMonitor';

/**
 * Says so when there is no link. What else fails ends the action there, and the screen goes on showing what is so. A second
 * tap on the same thing does nothing while the first is under way.
 */
export function groupAction<Arguments extends unknown[]>(act: (...values: Arguments) => Promise<unknown>) {
  const underWay = new Set<unknown>();
  return async (...values: Arguments) => {
    const [subject] = values;
    if (underWay.has(subject)) return;
    underWay.add(subject);
    try {
      await awaitConnection();
      await act(...values);
    } catch (error) {
      console.log('[groups]', error);
    } finally {
      underWay.delete(subject);
    }
  };
}
