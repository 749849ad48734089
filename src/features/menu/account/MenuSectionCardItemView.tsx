import { i18n } from '@/core/i18n/i18n';
import { BadgeView } from '@/components/containers/BadgeView';
import { type IconName } from '@/components/icons/MaterialIcon';
import { Row } from '@/components/page/Row';
import { useAppTheme } from '@/components/styles/theme';

export type MenuItem = {
  icon: IconName;
  /** Already translated. */
  text: string;
  onPress: () => void;
  isNew?: boolean;
  /** What it started isn't over: it takes no presses meanwhile. */
  isBusy?: boolean;
  testId?: string;
};

export function MenuSectionCardItemView({ icon, text, onPress, isNew, isBusy = false, testId }: MenuItem) {
  const { colors } = useAppTheme();
  return (
    <Row
      icon={icon}
      title={text}
      right={isNew && <BadgeView text={i18n.t('accountPage.newBadge')} color={colors.actionBackground} />}
      onPress={onPress}
      isBusy={isBusy}
      testID={testId}
    />
  );
}
