import { selfEntryLink } from './selfEntryLink';

const built = globalThis.BuildType;
afterAll(() => (globalThis.BuildType = built));

test.each([
  ['release', 'https://school.example/entry?code=a1', 'https://school.example/entry?code=a1&env=release'],
  ['prerelease', 'https://school.example/entry?code=a1', expect.stringMatching(/\/family\/entry\/\?code=a1&env=prerelease$/)],
])('the code of a %s build leads to its own server', (buildType, url, link) => {
  globalThis.BuildType = buildType;
  expect(selfEntryLink(url)).toEqual(link);
});
