import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { httpClient } from '@/core/http/client';

const matches = (call: RegExp, { method = 'get', url }: InternalAxiosRequestConfig) =>
  call.test(`${method.toUpperCase()} ${url}`);

/**
 * Calls whose method and path match reach the back end, but their answers are lost, or replaced by a gateway's `status`.
 * Returns what mends the line.
 */
export function loseAnswers(call: RegExp, status?: number): () => void {
  const id = httpClient.interceptors.response.use((answer: AxiosResponse) => {
    if (matches(call, answer.config)) throw failureOf(answer.config, status);
    return answer;
  });
  return () => httpClient.interceptors.response.eject(id);
}

/** Answers arrive without their bodies: status and headers are all they say. */
export function loseBodies(call: RegExp): () => void {
  const id = httpClient.interceptors.response.use((answer) =>
    matches(call, answer.config) ? { ...answer, data: undefined } : answer,
  );
  return () => httpClient.interceptors.response.eject(id);
}

/** Calls that never arrive, or that a gateway answers with `status`. Mend the line before the test ends. */
export function loseRequests(call: RegExp, status?: number): () => void {
  const id = httpClient.interceptors.request.use((config) => {
    if (matches(call, config)) throw failureOf(config, status);
    return config;
  });
  return () => httpClient.interceptors.request.eject(id);
}

/** Calls that match get this body, as a service may write it: with nulls, or with nothing at all. */
export function answerWith(call: RegExp, body?: unknown): () => void {
  const id = httpClient.interceptors.request.use((config) => {
    if (matches(call, config)) {
      const data = body === undefined ? '' : JSON.stringify(body);
      config.adapter = async () => ({ data, status: 200, statusText: '', headers: {}, config });
    }
    return config;
  });
  return () => httpClient.interceptors.request.eject(id);
}

function failureOf(config: InternalAxiosRequestConfig, status: number | undefined): AxiosError {
  if (!status) return new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  const response = { status, statusText: '', data: undefined, headers: {}, config };
  return new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
}
