/*
 * Introduces the virtual card to a shopper of one particular store, using the program token and
 * store name from the route. The token picks the artwork, and the name is filled into the heading,
 * the pay-later line and the numbered steps. The button at the foot leads on to the CardRoot
 * screen, while the header's close action goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { StepView } from '@/components/layout/StepView';
import { Divider } from '@/components/modals/Divider';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardArtwork } from '@/features/paying/virtualCards/card/CardArtwork';
import { useRouteParams } from '@/navigation/routes/hooks';

/**
 * Shared by the first step's title and the button at the foot, so the step that speaks of the
 * button below names it exactly.
 */
const ACTIVATE = 'Activate the Vorpla Virtual Card';

/** The programme's wording is agreed with the retailer, and in English only. */
const stepsAt = (storeName: string) => [
  [
    ACTIVATE,
    'Click on the button below to instantly activate your card and add the card to your mobile wallet.',
  ],
  ['See your spending power', 'Tap “Check Spending Power” to see how much you can spend with your card.'],
  [
    'Shop online or in-store',
    `Use the Vorpla Virtual Card details at ${storeName} to complete your checkout.`,
  ],
  [
    'Complete your checkout',
    `Enter the Virtual Card details at checkout on the ${storeName} website or tap your mobile wallet at the payment terminal in store.`,
  ],
];

/** For a shopper at the door of a store that takes the card, who can't use the card yet. */
export function TargetIntroModal() {
  const navigation = useNavigation();
  // Both values come from whoever opens the route. The store name goes into translated and fixed
  // English texts alike.
  const { programToken, storeName } = useRouteParams<'TargetIntroModal'>();
  // Steps are numbered from their position, so index 0 is shown as step 1 and the last of the four
  // as step 4. Their titles serve as React keys and must therefore stay different from each other.
  return (
    <Page
      isOnlyText
      fsClass="fs-unmask"
      header={{ actionRight: closeAction(navigation.goBack) }}
      foot={<PageButton title={ACTIVATE} onPress={() => navigation.navigate('CardRoot')} />}
    >
      <CardArtwork programToken={programToken} width="60%" />
      <View style={styles.accepted}>
        <MaterialIcon name="storefront" size={24} color={theme.colors.action} />
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.shrinks}>
          {i18n.t('retailerIntro.acceptedAt', { storeName })}
        </VorplaTextV2>
      </View>
      <Divider />
      <VorplaTextV2 dynamicType="Subhead">{i18n.t('targetbuynowpaylater', { storeName })}</VorplaTextV2>
      {stepsAt(storeName).map(([title, description], index) => (
        <StepView key={title} step={index + 1} title={title} description={description} />
      ))}
    </Page>
  );
}

/**
 * React Native doesn't shrink flex children by default. With shrinks on the heading, a long store
 * name wraps beside the icon instead of running past the edge of the row.
 */
const styles = StyleSheet.create({
  accepted: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.EIGTH },
  shrinks: { flexShrink: 1 },
});
