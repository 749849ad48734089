/*
 * Asks the back end about the stored session or for a guest's, and gives each answer its type.
 */
import { answerOf, record } from '@/core/http/answer';
import { post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { stepOf } from '../authApi';

/** Whether the stored session is still good. */
export const refreshV5 = () => stepOf(post('/v5/shopper/auth/status', {}));

/**
 * Both fields are optional, so callers must check them.
 */
export const authenticateGuest = () =>
  answerOf(
    post('/v5/shopper/auth/authenticate-guest', {}, accept(http.StatusOK)),
    record<{ access_token?: string; user_uuid?: string }>(),
  );
