/** How services show messages to the user. The UI kit sets the implementation at the start. */
export interface Notice {
  text(message: string, seconds?: number, onClose?: () => void): void;
  fail(message: string): void;
  /** Stays until the returned function is called. If the user can leave, it goes with them. */
  loading(message?: string, canLeave?: boolean): () => void;
  /** With `onAnswer` it has the two usual buttons, which both call it. Without, no other one with the same title opens above it. */
  alert(title: string, message: string, onAnswer?: () => void): void;
}

export let notice: Notice;

export function setNotice(implementation: Notice) {
  notice = implementation;
}
