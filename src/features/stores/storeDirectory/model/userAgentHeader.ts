import { getUserAgent } from '@/platform/device';

/** Sponsored entries are chosen for the kind of phone. */
export const userAgentHeader = async () => ({ 'User-Agent': await getUserAgent() });
