import { reaction } from 'mobx';
import { currentRoute, isOpen } from '../../../navigation/NavigationService';
import { StorageHelper } from '../../../services/StorageHelper';
import { TenantEnv, type Org, type Visit } from '../../../services/TenantEnv';
import { AppStore } from '../../../services/AppStore';

interface OpenVisit extends Visit {
  /** Keys of the screen that led there, and of what it opened. */
  from?: string;
  target?: string;
}

let visits: OpenVisit[] = [];
let stopWatching: (() => void) | undefined;

/** For the next start, should the phone end the app now. */
async function remember(open: Visit[]) {
  if (open.length) await StorageHelper.set('visit', { home: open[0].home, away: open.at(-1)!.away } satisfies Visit);
  else await StorageHelper.delete('visit');
}

async function leave(visit: Visit) {
  await TenantEnv.returnFrom(visit);
  await remember(visits);
}

/** A visit is over when its target is closed, or left for the screen that it began from. */
function endVisits() {
  const front = currentRoute()?.key;
  const isOver = ({ from, target }: OpenVisit) => from === front || !target || !isOpen(target);
  visits
    .filter(isOver)
    .reverse()
    .forEach((visit) => {
      const later = visits[visits.indexOf(visit) + 1];
      visits = visits.filter((other) => other !== visit);
      // What a later visit opened took the place of this one's target.
      if (later) later.home = visit.home;
      else void TenantEnv.queueSwitch(() => leave(visit)).catch(() => {});
    });
  if (visits.length) return;
  stopWatching?.();
  stopWatching = undefined;
}

function watch() {
  const stop = reaction(() => AppStore.currentRoute, endVisits);
  // A screen can ask for something before the app store knows that it is in front.
  TenantEnv.setBeforeReading(endVisits);
  return () => {
    stop();
    TenantEnv.setBeforeReading(() => {});
  };
}

/** Opens something of an organisation, for which the app speaks as long as that is looked at. */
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
