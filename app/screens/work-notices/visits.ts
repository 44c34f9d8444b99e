import { reaction } from 'mobx';
import { currentRoute, isOpen } from '../../navigation/NavigationService';
import { TenantEnv, type Org, type Tenant } from '../../services/TenantEnv';
import { StorageHelper } from '../../services/StorageHelper';
import { AppStore } from '../../stores/AppStore';
import { makeCurrent } from '../../ui/organisations/OrganisationStore';

/** Something of another organisation is looked at. */
interface Visit {
  home: string;
  away: string;
  /** Keys of the screen that led there, and of what it opened. */
  from?: string;
  target?: string;
}

let visits: Visit[] = [];
let switched: Promise<unknown> = Promise.resolve();
let stopWatching: (() => void) | undefined;

const tenants = async () => (await StorageHelper.get<Tenant[]>('tenants')) ?? [];

/** Whoever has chosen another organisation meanwhile keeps that. */
async function goHome({ home, away }: Visit) {
  if ((await TenantEnv.getOrgID()) !== away) return;
  const org = (await tenants()).flatMap(({ orgs }) => orgs ?? []).find(({ id }) => id === home);
  if (org) await makeCurrent(org);
}

/** A visit is over when its target is closed, or left for the screen that it began from. */
function endVisits() {
  const front = currentRoute()?.key;
  const isOver = ({ from, target }: Visit) => from === front || !target || !isOpen(target);
  visits
    .filter(isOver)
    .reverse()
    .forEach((visit) => {
      const later = visits[visits.indexOf(visit) + 1];
      visits = visits.filter((other) => other !== visit);
      // What a later visit opened took the place of this one's target.
      if (later) later.home = visit.home;
      else switched = switched.then(() => goHome(visit)).catch(() => {});
    });
  if (visits.length) return;
  stopWatching?.();
  stopWatching = undefined;
}

/** Opens something of an organisation, for which the app speaks as long as that is looked at. */
export async function visitOrganisation(org: Org, open: () => void) {
  await switched;
  const home = await TenantEnv.getOrgID();
  if (home === org.id) return open();
  await makeCurrent(org);
  const visit: Visit = { home: home ?? '', away: org.id, from: currentRoute()?.key };
  open();
  visit.target = currentRoute()?.key;
  if (visit.target === visit.from) return goHome(visit);
  visits.push(visit);
  stopWatching ??= reaction(() => AppStore.currentRoute, endVisits);
}
