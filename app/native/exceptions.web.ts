export type ScriptErrorHandler = (error: unknown, isFatal?: boolean) => void;

let current: ScriptErrorHandler = () => {};

globalThis.addEventListener?.('error', ({ error }) => current(error, true));
globalThis.addEventListener?.('unhandledrejection', ({ reason }) => current(reason, false));

export const scriptErrors = {
  get: () => current,
  set: (handler: ScriptErrorHandler) => {
    current = handler;
  },
};

/** In a browser there is no native part that could crash. */
export function handleNativeCrash() {}

export function tellCurrentScreen() {}
