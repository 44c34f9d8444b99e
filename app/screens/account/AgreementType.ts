/** What a new user agrees to. */
export enum AgreementType {
  service = 'serviceProtocol',
  secrecy = 'privacyProtocol',
}
