/*
 * Draws a page with a heading, a group of radio buttons and a foot, and remembers which answer is
 * chosen. It doesn't know what the answers mean: the caller's `button` function gets the choice at
 * each render and returns the foot that acts on it. The two helpers at the top are the steps that
 * several setup pages share.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabeledRadioButton, type LabeledRadioButtonProps } from '@/components/inputs/LabeledRadioButton';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/routes/service';
import { GUTTER } from '@/components/page/frame';
import { navigateToAddBankByHand } from '../model/addPaymentMethodRoutes';

export const backToCardTab = () =>
  NavigationService.navigate({ routeName: 'TabStack', params: { screen: 'VirtualCard' } });

/**
 * Success leads to the card tab, just as when a card is kept.
 */
export const addBankByHand = () =>
  navigateToAddBankByHand({ onSuccess: backToCardTab, navigatingFrom: 'default', vorplaUp: false });

type Props<Option extends string> = {
  title: string;
  /**
   * The keys are the values handed to `button`, and their order is the order on screen.
   */
  options: Record<Option, LabeledRadioButtonProps>;
  /** The foot, for what is chosen. */
  button: (chosen: Option | undefined) => ReactNode;
  /**
   * Spread into `Page`; a caller with nothing to load leaves it out.
   */
  page?: Pick<ComponentProps<typeof Page>, 'isLoading' | 'hasFailed' | 'failedText' | 'onRetry'>;
  children?: ReactNode;
};

/** A question with its answers, none of them chosen at first. */
export function SetupChoice<Option extends string>({
  title,
  options,
  button,
  page,
  children,
}: Props<Option>) {
  // Undefined until the first press, so each `button` function has to cope with no choice. A
  // choice can be changed but not taken back.
  const [chosen, setChosen] = useState<Option>();
  return (
    <Page {...page} foot={button(chosen)}>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {title}
      </VorplaTextV2>
      <View role="radiogroup" aria-label={title} style={styles.box}>
        {(Object.keys(options) as Option[]).map((option, index) => (
          <View key={option}>
            {index > 0 && <Divider />}
            <LabeledRadioButton
              {...options[option]}
              isChecked={chosen === option}
              onSelectChangeBorder={false}
              onRadioButtonPress={() => setChosen(option)}
            />
          </View>
        ))}
      </View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 10, borderColor: theme.colors.divider, padding: GUTTER },
});
