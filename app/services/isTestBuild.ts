/** Test builds have tools for testers. Their logs may show what users read and write, those of other builds may not. */
export const isTestBuild = () => BuildType !== 'release' && BuildType !== 'prerelease';
