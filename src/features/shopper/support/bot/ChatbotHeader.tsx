import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { type HeaderAction, HeaderBar } from '@/components/modals/HeaderBar';
import { theme } from '@/components/styles/theme';

export const closeAction = (onPress: () => void): HeaderAction => ({
  type: 'icon',
  icon: 'close',
  iconSize: 24,
  onPress,
  style: [styles.target, styles.end],
});

export function ChatbotHeader({ title, renderBackButton }: { title: string; renderBackButton?: boolean }) {
  const navigation = useNavigation();
  const back: HeaderAction = {
    type: 'icon',
    icon: 'arrow-back-ios',
    iconSize: 24,
    accessibilityLabel: i18n.t('back'),
    onPress: () => navigation.goBack(),
    style: styles.target,
  };
  const leave = () =>
    navigation.navigate('Protected', {
      screen: 'Shop',
      params: { screen: 'StoreDirectory', params: { scrollUp: false } },
    });
  return (
    <HeaderBar
      title={title}
      actionLeft={renderBackButton ? back : undefined}
      actionRight={closeAction(leave)}
      headerBarStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: theme.colors.borderLight },
  target: { minWidth: 44, minHeight: 44, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
});
