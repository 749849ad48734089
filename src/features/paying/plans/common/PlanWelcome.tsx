/*
 * Greets a member with a large badge, a few lines of text and one button. `PlanWelcome` is the
 * whole screen and lays `WelcomeWords` on the plan's background; the words can also be used alone.
 * The plan decides both background and text colour, and the two must change together to stay
 * readable.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { PageButton } from '@/components/page/PageButton';
import { useBottomRoom } from '@/components/page/useBottomRoom';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import type { PlanKind } from '../model/types';
import { PlanBackdrop } from './PlanHero';
import { PlanBadge } from './PlanLogo';
import { planLooks } from '../model/planLooks';

type Words = { plan: PlanKind; overline?: string; title: string; text?: string; children?: ReactNode };

/** Premium welcomes on its night sky, the others on their light colour. */
export const welcomeColorOf = (plan: PlanKind) => (plan === 'premium' ? 'contrast' : 'primary');

/**
 * Paints no background of its own. Used outside `PlanWelcome`, it needs a dark one for Premium and
 * a light one for the other plans. Children that are texts should take their colour from
 * `welcomeColorOf` too.
 */
export function WelcomeWords({ plan, overline, title, text, children }: Words) {
  const color = welcomeColorOf(plan);
  return (
    <View style={styles.words}>
      <Animated.View entering={ZoomIn.duration(500)} style={styles.badge}>
        <PlanBadge plan={plan} size={112} />
      </Animated.View>
      {overline ? (
        <CenteredText type="Callout" color={color}>
          {overline}
        </CenteredText>
      ) : null}
      <CenteredText type="LargeTitle" color={color}>
        {title}
      </CenteredText>
      {text ? (
        <CenteredText color={color} style={styles.text}>
          {text}
        </CenteredText>
      ) : null}
      {children}
    </View>
  );
}

type Props = Words & { button: { title: string; onPress: () => void; isLoading?: boolean } };

/** A whole screen that greets a new member, or one who has come back. */
export function PlanWelcome({ button, ...words }: Props) {
  // Read from `words` rather than taken out of the props, because `WelcomeWords` needs `plan` as
  // well.
  const { plan } = words;
  // Stands in for the bottom part of the page's `padding`, so that the button keeps clear of the
  // screen's lower edge.
  const paddingBottom = useBottomRoom() + Spacing.SIXTEEN;
  const isDark = plan === 'premium';
  // The safe area is transparent to let the tint, or Premium's backdrop over it, reach the edges
  // of the screen.
  return (
    <View style={[styles.fill, { backgroundColor: planLooks[plan].tint }]} testID="planWelcome">
      {isDark ? <PlanBackdrop plan={plan} /> : null}
      <StyledSafeArea backgroundColor={theme.colors.transparent}>
        <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
          <WelcomeWords {...words} />
          <PageButton
            kind={isDark ? 'secondary' : 'primary'}
            innerContainerStyle={isDark && styles.light}
            {...button}
          />
        </ScrollView>
      </StyledSafeArea>
    </View>
  );
}

/**
 * `page` and `words` both grow: a short greeting is centred with the button at the foot, and a
 * long one scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, padding: Spacing.SIXTEEN },
  words: { flexGrow: 1, justifyContent: 'center', gap: Spacing.EIGTH, padding: Spacing.SIXTEEN },
  badge: { alignSelf: 'center', marginBottom: Spacing.TWENTYFOUR },
  text: { marginBottom: Spacing.EIGTH },
  light: { backgroundColor: theme.colors.card },
});
