/*
 * Describes a menu row as plain data and draws it with the shared Row. The lists of rows are built
 * elsewhere as MenuItem objects, so a new kind of row starts with a field here and its use in the
 * view.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { BadgeView } from '@/components/containers/BadgeView';
import { type IconName } from '@/components/icons/MaterialIcon';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Row } from '@/components/page/Row';
import { useAppTheme } from '@/components/styles/theme';
import { PlanBadge } from '@/features/paying/plans/common/PlanLogo';
import type { PlanKind } from '@/features/paying/plans/model/types';

export type MenuItem = {
  icon?: IconName;
  /** Its picture stands in place of the glyph. */
  plan?: PlanKind;
  /** The credit-building programme's mark stands in place of the glyph. */
  isVorplaUp?: boolean;
  /** Already translated. */
  text: string;
  onPress: () => void;
  /**
   * Puts a translated badge at the right of the row.
   */
  isNew?: boolean;
  /** What it started isn't over: it takes no presses meanwhile. */
  isBusy?: boolean;
  testId?: string;
};

/**
 * isVorplaUp wins over plan when both are set. With neither, left stays undefined and the glyph
 * named by icon is what Row has to show.
 */
export function MenuSectionCardItemView({
  icon,
  plan,
  isVorplaUp,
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
      left={
        isVorplaUp ? (
          <CreditBuildingGlyph color={colors.icons.main} />
        ) : (
          plan && <PlanBadge plan={plan} size={22} />
        )
      }
      title={text}
      right={isNew && <BadgeView text={i18n.t('accountPage.newBadge')} color={colors.actionBackground} />}
      onPress={onPress}
      isBusy={isBusy}
      testID={testId}
    />
  );
}

/** A gauge whose needle has risen. */
function CreditBuildingGlyph({ color }: { color: string }) {
  // Drawn on a grid of 24 units and scaled to 22, the size the plan badge gets too. The path is an
  // open arc followed by the needle from (12, 14) to (16, 9.5); the filled circle comes last and
  // covers the needle's foot.
  return (
    <Svg width={22} height={22} viewBox="0 0 24 24" {...pictureAccessibility()}>
      <Path
        d="M4.2 19A9.5 9.5 0 1 1 19.8 19M12 14L16 9.5"
        fill="none"
        stroke={color}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Circle cx={12} cy={14} r={2.4} fill={color} />
    </Svg>
  );
}
