/*
 * Draws a full-width, rounded picture from an address and hides it from screen readers.
 */
import { Image, StyleSheet } from 'react-native';

export function ProgramPicture({ uri }: { uri: string }) {
  return <Image source={{ uri }} style={styles.picture} aria-hidden />;
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 28 / 15, borderRadius: 10 } });
