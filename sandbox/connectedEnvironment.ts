import JSDOMEnvironment from 'jest-environment-jsdom';

/** The simulated browser of the unit tests, with a real network and the binary types that go with it. */
export default class ConnectedEnvironment extends JSDOMEnvironment {
  constructor(...options: ConstructorParameters<typeof JSDOMEnvironment>) {
    super(...options);
    Object.assign(this.global, { ArrayBuffer, Uint8Array, TextDecoder, Blob, File, FormData, Headers, Request, Response, fetch });
  }

  exportConditions() {
    return ['node'];
  }
}
