/** A browser says itself what it is, and takes nothing else for it. */
export const userAgentHeader = async () => ({});
