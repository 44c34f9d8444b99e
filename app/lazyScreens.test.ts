import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const SCREENS = join(__dirname, 'screens');

test('starting the app evaluates no screen, and opening a route evaluates its own', () => {
  const evaluated: string[] = [];
  const files = readdirSync(SCREENS, { recursive: true, encoding: 'utf8' }).filter((file) => /(Screen|Tab)\.tsx$/.test(file));
  expect(files.length).toBeGreaterThan(5);
  for (const file of files) {
    jest.doMock(join(SCREENS, file), () => {
      evaluated.push(file);
      return { [file.replace(/^.*\/|\.tsx$/g, '')]: () => null };
    });
  }
  require('./App');
  require('./start');
  expect(evaluated).toEqual([]);

  const { routes } = require('./routes') as typeof import('./routes');
  const { routesOfStack, setRoutes } = require('./navigation/routeTable') as typeof import('./navigation/routeTable');
  setRoutes(routes);
  expect(routesOfStack('ContactsStack').ContactsHomeScreen.load()).toBeInstanceOf(Function);
  expect(evaluated).toEqual(['contacts/home/ContactsHomeScreen.tsx']);
});
