/*
 * Gives a row the function that it calls on a press. That function reports the press, asks for the
 * notice to be marked as read, and then lets `aimOf` choose the target that `follow` opens. The
 * marking comes first, so a notice without a usable target is marked too.
 */
import { CommonActions, useLinkTo, useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { useAppDispatch } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { clickNotificationRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { openSite } from '@/navigation/routes/openSite';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { canHandleUniversalLink } from '@/navigation/routes/linkRules';
import { aimOf, type NoticeAim } from './noticeHelpers';

/** Marks a notice as read, and goes to where it can be acted on. */
export function useOpenNotice(): (notice: UserAsk) => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const linkTo = useLinkTo();

  // An undefined aim matches none of the branches, so nothing is opened.
  const follow = (aim: NoticeAim | undefined) => {
    const { installExtensionBaseURL, outsidePages } = ConfigMap.getCurrent().urls;
    if (aim?.to === 'screen') {
      const { routeName, params } = aim.destination;
      navigation.dispatch(CommonActions.navigate(routeName, params));
    } else if (aim?.to === 'outside') {
      void openUrl(`${outsidePages}/${aim.page}`, true);
    } else if (aim?.to === 'path') {
      if (canHandleUniversalLink(aim.path)) dispatch(setDeepLinkUrl(`vrpl:/${aim.path}`));
      else linkTo(aim.path);
    } else if (aim) {
      // The order matters, as an address for the extension also starts with `http`. For that one
      // only the base address is opened, and the rest of the link is dropped.
      if (!aim.link.startsWith('http')) dispatch(setDeepLinkUrl(aim.link));
      else if (aim.link.startsWith(installExtensionBaseURL)) void openUrl(installExtensionBaseURL, true);
      else openSite(navigation, { website: aim.link, displayCardButton: false });
    }
  };

  return (notice) => {
    GAEventCatalog.UserAsks.AskClicked(notice.AskType, notice.AskID);
    dispatch(clickNotificationRequest(notice.AskID));
    // `aimOf` throws for an order notice without its order. That is reported, and the shopper
    // stays on the list.
    try {
      follow(aimOf(notice));
    } catch (error) {
      captureException(error);
    }
  };
}
