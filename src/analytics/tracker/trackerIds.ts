/*
 * Makes random ids with a readable prefix, and ISO timestamps in UTC.
 */
import { uuidv4 } from '@/platform/crypto';

export const generateUuid = (prefix: string) => `${prefix}-${uuidv4()}`;

export const getTimestamp = () => new Date().toISOString();
