/*
 * Lets the shopper choose between a gift card and a virtual card for a store. The choice stays in
 * this view until Continue hands it to the parent, which decides what opens next. The shopper's
 * cohorts and the store decide whether the gift card option carries the note about the service
 * fee.
 */
import { useState, type ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Divider } from '@/components/modals/Divider';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { getUserSubscriptionPreviewStatus } from '@/features/paying/cardTab/model/manageCardHelpers';

export type ShoppingMethod = 'gift-card' | 'virtual-card';

type Props = {
  store: Store;
  isGiftcardMerchant: boolean;
  onContinuePress: (method: ShoppingMethod) => void;
  onClose: () => void;
};

export function ChooseShoppingMethodView({ store, isGiftcardMerchant, onContinuePress, onClose }: Props) {
  // Something is selected from the start, so Continue has a method to pass on and needs no
  // disabled state.
  const [method, setMethod] = useState<ShoppingMethod>('gift-card');
  const cohorts = useAppSelector(selectCohorts);
  // Either reason is enough. With no preview status, a gift card merchant shows the note as long
  // as the first entry of the cohort check is false: true && !false gives true. If that entry is
  // true, the note depends on the preview status alone.
  const savesFee =
    !!getUserSubscriptionPreviewStatus(cohorts, store) ||
    (isGiftcardMerchant && !checkIfUserIsInVorplaLumivo(cohorts)[0]);

  // A plain function that returns elements, not a component: one defined in here would be a new
  // type on each render, and React would mount its boxes anew. The name picks the translation
  // keys, and a pill that is false or left out draws nothing.
  const option = (value: ShoppingMethod, name: 'useGiftCard' | 'useVirtualCard', pill?: ReactNode) => (
    <RadioBox isSelected={method === value} onPress={() => setMethod(value)} containerStyle={styles.option}>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout">{i18n.t(`chooseShoppingMethod.${name}.title`)}</VorplaTextV2>
        {pill}
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t(`chooseShoppingMethod.${name}.subtitle`)}
        </VorplaTextV2>
      </View>
    </RadioBox>
  );
  return (
    <SheetFrame
      title={i18n.t('chooseShoppingMethod.title')}
      onClose={onClose}
      foot={
        <PageButton
          title={i18n.t('chooseShoppingMethod.continueButton')}
          onPress={() => onContinuePress(method)}
        />
      }
    >
      <View role="radiogroup" aria-label={i18n.t('chooseShoppingMethod.title')} style={styles.box}>
        {option(
          'gift-card',
          'useGiftCard',
          savesFee && (
            <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.pill}>
              {i18n.t('chooseShoppingMethod.useGiftCard.noServiceFeeDisclaimer')}
            </VorplaTextV2>
          ),
        )}
        <Divider style={styles.rule} />
        {option('virtual-card', 'useVirtualCard')}
      </View>
    </SheetFrame>
  );
}

/**
 * The options and the rule have no outer margins, so they meet inside the one border. The pill
 * needs its hidden overflow because iOS doesn't clip a text's background to its rounded corners
 * otherwise.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8, borderColor: theme.colors.borderLight },
  option: { padding: Spacing.SIXTEEN, marginTop: 0, marginBottom: 0 },
  rule: { marginTop: 0, marginBottom: 0 },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacing.FOUR },
  pill: {
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.TWO,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: theme.colors.lightInfoBlue,
  },
});
