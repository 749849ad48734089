/*
 * Gives tests a running server and HTTP clients that behave like separate devices. Each device
 * keeps its own tokens, takes newer ones from any answer and sends them with its next call, so
 * several shoppers can be signed in side by side. The server is started before each test and
 * stopped after it, so no test sees what another has changed.
 */
import axios, { type AxiosResponse, type Method } from 'axios';

import { startTestServer } from './testing';
import type { ServerOptions } from './options';

export type Answer = AxiosResponse;

/** Calls a test server as one device does: with the newest tokens that it was given. */
export class TestDevice {
  token = '';
  refreshToken = '';

  constructor(private readonly url: string) {}

  async call(
    method: Method,
    path: string,
    data?: unknown,
    headers: Record<string, string> = {},
  ): Promise<Answer> {
    const answer = await axios.request({
      method,
      url: this.url + path,
      data,
      headers: {
        'Content-Type': 'application/json',
        ...(this.token && { Authorization: `Bearer ${this.token}` }),
        ...(this.refreshToken && { 'X-VorplaInc-Refresh-Token': this.refreshToken }),
        ...headers,
      },
      // An error status resolves like any other answer, so a test can read a 404 directly. Only
      // failures without a response, such as a refused connection, still reject.
      validateStatus: () => true,
      maxRedirects: 0,
    });
    // Each token is replaced only when the answer brings a new one, so an answer with just an
    // access token leaves the refresh token as it was.
    if (answer.data?.access_token) this.token = answer.data.access_token;
    if (answer.data?.refresh_token) this.refreshToken = answer.data.refresh_token;
    return answer;
  }

  /**
   * Arrow functions in fields keep their device even when they are passed around on their own.
   */
  get = (path: string) => this.call('GET', path);
  post = (path: string, data: unknown = {}) => this.call('POST', path, data);
  put = (path: string, data: unknown = {}) => this.call('PUT', path, data);
  del = (path: string) => this.call('DELETE', path);

  /** Signs in to an account that has a PIN. */
  async signIn(phone: string) {
    // The three steps must run in this order, one after the other, because each call sends the
    // tokens that the earlier answers brought.
    await this.post('/v5/shopper/auth/phone', { phone });
    await this.post('/v5/shopper/auth/otp', { code: '123456' });
    const { data } = await this.post('/v5/shopper/auth/pin', { pin: '2580', flow: 'login' });
    // Fails at once with the server's answer; otherwise a test would go on without a session and
    // fail somewhere less clear.
    if (data.go_to !== 'continue') throw new Error(`the sign-in stopped at ${JSON.stringify(data)}`);
    return this;
  }
}

/** One server for the tests of a file. */
export function serverForTests(options: Partial<ServerOptions> = {}) {
  // Assigned anew before each test. The functions returned below read it when called, so they work
  // inside a test but not while the file is still being loaded.
  let server: Awaited<ReturnType<typeof startTestServer>>;
  beforeEach(async () => {
    server = await startTestServer(options);
  });
  afterEach(() => server.stop());
  return {
    device: () => new TestDevice(server.url),
    signIn: (phone: string) => new TestDevice(server.url).signIn(phone),
  };
}
