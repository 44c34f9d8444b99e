/** A notice as the platform's servers send it. */
export interface PushPayload {
  title?: string;
  alert: string;
  /** Route that the notice opens. */
  screen?: string;
  /** JSON text of {conversationId, messageId, creator}. */
  extraParams?: string;
}

/** The part of the messaging service's storage client that registers phones. */
export interface InstallationClient {
  request(options: { method: string; path: string; data: object }): Promise<{ objectId?: string }>;
}

/** The service finds a phone's record again by its token, and updates it. */
export const saveInstallation = (storage: InstallationClient, fields: object) =>
  storage.request({ method: 'POST', path: '/installations', data: fields });
