export const rewardTopics = {};
