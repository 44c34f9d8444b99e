import { requireConnection } from '../../im/IMConnectionMonitor';

/** Says so when there is no link. What else fails ends the action there, and the screen goes on showing what is so. */
export const groupAction =
  <Arguments extends unknown[]>(act: (...values: Arguments) => Promise<unknown>) =>
  async (...values: Arguments) => {
    try {
      requireConnection();
      await act(...values);
    } catch (error) {
      console.log('[groups]', error);
    }
  };
