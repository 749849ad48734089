import { Pressable, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { captureException } from '@/platform/crashReporting';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { onboardUserToUpsideRequest } from '../model/earnSlice';
import { SourceIcon } from './SourceIcon';
import { useFollowEntry } from './useFollowEntry';

type Props = {
  title: string;
  body: string;
  /** The kind of partner. */
  source: string;
  pill: string;
  /** The answer of `getEarnContentLink`. */
  ctaLink: string;
  openUrlInWebView: boolean;
  userId: string;
  featureBadgeText?: string;
  logoUrl?: string;
  onOpenLoginSignupModal?: () => void;
};

export function WaysToEarnCard({
  title,
  body,
  source,
  pill,
  ctaLink,
  openUrlInWebView,
  userId,
  featureBadgeText,
  logoUrl,
  onOpenLoginSignupModal,
}: Props) {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector((state) => state.earnSlice.upsideOnboardSuccess);
  const follow = useFollowEntry();

  const press = () => {
    const needsAccount = ctaLink === 'login_signup';
    // The partner refuses guests, and the page would take that for a failure of the offers.
    if (!isOnboarded && !needsAccount && source.toLowerCase() === 'upside')
      dispatch(onboardUserToUpsideRequest());
    GAEventCatalog.EarnTab.EarnProductCardPressed(source);
    if (!ctaLink) return;
    if (needsAccount && onOpenLoginSignupModal) onOpenLoginSignupModal();
    else {
      follow({ source, link: ctaLink, open_url_in_web_view: openUrlInWebView, userId }).catch(
        captureException,
      );
    }
  };

  return (
    <Pressable
      testID="ways-to-earn-card"
      accessibilityRole="button"
      onPress={press}
      style={({ pressed }) => [styles.card, !!featureBadgeText && styles.featured, pressed && styles.pressed]}
    >
      {logoUrl ? (
        <Image source={logoUrl} accessibilityLabel="" contentFit="cover" style={styles.logo} />
      ) : (
        <View style={styles.logo}>
          <SourceIcon source={source} size={48} />
        </View>
      )}
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout" fontWeight="bold">
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" color="primary">
          {body}
        </VorplaTextV2>
        {pill ? (
          <Chip
            content={pill}
            chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
            chipTextSize="small"
            fontWeight="medium"
            textTransform="none"
            style={styles.pill}
          />
        ) : null}
      </View>
      {featureBadgeText ? (
        <View style={styles.badge}>
          <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color="contrast" numberOfLines={1}>
            {`💫 ${featureBadgeText}`}
          </VorplaTextV2>
        </View>
      ) : null}
    </Pressable>
  );
}

const { borderLight, primary } = theme.colors;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: borderLight,
  },
  featured: { marginTop: Spacing.EIGTH + Spacing.FOUR, borderColor: primary },
  pressed: { opacity: 0.7 },
  logo: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  texts: { flex: 1, gap: Spacing.FOUR },
  pill: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: Spacing.TWO },
  badge: {
    position: 'absolute',
    top: -12,
    right: Spacing.SIXTEEN,
    maxWidth: '80%',
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 100,
    backgroundColor: primary,
  },
});
