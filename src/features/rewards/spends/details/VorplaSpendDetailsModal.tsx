/*
 * Shows one spend in a sheet: title, logos, amount, a box of details, a footnote and a button. The
 * parent decides when it is open and supplies values ready for display; nothing is loaded or
 * formatted here beyond the plus sign. Several merchants are drawn as a row of overlapping
 * circles, while one or none gives a single circle beside a coin. Amount, details, footnote and
 * button each drop out when they aren't given.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SPEND_DETAILS_STATUS_KEY } from '../model/spendConstants';
import type { SpendDetailRow, SpendMerchantNameAndLogo } from '../model/types';

/**
 * `onCTAPress` has no effect without `CTAText`, because the text decides whether there is a
 * button.
 */
type VorplaSpendDetailsModalProps = {
  isVisible: boolean;
  onModalClose: () => void;
  onCTAPress?: () => void;
  title?: string;
  logo?: string;
  /** As it is shown, behind a plus sign. */
  spendAmount?: string;
  details: SpendDetailRow[];
  footnote?: ReactNode;
  CTAText?: string;
  /** The store's name. Its initial stands in for a missing logo. */
  earnedAt?: string;
  merchantNamesAndLogos?: SpendMerchantNameAndLogo[];
};

/**
 * One shared list for a missing prop, so the default keeps its identity from one render to the
 * next.
 */
const noMerchants: SpendMerchantNameAndLogo[] = [];

/** Everything about one spend: where it came from, how much it is, until when and where it counts. */
export const VorplaSpendDetailsModal = memo(function VorplaSpendDetailsModal({
  isVisible,
  onModalClose,
  onCTAPress,
  title = i18n.t('vorplaSpendLabel'),
  logo,
  spendAmount,
  details,
  footnote,
  CTAText,
  earnedAt,
  merchantNamesAndLogos = noMerchants,
}: VorplaSpendDetailsModalProps) {
  // The title is passed to the sheet but hidden there, as the headline below draws it. For the
  // single circle, the first merchant takes precedence over `logo` and `earnedAt`, even if it has
  // no logo itself; those two count only when the list is empty.
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onModalClose}
      fsClass="fs-unmask"
      foot={CTAText ? <PageButton title={CTAText} onPress={onCTAPress} /> : null}
    >
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.centered}>
        {title}
      </VorplaTextV2>
      <View style={styles.logos} aria-hidden>
        {merchantNamesAndLogos.length > 1 ? (
          <MerchantLogos merchants={merchantNamesAndLogos} />
        ) : (
          <>
            <LogoCircle
              style={styles.overlapping}
              {...(merchantNamesAndLogos[0] ?? { logo, name: earnedAt })}
            />
            <View style={styles.coin}>
              <SpendTokenIcon width={72} height={72} />
            </View>
          </>
        )}
      </View>
      {spendAmount ? (
        <View>
          <VorplaTextV2 dynamicType="Title2" fontWeight="bold" style={[styles.centered, styles.amount]}>
            {`+${spendAmount}`}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" style={styles.centered}>
            {i18n.t('vorplaSpendLabel')}
          </VorplaTextV2>
        </View>
      ) : null}
      {details.length > 0 ? <DetailsBox details={details} /> : null}
      {footnote}
    </Sheet>
  );
});

/**
 * The most circles in the row, counting the one that says how many more there are.
 */
const SHOWN_LOGOS = 5;

function MerchantLogos({ merchants }: { merchants: SpendMerchantNameAndLogo[] }) {
  // Five merchants are all shown. Six would need a sixth circle, so four are shown and the last
  // circle says "+2". The count is therefore never "+1": that place would fit the merchant's own
  // logo.
  const shown = merchants.length > SHOWN_LOGOS ? merchants.slice(0, SHOWN_LOGOS - 1) : merchants;
  const more = merchants.length - shown.length;
  // Each circle but the last in the row is pulled under its neighbour. The last logo is pulled as
  // well when the count follows it, hence the check on `more`. The index serves as key because
  // merchants come without an id, and two could share a name.
  return (
    <>
      {shown.map((merchant, i) => (
        <LogoCircle key={i} {...merchant} style={(i < shown.length - 1 || more > 0) && styles.underNext} />
      ))}
      {more > 0 ? (
        <View style={styles.circle}>
          <VorplaTextV2 dynamicType="Title3" fontWeight="medium" color="secondary">
            {`+${more}`}
          </VorplaTextV2>
        </View>
      ) : null}
    </>
  );
}

type LogoCircleProps = { name?: string; logo?: string; style?: StyleProp<ViewStyle> };

/**
 * Fills the circle with exactly one thing: the logo, else the name's initial, else the app's mark.
 * An empty string counts as missing, for the logo and the name alike.
 */
function LogoCircle({ name, logo, style }: LogoCircleProps) {
  return (
    <View style={[styles.circle, style]}>
      {logo ? <Image source={logo} accessibilityLabel="" contentFit="contain" style={styles.logo} /> : null}
      {!logo && name ? <MerchantInitialLetterLogo logoSize={64} storeName={name} /> : null}
      {!logo && !name ? (
        <VorplaLogoIcon classicIcon containerStyle={styles.logo} iconStyle={styles.logo} />
      ) : null}
    </View>
  );
}

/**
 * The row is chosen by its `key`, not its label, so the status keeps its green chip in every
 * language. The keys also identify the rows to React and must differ within one list.
 */
function DetailsBox({ details }: { details: SpendDetailRow[] }) {
  return (
    <View style={styles.box}>
      {details.map(({ key, label, value }) => (
        <View key={key} style={styles.detail}>
          <VorplaTextV2 dynamicType="Body" fontWeight="medium" style={styles.label}>
            {label}
          </VorplaTextV2>
          {key === SPEND_DETAILS_STATUS_KEY ? (
            <Chip
              content={value}
              chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
              chipTextSize="xSmall"
              textSizeOverride="Caption1"
              textTransform="none"
            />
          ) : (
            <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.value}>
              {value}
            </VorplaTextV2>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Kept outside the style sheet so that it can be spread into `styles.circle` and also serve as it
 * is for logo and coin, which keeps all three the same size. The radius is half of 72 and has to
 * change with it.
 */
const circle = { width: 72, height: 72, borderRadius: 36 };

/**
 * `underNext` and `overlapping` shift by the same distance, but differ in what lies on top.
 * Without a `zIndex` the next circle, drawn later, covers the one before; with it the store's logo
 * stays above the coin.
 */
const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  amount: { color: theme.colors.successActionDark },
  logos: { flexDirection: 'row', justifyContent: 'center' },
  circle: {
    ...circle,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.card,
    boxShadow: '0px 4px 5px rgba(0, 0, 0, 0.1)',
  },
  logo: circle,
  underNext: { marginRight: -Spacing.SIXTEEN },
  overlapping: { marginRight: -Spacing.SIXTEEN, zIndex: 1 },
  coin: circle,
  box: {
    gap: Spacing.EIGTH,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
  },
  detail: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.EIGTH },
  label: { flexShrink: 1 },
  value: { maxWidth: 160, textAlign: 'right' },
});
