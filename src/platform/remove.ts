/** Ends a subscription. */
export type Remove = () => void;
