import { userIdOf } from './people';

/** A campus or a department; the root organisation of an institution has no parent. */
export interface Organisation {
  id: string;
  tenantId: string;
  parentId?: string;
  name: string;
  /** Staff switch between campuses in the app. A department is only a place within a campus. */
  isCampus: boolean;
}

export interface Institution {
  id: string;
  name: string;
  img: string;
  /** Key of the constant "tenantSize". */
  size: string;
  province: string;
  city: string;
  prefecture: string;
  /** User id of the main administrator. */
  mainAdmin: string;
  /** Names that some people have in this institution instead of their own, by user id. */
  names: Record<string, string>;
}

/** One person's place in one organisation. */
export interface Position {
  userId: string;
  orgId: string;
  title: string;
  /** Manages the institution's people and settings. */
  isAdmin: boolean;
  /** Has begun to work. */
  onJob: boolean;
  /** Their place among the colleagues of a campus. */
  orders?: number;
}

/** People stand in plans by their place in the school's list, counted from 1. */
export interface Branch {
  isCampus?: boolean;
  staff?: [title: string, ...people: number[]][];
  below?: Record<string, Branch>;
}

export interface InstitutionPlan {
  id: string;
  name: string;
  region: [province: string, city: string, prefecture: string];
  size: string;
  mainAdmin: number;
  names?: Record<number, string>;
  /** Engaged, but not at work yet. */
  starting?: number[];
  below: Record<string, Branch>;
}

export interface Organisations {
  institutions: Institution[];
  organisations: Organisation[];
  positions: Position[];
}

export const rootOf = (tenantId: string) => `${tenantId}-o`;

/** Adds an institution with its whole tree. */
export function found({ institutions, organisations, positions }: Organisations, plan: InstitutionPlan) {
  const { id: tenantId, name, size, mainAdmin, names = {}, starting = [], below } = plan;
  const [province, city, prefecture] = plan.region;
  institutions.push({
    id: tenantId,
    name,
    img: '',
    size,
    province,
    city,
    prefecture,
    mainAdmin: userIdOf(mainAdmin),
    names: Object.fromEntries(Object.entries(names).map(([place, called]) => [userIdOf(Number(place)), called])),
  });

  function plant(parentId: string, branches: Record<string, Branch>) {
    Object.entries(branches).forEach(([branchName, branch], index) => {
      const id = `${parentId}-${index + 1}`;
      organisations.push({ id, tenantId, parentId, name: branchName, isCampus: !!branch.isCampus });
      for (const [title, ...people] of branch.staff ?? [])
        for (const place of people)
          positions.push({
            userId: userIdOf(place),
            orgId: id,
            title,
            isAdmin: /校长|(?<!班)主任|主管/.test(title),
            onJob: !starting.includes(place),
          });
      plant(id, branch.below ?? {});
    });
  }

  organisations.push({ id: rootOf(tenantId), tenantId, name, isCampus: true });
  plant(rootOf(tenantId), below);
}
