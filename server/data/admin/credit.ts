export const creditTopics = {};
