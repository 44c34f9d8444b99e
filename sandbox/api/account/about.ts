import type { VersionEntry } from '../../../app/services/updates/versionHistory';
import { perWorld } from '../../world';
import { type Call, type Endpoints, pageOf } from '../endpoint';

/** What earlier versions brought, newest first; a phone adds its own version. */
export const versions = perWorld(() => ({
  entries: Array.from({ length: 23 }, (_, index): VersionEntry => ({
    version: `0.${23 - index}.0`,
    updateDate: new Date(Date.UTC(2026, 10, 30 - index)).toISOString(),
    updateDetail: ['消息列表更快了', '修复了已知问题'],
  })),
}));

export const about: Endpoints = {
  'GET api-hz/soft-update-history/list': ({ world, query }) => pageOf(versions(world).entries, query),

  'POST api-hz/soft-update-history/save'({ world, body }: Call<VersionEntry>) {
    const { entries } = versions(world);
    if (!entries.some(({ version }) => version === body.version)) entries.unshift(body);
  },
};
