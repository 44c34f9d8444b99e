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
