const KILO = 1024;

/** A size in bytes as people read it. Other programs can send files without one. */
export function getFileSize(bytes = 0) {
  const kilobytes = bytes / KILO;
  return kilobytes < KILO ? `${kilobytes.toFixed(1)}K` : `${(kilobytes / KILO).toFixed(1)}M`;
}
