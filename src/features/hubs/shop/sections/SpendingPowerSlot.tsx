import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { StreakAndPowerBanner } from '@/features/rewards/paymentStreaks/banner/StreakAndPowerBanner';
import { useShop } from '../shopContext';
import { sectionStyles } from './sectionStyles';

/** Where the account is reached from the header, the header tells the spending power too. */
export function SpendingPowerSlot() {
  const { signIn, addCard } = useShop();
  if (useAccountTabRelocationEnabled()) return null;
  return <StreakAndPowerBanner style={sectionStyles.card} onSignIn={signIn} onAddCard={addCard} />;
}
