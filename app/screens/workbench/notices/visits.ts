import { reaction } from 'mobx';
import { currentRoute, isOpen } from '../../../navigation/NavigationService';
import { AppStore } from '../../../services/AppStore';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { type Org, TenantEnv, type Visit } from '../../../services/session/TenantEnv';

interface OpenVisit extends Visit {
  /** The keys of the screen that the visit began on, and of the one that it opened. */
  from?: string;
  target?: string;
}

let visits: OpenVisit[] = [];
let stopWatching: (() => void) | undefined;

/** Stores the visit, so that the next start can end it if the phone closes the app now. */
async function remember(open: Visit[]) {
  if (open.length) await StorageHelper.set('visit', { home: open[0].home, away: open.at(-1)!.away } satisfies Visit);
  else await StorageHelper.delete('visit');
}

async function leave(visit: Visit) {
  await TenantEnv.returnFrom(visit);
  await remember(visits);
}

/** Ends the visits whose target was closed, and those whose first screen is in front again. */
function endVisits() {
  const front = currentRoute()?.key;
  const isOver = ({ from, target }: OpenVisit) => from === front || !target || !isOpen(target);
  visits
    .filter(isOver)
    .reverse()
    .forEach((visit) => {
      const later = visits[visits.indexOf(visit) + 1];
      visits = visits.filter((other) => other !== visit);
      // A later visit has replaced this one's target, and now leads back to this one's home.
      if (later) later.home = visit.home;
      else void TenantEnv.queueSwitch(() => leave(visit)).catch(() => {});
    });
  if (visits.length) return;
  stopWatching?.();
  stopWatching = undefined;
}

function watch() {
  const stop = reaction(() => AppStore.currentRoute, endVisits);
  // A screen can send a request before the app store knows that it is in front.
  TenantEnv.setBeforeReading(endVisits);
  return () => {
    stop();
    TenantEnv.setBeforeReading(() => {});
  };
}

/** Opens something that belongs to another organisation, which is the current one for as long as that is open. */
export const visitOrganisation = ({ id: away }: Org, open: () => void) =>
  TenantEnv.queueSwitch(async () => {
    const home = await StorageHelper.get<string>('orgId');
    if (home === away) return open();
    const visit: OpenVisit = { home: home ?? '', away, from: currentRoute()?.key };
    await remember([...visits, visit]);
    await TenantEnv.switchOrgId(away);
    open();
    visit.target = currentRoute()?.key;
    if (visit.target === visit.from) return leave(visit);
    visits.push(visit);
    stopWatching ??= watch();
  });
