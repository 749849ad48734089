import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';

export function ProgramPicture({ uri }: { uri: string }) {
  return <Image source={uri} style={styles.picture} accessibilityLabel="" />;
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 28 / 15, borderRadius: 10 } });
