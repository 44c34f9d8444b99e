import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { createSchool } from '../../../../sandbox/school';
import { functionsOf } from '../../../../sandbox/school/functions';
import { initialRoutes, registers, setRoutes } from '../../../navigation/routeTable';
import type { StackName } from '../../../navigation/routeTypes';
import { routes } from '../../../routes';
import { FunctionRouteMap } from './FunctionRouteMap';

setRoutes(routes);

const hasScreen = (id: string) => {
  const route = FunctionRouteMap[id];
  return !!route && Object.keys(initialRoutes).some((stack) => registers(stack as StackName, route));
};
const hasPicture = (id: string) => existsSync(join(__dirname, `../../../../sandbox/school/icons/${id}.png`));

test('every function that the sandbox grants opens a screen, and has a picture', () => {
  const [org] = createSchool().organisations;
  const granted = functionsOf({ userId: 'u0001', org, titles: ['校长'], isAtWork: true, isAdmin: true }).flatMap(
    ({ functions }) => functions,
  );
  expect(granted.length).toBeGreaterThan(0);
  expect(granted.filter(({ id }) => !hasScreen(id) || !hasPicture(id))).toEqual([]);
});
