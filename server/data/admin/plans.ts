export const planTopics = {};
