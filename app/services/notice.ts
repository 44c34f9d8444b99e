/** What services need to tell the person at the phone; the kit supplies it when the app starts. */
export interface Notice {
  text(message: string, seconds?: number, onClose?: () => void): void;
  fail(message: string): void;
  /** Stays until the returned function is called. */
  loading(message?: string): () => void;
  alert(title: string, message: string): void;
}

export let notice: Notice;

export function setNotice(implementation: Notice) {
  notice = implementation;
}
