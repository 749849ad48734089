import { accordionStories } from './stories/accordion';
import { autoTextLinkStories } from './stories/autoTextLink';
import { badgeStories } from './stories/badge';
import { bannerStories } from './stories/banner';
import { benefitIconStories } from './stories/benefitIcons';
import { sideBySideButtonStories, stackedButtonStories } from './stories/buttonGroups';
import { calendarModalStories } from './stories/calendarModal';
import { calloutStories } from './stories/callout';
import { alertStories, blankCardStories, radioBoxStories } from './stories/cards';
import { cardPanelStories } from './stories/cardPanel';
import { centerViewStories } from './stories/centerView';
import { chipStories } from './stories/chip';
import { cmsBannerStories } from './stories/cmsBanner';
import { offerResultStories, spendingPowerStories } from './stories/spendingPower';
import { coloredIconStories } from './stories/coloredIcons';
import { creditBuildingStories } from './stories/creditBuilding';
import {
  carouselCardStories,
  earnIntroductionStories,
  offerCardStories,
  offerIconStories,
} from './stories/earn';
import { entryFieldStories } from './stories/entryFields';
import { eventInspectorStories } from './stories/eventInspector';
import { focusModalStories } from './stories/focusModal';
import { fullScreenModalStories } from './stories/fullScreenModal';
import { giftCardStories } from './stories/giftCards';
import { headerBarStories } from './stories/headerBar';
import { iconStories } from './stories/icons';
import { illustrationStories } from './stories/illustrations';
import { layoutStories } from './stories/layout';
import { logoStories } from './stories/logos';
import { longTextStories } from './stories/longTexts';
import { manageCardStories } from './stories/manageCard';
import { mapStories } from './stories/map';
import { messageStories } from './stories/messages';
import { modalHeaderIconStories } from './stories/modalHeaderIcons';
import { navigationTileStories } from './stories/navigationTile';
import { pageStories } from './stories/page';
import { pagePartStories } from './stories/pageParts';
import { payButtonStories } from './stories/payButton';
import { failedPaymentNotifierStories, failedPaymentViewStories, paymentStories } from './stories/payments';
import { paymentStreakIconStories } from './stories/paymentStreakIcons';
import { paymentStreakTierStories } from './stories/paymentStreakTier';
import { sideBySidePopupStories, stackedPopupStories } from './stories/popups';
import { p2pWelcomeStories, streakActivityStories, unopenedRewardStories } from './stories/rewards';
import { selectStories } from './stories/select';
import { checkBoxRowStories, selectionControlStories } from './stories/selectionControls';
import { cardAndAddressStories, normalMerchantStories, planChangeStories, shopStories } from './stories/shop';
import { authPhoneStories, pinStories } from './stories/signInFields';
import { sliceUpModalStories } from './stories/sliceUpModal';
import { baseButtonStories, iconWithTextButtonStories } from './stories/smallButtons';
import { snackBarStories } from './stories/snackBar';
import { cardContainerStories, spendDetailsStories, spendStories, waysToEarnStories } from './stories/spends';
import { loadingViewStories, textInputStories } from './stories/textInput';
import { titleListStories } from './stories/titleLists';
import { toggleSwitchStories } from './stories/toggleSwitch';
import { typographyStories } from './stories/typography';
import { unopenedStories } from './stories/unopened';
import { virtualCardStories } from './stories/virtualCards';
import { vorplaButtonStories } from './stories/vorplaButton';
import { vorplaButtonsV2Stories } from './stories/vorplaButtonsV2';
import { vorplaIconStories } from './stories/vorplaIcon';
import { vorplaLogoStories } from './stories/vorplaLogo';
import type { StoryGroup } from './storyTypes';

/** Every story file, in the order in which the catalogue lists them. */
export const storyGroups: StoryGroup[] = [
  autoTextLinkStories,
  badgeStories,
  bannerStories,
  headerBarStories,
  snackBarStories,
  baseButtonStories,
  iconWithTextButtonStories,
  payButtonStories,
  vorplaButtonsV2Stories,
  sideBySideButtonStories,
  stackedButtonStories,
  calloutStories,
  alertStories,
  blankCardStories,
  radioBoxStories,
  chipStories,
  coloredIconStories,
  modalHeaderIconStories,
  vorplaIconStories,
  paymentStreakIconStories,
  paymentStreakTierStories,
  selectionControlStories,
  toggleSwitchStories,
  benefitIconStories,
  ...offerIconStories,
  selectStories,
  titleListStories,
  vorplaLogoStories,
  calendarModalStories,
  focusModalStories,
  fullScreenModalStories,
  sideBySidePopupStories,
  stackedPopupStories,
  sliceUpModalStories,
  checkBoxRowStories,
  accordionStories,
  navigationTileStories,
  vorplaButtonStories,
  typographyStories,
  textInputStories,
  centerViewStories,
  loadingViewStories,
  cmsBannerStories,
  ...giftCardStories,
  failedPaymentViewStories,
  authPhoneStories,
  pinStories,
  ...manageCardStories,
  ...paymentStories,
  p2pWelcomeStories,
  streakActivityStories,
  planChangeStories,
  ...spendStories,
  ...creditBuildingStories,
  failedPaymentNotifierStories,
  ...shopStories,
  cardContainerStories,
  normalMerchantStories,
  ...cardAndAddressStories,
  waysToEarnStories,
  ...offerCardStories,
  spendDetailsStories,
  ...carouselCardStories,

  // Sheets of widgets that have no group of their own
  pageStories,
  spendingPowerStories,
  offerResultStories,
  entryFieldStories,
  pagePartStories,
  messageStories,
  ...layoutStories,
  iconStories,
  illustrationStories,
  logoStories,
  longTextStories,
  mapStories,
  cardPanelStories,
  virtualCardStories,
  earnIntroductionStories,
  ...unopenedRewardStories,
  ...unopenedStories,
  eventInspectorStories,
];
