/** Phones have no need of it. */
export const pressOnSpace = (_onPress?: () => void, _disabled?: boolean): object => ({});
