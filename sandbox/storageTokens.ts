import { randomUUID } from 'node:crypto';
import { perWorld } from './world';

const LIFETIME = 60 * 60 * 1000;

/** What the platform lets the holder of a token do at the object storage: upload a kind of file, or read one private file. */
export const storageTokens = perWorld(() => {
  const grants = new Map<string, { right: string; until: number }>();

  function issue(right: string) {
    const token = randomUUID();
    grants.set(token, { right, until: Date.now() + LIFETIME });
    return token;
  }
  function allows(token: string, right: string) {
    const grant = grants.get(token);
    return grant?.right === right && grant.until > Date.now();
  }

  return {
    forUpload: (kind: 'public' | 'private') => issue(`upload ${kind}`),
    mayUpload: (token: string, kind: 'public' | 'private') => allows(token, `upload ${kind}`),
    forReading: (address: string) => issue(`read ${address}`),
    mayRead: (token: string, address: string) => allows(token, `read ${address}`),
  };
});
