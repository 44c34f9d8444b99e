/** A notice as the platform's servers send it. */
export interface PushPayload {
  title?: string;
  alert: string;
  /** The route that the notice opens. */
  screen?: string;
  /** JSON text of {conversationId, messageId, creator}. */
  extraParams?: string;
}

/** The part of the messaging service's storage client that registers phones. */
export interface InstallationClient {
  request(options: { method: string; path: string; data: object }): Promise<{ objectId?: string }>;
}

/** Whose notices the phone gets while the app is closed. Unknown until somebody has logged in or the login screen is open. */
let channels: string[] | undefined;
let saved: { storage: InstallationClient; identity: object } | undefined;

/** Registers the phone. If its token is known, the service updates the existing record. */
export function saveInstallation(storage: InstallationClient, identity: object, fields: object = {}) {
  saved = { storage, identity };
  return storage.request({ method: 'POST', path: '/installations', data: { ...identity, ...fields, channels } });
}

/** The service looks for closed phones by the person's id in `channels`, which its JavaScript client does not write. */
export async function followPerson(userId?: string) {
  channels = userId ? [userId] : [];
  if (saved) await saveInstallation(saved.storage, saved.identity);
}
