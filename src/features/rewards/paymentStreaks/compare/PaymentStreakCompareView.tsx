/*
 * Shows each tier as a collapsible section with its benefits, either bare for a sheet or in a page
 * of its own. The exported view logs the visit and chooses the frame, and both ways end in Tiers.
 * There tierSectionsOf decides which section is the shopper's own, locked or open, and the
 * benefits are looked up by the same tier id. A press closes the host's modal first and then runs
 * the benefit's own action.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme, useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useBenefitPress } from '../useBenefitPress';
import { useFreshTier, useLoadStreak } from '../useStreak';
import { useTierBenefits } from '../useTierBenefits';
import { getPaymentStreakTierTranslation } from '../tierFunctions';
import { BenefitRow } from './BenefitRow';
import { type TierSection, tierSectionsOf } from './tierSections';

type Props = {
  /** Within a sheet, which has a title and a way out of its own. */
  hideStatusBarAndNav?: boolean;
  /**
   * Left out, it counts as true in tierSectionsOf, so the section opens from the first render.
   * False keeps isOpen false for every section.
   */
  enableCollapsibleAutoOpen?: boolean;
  /**
   * A full id such as payment_streak_tier_gold, since it is compared with the section ids. It
   * moves only the open section: the locks and the mark on the own tier still follow the shopper's
   * tier. An empty string falls back to that tier as well.
   */
  tierOverride?: string;
  /** Before a benefit leads elsewhere. */
  onCloseModal?: () => void;
};

/** All tiers with what they bring. Those above the shopper's are locked. */
export function PaymentStreakCompareView({ hideStatusBarAndNav, ...shown }: Props) {
  // The empty dependency list logs the visit on mount and not on later renders, for the sheet as
  // well as for the page.
  useEffect(() => {
    GAEventCatalog.PaymentStreaks.PaymentStreakCompareBenefitPageSeen();
  }, []);
  // The page is a component of its own so that its hooks, which load the streak and colour the
  // status bar, don't run within a sheet.
  return hideStatusBarAndNav ? <Tiers {...shown} /> : <ComparePage {...shown} />;
}

function ComparePage(shown: Props) {
  const navigation = useNavigation();
  // A link leads here past the screen that loads it.
  useLoadStreak(useIsStandardUser());
  useSetStatusBarColor(useAppTheme().colors.background, 200, useAppDispatch());
  return (
    <Page
      header={{
        title: i18n.t('tiers'),
        actionLeft: { type: 'icon', icon: 'chevron-left', iconSize: 32, onPress: navigation.goBack },
      }}
    >
      <Tiers {...shown} />
    </Page>
  );
}

function Tiers({ onCloseModal, ...shown }: Props) {
  // For a gold shopper the reached position is 2, so bronze, silver and gold (0 to 2) are unlocked
  // and platinum to onyx (3 to 5) are locked. A tier of null or an unknown id gives -1, which
  // locks all six.
  const sections = tierSectionsOf({ tier: useFreshTier(), ...shown });
  const benefits = useTierBenefits();
  const pressOf = useBenefitPress();

  // When pressOf has no action for the type, && passes the empty value on and the row gets no
  // handler, instead of one that would close the modal and lead nowhere.
  const pressBenefit = (benefitType: string) => {
    const press = pressOf(benefitType);
    return (
      press &&
      (() => {
        onCloseModal?.();
        press();
      })
    );
  };

  // The heads don't depend on the benefits: while these are missing, the optional chain gives each
  // section undefined as its content and the list of tiers still shows.
  return (
    <>
      {benefits?.subheading ? (
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {benefits.subheading}
        </VorplaTextV2>
      ) : null}
      <View style={styles.card}>
        {sections.map((section, position) => (
          <View key={section.id}>
            {position > 0 ? <Divider style={styles.divider} /> : null}
            <Collapse
              isCollapsed={!section.isOpen}
              headerContent={<TierHead {...section} />}
              content={benefits?.[section.id]?.benefit?.map((benefit) => (
                <BenefitRow
                  key={benefit.title}
                  benefit={benefit}
                  onPress={pressBenefit(benefit.benefitType)}
                />
              ))}
              contentContainerStyle={styles.benefits}
            />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The id gives both the badge and the translated name. A lock and the mark of the own tier never
 * meet, because a section is locked only when it lies after the own one, or when no own one was
 * found.
 */
function TierHead({ id, isLocked, isOwn }: TierSection) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.head}>
      {isLocked ? (
        <MaterialIcon name="lock-outline" size={32} color={colors.grayIcon} />
      ) : (
        <PaymentStreakIcons paymentStreakTier={id} iconSize="medium" />
      )}
      <VorplaTextV2 dynamicType="Headline" style={styles.name}>
        {getPaymentStreakTierTranslation(id)}
      </VorplaTextV2>
      {isOwn ? (
        <VorplaTextV2
          dynamicType="Caption2"
          fontWeight="medium"
          color="secondary"
          style={[styles.chip, { backgroundColor: colors.actionTransparent }]}
        >
          {i18n.t('yourTierCompare')}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

/**
 * Built once when the module loads, so the border colour comes from the static theme. A colour
 * that has to follow useAppTheme must be set inline, as the chip's background is.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    borderRadius: 16,
    paddingHorizontal: Spacing.SIXTEEN,
  },
  divider: { marginVertical: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.FIFTYSIX,
  },
  name: { flex: 1 },
  chip: {
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 12,
    overflow: 'hidden',
  },
  benefits: { paddingBottom: Spacing.EIGTH },
});
