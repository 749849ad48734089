export const earnTopics = {};
