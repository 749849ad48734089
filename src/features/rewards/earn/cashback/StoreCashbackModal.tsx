/*
 * Tells in a sheet what one store gives back, with its conditions as HTML and the steps to earn
 * it. Closing takes two stages: the button and the sheet's own close only set `isVisible` to
 * false, and `leave` runs once the sheet has gone. It then takes the route away, reports the
 * closing and, if the shopper pressed the button, calls the `onShopNow` that came with the route.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { HtmlRenderView } from '@/components/html/HtmlRenderView';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CashbackChip } from '@/features/stores/storeDirectory/tiles/CashbackChip';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { openSite } from '@/navigation/routes/openSite';
import { useRouteParams } from '@/navigation/routes/hooks';

const item = 'cashback_modal';

/** What a store gives back, when, and what the shopper has to do for it. */
export function StoreCashbackModal() {
  const navigation = useNavigation();
  // `onShopNow` is optional. Without it the sheet has no button at its foot, and closing just goes
  // back.
  const { store, onShopNow } = useRouteParams<'StoreCashbackBottomSheet'>();
  // The program may be missing, so each use below allows for it: the delay, for example, falls
  // back to an empty text.
  const { id: storeId, name: storeName, cashback_program: program } = store;
  const [isVisible, setVisible] = useState(true);
  // A ref, because nothing on screen depends on it: `shop` writes it and `leave` reads it later,
  // without a render in between being needed.
  const wantsToShop = useRef(false);
  // Reported on opening, and again only if the route brings a different store.
  useEffect(() => {
    GAEventCatalog.Cashback.CashbackModalSeen({ item, storeId, storeName });
  }, [storeId, storeName]);

  // Only notes the wish and starts the closing. The shopping itself begins in `leave`, after the
  // sheet is hidden.
  function shop() {
    wantsToShop.current = true;
    setVisible(false);
  }

  // The order matters: the route is popped before `onShopNow` runs. Were it the other way round,
  // `goBack` could take away the screen that the callback has just opened.
  function leave() {
    navigation.goBack();
    GAEventCatalog.Cashback.CashbackModalClosed({ item, storeId, storeName });
    if (wantsToShop.current) onShopNow?.();
  }

  // Used twice: as the sheet's title, which is hidden, and as the heading in its body.
  const title = i18n.t('cashback.modalInfo.cashbackAt', { storeName });
  return (
    <Sheet
      testID="cashback-sheet"
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={() => setVisible(false)}
      onModalHide={leave}
      foot={onShopNow && <PageButton title={i18n.t('cashback.modalInfo.shopNow')} onPress={shop} />}
    >
      <View style={styles.top}>
        <View style={styles.pictures}>
          <CashbackIcon width={72} height={72} />
          <View style={styles.logo}>
            <StoreLogo store={store} size={72} />
          </View>
        </View>
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.title}>
          {title}
        </VorplaTextV2>
        <CashbackChip cashback={program?.cashback_rate} isUpTo={program?.is_up_to} />
      </View>
      <HtmlRenderView
        content={program?.eligibility_and_exclusion_note}
        baseStyle={styles.note}
        tagsStyles={htmlTagsStyles}
        renderersProps={{
          a: { onPress: (_event, website) => openSite(navigation, { website, displayCardButton: false }) },
        }}
      />
      <Section title={i18n.t('cashback.modalInfo.whenYoullEarnCashback')}>
        <VorplaTextV2 dynamicType="Body">
          {i18n.t('cashback.modalInfo.whenYoullEarnCashbackDescription', {
            commission_confirmation_delta: program?.commission_confirmation_delta ?? '',
          })}
        </VorplaTextV2>
      </Section>
      <Section title={i18n.t('cashback.modalInfo.howIsCashbackCalculated')}>
        <VorplaTextV2 dynamicType="Body">
          {i18n.t('cashback.modalInfo.howIsCashbackCalculatedDescription')}
        </VorplaTextV2>
      </Section>
      <Section title={i18n.t('cashback.modalInfo.howToEarnCashback')}>
        {([1, 2, 3] as const).map((step) => {
          const text = i18n.t(`cashback.modalInfo.howToEarnCashbackItem${step}`);
          // The part up to and including the colon is set in medium weight. For "Shop: pay here"
          // the colon is at 4, so `cut` is 5 and splits it into "Shop:" and " pay here". Without a
          // colon `indexOf` gives -1 and `cut` is 0: only the step number stands out and the text
          // stays whole.
          const cut = text.indexOf(':') + 1;
          return (
            <VorplaTextV2 key={step} dynamicType="Body">
              <VorplaTextV2
                dynamicType="Body"
                fontWeight="medium"
              >{`${step}. ${text.slice(0, cut)}`}</VorplaTextV2>
              {text.slice(cut)}
            </VorplaTextV2>
          );
        })}
      </Section>
    </Sheet>
  );
}

/**
 * Shared by all six heading levels, so a note can't bring in a larger one. `as const` keeps '700'
 * a literal, where a plain string would be too wide a type for a font weight.
 */
const heading = {
  fontSize: 13,
  lineHeight: 16,
  fontWeight: '700',
  letterSpacing: 0.4,
  marginTop: Spacing.FOUR,
  marginBottom: Spacing.EIGTH + Spacing.FOUR,
} as const;

/** The note stays small, whatever it is written in. */
export const htmlTagsStyles = {
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  h6: heading,
  p: { fontSize: 13, fontWeight: '400', marginBottom: Spacing.FOUR },
  li: { fontSize: 13, lineHeight: 18, fontWeight: '400', marginLeft: Spacing.EIGTH },
  ul: { marginTop: 0, marginBottom: Spacing.FOUR, paddingLeft: 18 },
  ol: { marginTop: 0, marginBottom: Spacing.FOUR },
} as const;

/**
 * In the reversed row the logo stands left of the coin although it comes second, and a later child
 * is painted on top. The negative margin pulls the two together.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: Spacing.EIGTH },
  // Reversed, so that the logo lies over the coin.
  pictures: { flexDirection: 'row-reverse' },
  logo: { marginRight: -Spacing.SIXTEEN },
  title: { textAlign: 'center' },
  note: { fontSize: 13, lineHeight: 18 },
});
