/** How cashback works, in order: the places of its texts. */
export const cashbackSteps = [1, 2, 3, 4, 5] as const;
