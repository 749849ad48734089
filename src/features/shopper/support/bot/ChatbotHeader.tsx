/*
 * Draws the chat's title bar with a close button and, where asked for, a back button. Back goes
 * one step, while close leaves the chat from any depth.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { backAction, closeAction } from '@/components/modals/headerActions';
import { theme } from '@/components/styles/theme';

export function ChatbotHeader({ title, renderBackButton }: { title: string; renderBackButton?: boolean }) {
  const navigation = useNavigation();
  // Names the target in full instead of going back, so the number of chat screens passed doesn't
  // matter.
  const leave = () =>
    navigation.navigate('Protected', {
      screen: 'Shop',
      params: { screen: 'StoreDirectory', params: { scrollUp: false } },
    });
  return (
    <HeaderBar
      title={title}
      actionLeft={renderBackButton ? backAction(navigation.goBack) : undefined}
      actionRight={closeAction(leave)}
      headerBarStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: theme.colors.borderLight },
});
