/** A line that shrinks to fit: phones do it themselves. */
export { Text as FittingText } from 'react-native';
