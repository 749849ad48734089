import { isAxiosError, type AxiosResponse } from 'axios';
import { http } from '@/core/http/status';
import { ErrAPIGeneric, UnknownError } from '../stepErrorsConstants';
import type { FieldErrors, StepFailure } from '../types';

/** By HTTP status: the code that the form shows, or how the answer's body is read. */
export type Readings = Partial<Record<http, string | ((body: unknown) => StepFailure)>>;

/** Only a 200 is a successful step. Any other 2xx is thrown as a failure. */
export function expectOK<T>(response: AxiosResponse<T>): AxiosResponse<T> {
  if (response.status !== http.StatusOK) throw new Error(`A step was answered with ${response.status}`);
  return response;
}

/** What a failed step tells its form. `otherwise` stands for every status without a reading, and for no answer at all. */
export function readFailure(error: unknown, readings: Readings, otherwise: string): StepFailure {
  const response = isAxiosError(error) ? error.response : undefined;
  const reading = (response && readings[response.status as http]) || otherwise;
  return typeof reading === 'string' ? { status: reading } : reading(response?.data);
}

/** A refusal without a word still has to reach the form, which would wait for ever. */
export const asFieldErrors = (body: unknown): StepFailure =>
  body ? { fieldErrors: body as FieldErrors } : { status: ErrAPIGeneric };

/** For the event of a failed step. */
export const reasonOf = (error: unknown): unknown =>
  isAxiosError(error) ? error.response?.data : UnknownError;
