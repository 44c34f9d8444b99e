/** A form to be sent with one local file. */
export interface FormToSend {
  fields: Record<string, string>;
  fileField: string;
  path: string;
  name: string;
  headers?: Record<string, string>;
  onProgress?: (sent: number, total?: number) => void;
}

/** The server's answer, whether it accepted the form or not. */
export interface FormAnswer {
  status: number;
  body: string;
}

/**
 * The type under which a file is stored. An iPhone plays nothing that isn't labelled as sound or film. Other files get no type of their
 * own, so that no browser runs what somebody has uploaded.
 */
export const storedType = (type?: string | null) =>
  type && /^(audio|video|image)\/(?!svg)/.test(type) ? type : 'application/octet-stream';
