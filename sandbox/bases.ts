/** The servers of the test builds are one server under several paths. */
const BASES = /^\/(staging|prerelease|debug)(?=\/v1\/)/;

export const rewriteBase = ({ url }: { url?: string }) => url!.replace(BASES, '');
