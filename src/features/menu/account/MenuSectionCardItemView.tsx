/*
 * Maps a menu item to the shared `Row`, adding a plan's badge on the left and a "new" badge on the
 * right where the item asks for them. `MenuItem` is both the data that menus build and the props
 * of the row.
 */
import { i18n } from '@/core/i18n/i18n';
import { BadgeView } from '@/components/containers/BadgeView';
import { type IconName } from '@/components/icons/MaterialIcon';
import { Row } from '@/components/page/Row';
import { useAppTheme } from '@/components/styles/theme';
import { PlanBadge } from '@/features/vorplaPremium/components/PlanLogo';
import type { PlanKind } from '@/features/vorplaPremium/types';

/**
 * A field added here has no effect until the component below passes it on to `Row`.
 */
export type MenuItem = {
  icon?: IconName;
  /** Its picture stands in place of the glyph. */
  plan?: PlanKind;
  /** Already translated. */
  text: string;
  onPress: () => void;
  /**
   * Leaving it out shows no badge.
   */
  isNew?: boolean;
  /** What it started isn't over: it takes no presses meanwhile. */
  isBusy?: boolean;
  testId?: string;
};

export function MenuSectionCardItemView({
  icon,
  plan,
  text,
  onPress,
  isNew,
  isBusy = false,
  testId,
}: MenuItem) {
  const { colors } = useAppTheme();
  return (
    <Row
      icon={icon}
      left={plan && <PlanBadge plan={plan} size={22} />}
      title={text}
      right={isNew && <BadgeView text={i18n.t('accountPage.newBadge')} color={colors.actionBackground} />}
      onPress={onPress}
      isBusy={isBusy}
      testID={testId}
    />
  );
}
