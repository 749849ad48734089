/*
 * Lists the kinds of payment method a shopper can add and hands the choice to a callback of the
 * parent. Outside the initial flow each row is a button that runs its action at once. In the
 * initial flow a row is a radio button that only stores its id in local state, and the continue
 * button later looks up that id among the options and runs its action. The option list is built
 * anew on each render, from the callbacks, the first saved card and the fee flag, so both paths
 * share one source of titles and actions.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { Glyph } from '@/components/icons/Glyph';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RadioButton } from '@/components/inputs/RadioButton';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectPaymentCards } from '../model/paymentMethodSelectors';
import { describeFee, nameWithType } from '../model/paymentMethodTexts';

/**
 * The two flows use different callbacks for the third row: `onCardSelectForSchedulePayment` runs
 * in the initial flow alone, `onAddPrepaidCardPress` outside it alone. Bank and card are offered
 * in both.
 */
type Props = {
  onAddBankPress: () => void;
  onAddCardPress: () => void;
  onAddPrepaidCardPress: () => void;
  /** Pay the later instalments with the card that is saved already. */
  onCardSelectForSchedulePayment: () => void;
  /** The shopper sets up payment methods for the first time: they choose first, and go on then. */
  isInitialFlow?: boolean;
  /**
   * Reaches the continue button and nothing else, so it has no effect outside the initial flow.
   */
  isLoading?: boolean;
};

/**
 * `id` serves as the React key and as the value kept in `selected`, so it has to be unique within
 * the list. An empty `title` means that the text is not there yet, and the row shows loading dots
 * in its place.
 */
type Option = {
  id: 'checking-account' | 'card' | 'added-card' | 'prepaid-card';
  title: string;
  /**
   * Drawn in the initial flow only, even where an option brings one, as the bank account does.
   */
  subText?: string;
  icon: 'institution' | 'credit-card';
  action: () => void;
};

/**
 * Both card rows take this text. Only the fee that is put into it differs.
 */
const FEE_KEY = 'PMbottomSheet.addPM.cardFeeDisclaimerSubtitle';

/** What kind of payment method to add. */
export function AddPaymentMethodSliceUpView({ isInitialFlow = false, isLoading, ...props }: Props) {
  const { colors } = useAppTheme();
  // Undefined until the first press, which keeps the continue button disabled. Outside the initial
  // flow nothing sets it.
  const [selected, setSelected] = useState<Option['id']>();
  // Undefined while the list of cards is empty. The row for the added card then gets an empty
  // title and no fee of its own.
  const [firstCard] = useAppSelector(selectPaymentCards);
  // The fee for a card that is still to be added. A card that is saved already brings its own
  // `preference_fee`, which is why `feeOf` takes the fee as an argument.
  const profileFee = useAppSelector((state) => selectProfile(state)?.preference_fee);
  const hasCardFee = useAppSelector(selectHasCardFee);
  // Gives a fee text only when the flag is on and this very row is chosen. With 'card' selected,
  // `feeOf('card', …)` describes the profile's fee while `feeOf('added-card', …)` is undefined, so
  // at most one row shows a fee at a time.
  const feeOf = (id: Option['id'], fee: typeof profileFee) =>
    hasCardFee && selected === id ? describeFee(FEE_KEY, fee) : undefined;

  // There are three rows in either flow. Only the last one changes: the saved card in the initial
  // flow, a prepaid card otherwise.
  const options: Option[] = [
    {
      id: 'checking-account',
      title: i18n.t('PMbottomSheet.addPM.checkingAccount'),
      subText: i18n.t('PMbottomSheet.addPM.checkingAccountSubtext'),
      icon: 'institution',
      action: props.onAddBankPress,
    },
    {
      id: 'card',
      title: i18n.t('PMbottomSheet.addPM.creditDebitCard'),
      subText: feeOf('card', profileFee),
      icon: 'credit-card',
      action: props.onAddCardPress,
    },
    isInitialFlow
      ? {
          id: 'added-card',
          title: firstCard ? `${nameWithType(firstCard)} ••••${firstCard.account_short_id}` : '',
          subText: feeOf('added-card', firstCard?.preference_fee),
          icon: 'credit-card',
          action: props.onCardSelectForSchedulePayment,
        }
      : {
          id: 'prepaid-card',
          title: i18n.t('PMbottomSheet.addPM.prepaidCard'),
          icon: 'credit-card',
          action: props.onAddPrepaidCardPress,
        },
  ];

  // The continue button finds the action by id at the moment of the press, in the list of the
  // latest render. The optional call covers the case of no match, when nothing happens.
  return (
    <View style={styles.view}>
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
        {isInitialFlow
          ? i18n.t('PMbottomSheet.addPM.initialFlowHeading')
          : i18n.t('PMbottomSheet.addPM.bankOrCardTitle')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        <VorplaTextV2
          dynamicType="Subhead"
          accessibilityRole="link"
          style={{ color: colors.action }}
          onPress={() => openUrl(ConfigMap.getCurrent().legalUrls.nonElectronicPaymentOptions ?? '')}
        >
          {i18n.t('PMbottomSheet.addPM.nonElectronicTitle')}
        </VorplaTextV2>
        {` ${i18n.t('PMbottomSheet.addPM.nonElectronicSubtext')}`}
      </VorplaTextV2>
      <View fsClass="fs-unmask" style={[styles.box, { borderColor: colors.borderLight }]}>
        {options.map(({ id, title, subText, icon, action }, index) => {
          // The row and its radio mark share this handler, so a press on either has the same
          // result. In the initial flow it must not run `action`, or the shopper would leave
          // before seeing the fee.
          const press = isInitialFlow ? () => setSelected(id) : action;
          return (
            <TouchableOpacity
              key={id}
              accessibilityRole={isInitialFlow ? 'radio' : 'button'}
              aria-checked={isInitialFlow ? selected === id : undefined}
              onPress={press}
              style={[styles.row, { borderColor: colors.borderLight }, index > 0 && styles.line]}
            >
              <View style={[styles.circle, { backgroundColor: colors.backgroundGrayTransparent }]}>
                <Glyph family="FontAwesome" name={icon} size={15} color={colors.grayIcon} />
              </View>
              <View style={styles.texts}>
                {title ? (
                  <VorplaTextV2 dynamicType="Callout" fsClass="fs-mask">
                    {title}
                  </VorplaTextV2>
                ) : (
                  <LoadingDots size={8} color={colors.action} />
                )}
                {isInitialFlow && subText ? (
                  <VorplaTextV2 dynamicType="Footnote" color="info">
                    {subText}
                  </VorplaTextV2>
                ) : null}
              </View>
              {isInitialFlow ? (
                <RadioButton value={selected === id} onPress={press} isMarkOnly />
              ) : (
                <MaterialIcon name="chevron-right" size={24} color={colors.primary} />
              )}
            </TouchableOpacity>
          );
        })}
      </View>
      {isInitialFlow ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('PMbottomSheet.addPM.continue')}
          disabled={!selected}
          isLoading={isLoading}
          onPress={() => options.find(({ id }) => id === selected)?.action()}
          containerStyle={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The radius of `circle` is half its side, 17.5 of 35, which makes it round. `line` draws a top
 * border and is applied from index 1 on, so three rows get two lines between them and none against
 * the edge of the box.
 */
const styles = StyleSheet.create({
  view: { gap: Spacing.EIGTH },
  box: { borderWidth: 1, borderRadius: 10, marginVertical: Spacing.EIGTH },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.SIXTYFOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
  },
  line: { borderTopWidth: 1 },
  circle: { width: 35, height: 35, borderRadius: 17.5, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: Spacing.TWO, alignItems: 'flex-start' },
  button: { alignSelf: 'stretch' },
});
