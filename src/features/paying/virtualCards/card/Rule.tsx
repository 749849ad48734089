import { StyleSheet } from 'react-native';
import { Divider } from '@/components/modals/Divider';

/** A line between rows that bring their own padding. */
export const Rule = () => <Divider style={styles.tight} />;

const styles = StyleSheet.create({ tight: { marginVertical: 0 } });
