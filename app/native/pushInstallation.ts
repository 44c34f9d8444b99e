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

/** Registers the phone. If its token is known, the service updates the existing record. */
export const saveInstallation = (storage: InstallationClient, fields: object) =>
  storage.request({ method: 'POST', path: '/installations', data: fields });
