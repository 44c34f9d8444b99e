import { JSONParse } from './data';

/** What a QR code of the app is for. */
export enum QrCodeType {
  CUSTOM_FORM = 1,
  JOIN_GROUP = 2,
  ADD_FRIEND = 3,
  SCANNER_LOGIN = 4,
}

export interface QrPayload {
  velkuQrCodeType: number;
  payload: any;
}

export const writeQrCode = (velkuQrCodeType: QrCodeType, payload: unknown) => JSON.stringify({ velkuQrCodeType, payload });

/** Nothing when the scanned text is no code of the app. */
export function readQrCode(text: string): QrPayload | undefined {
  const code = JSONParse<any>(text);
  // The platform's form codes carry no kind.
  if (code?.formId && code.QRcode) return { velkuQrCodeType: QrCodeType.CUSTOM_FORM, payload: code };
  return typeof code?.velkuQrCodeType === 'number' && code.payload ? code : undefined;
}
