/*
 * Presents the store pass with its features, a consent checkbox and its terms, and explains what
 * is missing or went wrong. The parent owns the answer and gets each change back through onChange,
 * so the section holds no state.
 */
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Consent } from '../agreements/Consent';
import { Note, Rule } from '../form/pieces';
import type { UpsellError } from '../flow/placeOrder';
import type { UpsellProduct } from '../model/types';
import { PlanHeading, PlanProblem, planStyles, PlanTerms } from './planPieces';

type Props = {
  pass: UpsellProduct;
  /** The name of a larger plan that is offered with the order. */
  larger?: string;
  /**
   * Unticked covers both a refusal and no answer yet; unlike a yes or no question, the checkbox
   * can't tell them apart.
   */
  isWanted: boolean;
  onChange: (isWanted: boolean) => void;
  mustAnswer: boolean;
  /**
   * Shown only while the pass is wanted, so unticking the box hides it. Every value except
   * 'unconfirmed' needs its own text under checkout.pass.
   */
  error?: UpsellError;
};

/** Some stores take a single-use card only from holders of the store pass. It is never added unasked. */
export function StorePassSection({ pass, larger, isWanted, onChange, mustAnswer, error }: Props) {
  const plan = pass.Name;
  // Drives both the highlighted card and the message that the pass is needed. Ticking the box
  // clears them at once, and as the error needs a ticked box, the two messages never appear
  // together.
  const isAsking = mustAnswer && !isWanted;
  return (
    <Card contentStyle={[planStyles.card, isAsking && planStyles.asking]} testID="store-pass-section">
      <PlanHeading product={pass} title={i18n.t('checkout.pass.title', { plan })} />
      <Note>{pass.Features.join(' · ')}</Note>
      <Rule />
      <Consent testID="store-pass-checkbox" value={isWanted} onChange={onChange}>
        {i18n.t('checkout.joinYes', { plan })}
      </Consent>
      <PlanTerms product={pass} />
      {larger && <Note>{i18n.t('checkout.pass.larger', { plan: larger })}</Note>}
      {isAsking && <PlanProblem>{i18n.t('checkout.pass.needed', { plan })}</PlanProblem>}
      {isWanted && error ? (
        <PlanProblem>
          {i18n.t(error === 'unconfirmed' ? 'checkout.notJoined.unconfirmed' : `checkout.pass.${error}`, {
            plan,
          })}
        </PlanProblem>
      ) : null}
    </Card>
  );
}
