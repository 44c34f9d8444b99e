const KILO = 1024;

/** A size in bytes as people read it. */
export function getFileSize(bytes: number) {
  const kilobytes = bytes / KILO;
  return kilobytes < KILO ? `${kilobytes.toFixed(1)}K` : `${(kilobytes / KILO).toFixed(1)}M`;
}
