import type { AxiosResponse } from 'axios';
import { httpClient } from '@/core/http/client';

/** Calls whose method and path match reach the back end, but their answers are lost. Returns what mends the line. */
export function loseAnswers(call: RegExp): () => void {
  const id = httpClient.interceptors.response.use((answer: AxiosResponse) => {
    const { method = 'get', url } = answer.config;
    if (call.test(`${method.toUpperCase()} ${url}`)) throw new Error('The answer was lost');
    return answer;
  });
  return () => httpClient.interceptors.response.eject(id);
}
