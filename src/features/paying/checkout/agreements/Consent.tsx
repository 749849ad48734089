/*
 * Holds what both countries' terms share: the props they take, a checkbox with a text beside it,
 * and the link to the subscription terms.
 */
import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { ConfigMap } from '@/core/config/configMap';
import { TermsLink } from '../form/TermsLink';
import { Note } from '../form/pieces';

export type TermsProps = {
  /**
   * Read by the United States box; the Canadian terms keep their own ticks.
   */
  checked: boolean;
  setChecked: (isChecked: boolean) => void;
  /** The texts name the button that completes the order. */
  buttonText: string;
  isSubscriptionSelected: boolean;
};

type Props = { value: boolean; onChange: (isChecked: boolean) => void; testID: string; children: ReactNode };

/** A box and what it agrees to. Only a press counts as a change. */
export function Consent({ value, onChange, testID, children }: Props) {
  // The box is controlled by `value`, and a report that equals it is dropped. With `value` false,
  // a reported false does nothing and a reported true reaches `onChange`.
  return (
    <CheckBoxWithInput
      testID={testID}
      value={value}
      immediateUpdateOnValueChange
      onChange={(reported) => reported !== value && onChange(reported)}
      contentElement={<Note color="default">{children}</Note>}
      innerContainerStyle={styles.row}
    />
  );
}

export function SubscriptionTerms({ children }: { children: string }) {
  return (
    <TermsLink
      event="subscription_terms_link"
      url={ConfigMap.getCurrent().legalUrls.premiumSubscriptionTerms}
    >
      {children}
    </TermsLink>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'flex-start' } });
