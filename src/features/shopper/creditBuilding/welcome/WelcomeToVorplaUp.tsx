/*
 * Greets a shopper who has joined, in one of two designs picked by a config toggle. The older
 * design, drawn here, asks for a fresh credit-building status when it mounts, and for the profile
 * if that is needed. The raised limit then arrives through the store and decides what "Close"
 * does: with a known limit it opens a sheet, without one it goes straight to the shop. From the
 * sheet the way on to the shop waits until the sheet has gone.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LegalText } from '@/components/links/LegalText';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { MethodBox, RowLine } from '@/features/shopper/paymentMethods/common/MethodBox';
import { useWaysOut } from '../common/StepPage';
import { getVorplaUpStatusRequest } from '../model/vorplaUpActions';
import { Celebration } from './Celebration';
import { CreditIncreasedView, useRaisedLimit } from './CreditIncreasedView';
import { useMemberLinks } from './useMemberLinks';
import { WelcomeToVorplaUpV2View } from './WelcomeToVorplaUpV2View';

/**
 * Picks the design on each render. The requests below belong to the older one: the V2 view doesn't
 * send them and shows what the store holds.
 */
export function WelcomeToVorplaUpContainer() {
  return ConfigMap.getCurrent().toggles.vorplaUpV2 ? <WelcomeToVorplaUpV2View /> : <WelcomeToVorplaUp />;
}

/** "Close" first shows the raised credit limit, if it is known, and then leads to the shop. */
function WelcomeToVorplaUp() {
  const dispatch = useAppDispatch();
  // Sizes the celebration at 30% of the window, up to 230: a window 700 high gives 210, while one
  // 800 high would give 240 and is held at 230.
  const { height } = useWindowDimensions();
  const { toShop } = useWaysOut();
  const { openScore, openLessons, openHelp } = useMemberLinks();
  const userLimit = useRaisedLimit();
  const hasProfile = useAppSelector((state) => !!selectProfile(state));
  const isGuest = useIsAGuestUser();
  // Undefined means closed, or dismissed by backdrop or swipe. "read" also hides the sheet, but
  // lets onModalHide lead to the shop. Going there directly from onClose would navigate while the
  // sheet is still on its way out.
  const [sheet, setSheet] = useState<'open' | 'read'>();

  // An effect event, so it reads the current profile and guest state without making them
  // dependencies that would send the requests again.
  const load = useEffectEvent(() => {
    dispatch(getVorplaUpStatusRequest());
    // A guest gets no profile request, and a profile that is already in the store isn't fetched
    // again.
    if (!hasProfile && !isGuest) dispatch(getProfile());
  });
  useEffect(() => load(), []);

  return (
    <>
      <Page
        header={{ centerElement: <VorplaLogo isVorplaUp /> }}
        foot={
          <>
            <LegalText
              dynamicType="Caption1"
              parts={[
                `${i18n.t('welcomeToVorplaUp.footerInfoText')} `,
                { text: i18n.t('welcomeToVorplaUp.readFAQLinkText'), onPress: openHelp },
              ]}
            />
            <PageButton title={i18n.t('close')} onPress={userLimit ? () => setSheet('open') : toShop} />
          </>
        }
      >
        <Celebration height={Math.min(0.3 * height, 230)} loop={false} />
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
          {i18n.t('welcomeToVorplaUp.title')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('welcomeToVorplaUp.description')}
        </VorplaTextV2>
        <MethodBox>
          <Row icon="trending-up" title={i18n.t('welcomeToVorplaUp.buildYourScoreText')} />
          <RowLine />
          <Row icon="security" title={i18n.t('welcomeToVorplaUp.monitorYourScoreText')} onPress={openScore} />
          <RowLine />
          <Row icon="info" title={i18n.t('welcomeToVorplaUp.educateYourSelfText')} onPress={openLessons} />
        </MethodBox>
      </Page>
      {userLimit ? (
        <CreditIncreasedView
          userLimit={userLimit}
          isVisible={sheet === 'open'}
          onClose={() => setSheet('read')}
          onDismiss={() => setSheet(undefined)}
          onModalHide={() => sheet === 'read' && toShop()}
        />
      ) : null}
    </>
  );
}
