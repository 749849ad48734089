export const browserTopics = {};
