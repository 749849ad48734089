/*
 * Pairs titles with addresses from the current configuration and draws a row for each pair that
 * has an address. The terms of the paid plans join the list only for US shoppers who are in such a
 * plan or may join one.
 */
import { View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { getUrl } from '@/core/utils/links';
import { openUrl } from '@/core/utils/openUrl';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';

/** The documents that the shopper has agreed to. Each opens as a web page. */
export function LegalAgreementsView() {
  const { legalUrls } = ConfigMap.getCurrent();
  const cohorts = useAppSelector(selectCohorts);
  // Each check gives a pair, and one true value among the four is enough: [false, false] with
  // [false, true] counts.
  const hasPlanTerms =
    ConfigMap.isUserUS() &&
    [checkIfUserIsPremium(cohorts), checkIfUserIsInVorplaLumivo(cohorts)].some(
      ([isMember, mayJoin]) => isMember || mayJoin,
    );
  // The order here is the order on screen. An address that is `undefined` or empty leaves its row
  // out.
  const documents: [TextKey, string | undefined][] = [
    ['UserAgreementLabel', getUrl(legalUrls.userAgreementUrl)],
    ['AcceptableUsePolicyLabel', legalUrls.acceptableuseUrl],
    ['EDCPolicyLabel', legalUrls.electronicDeliveryUrl],
    ['PrivacyPolicyLabel', legalUrls.privacyUrl],
    ['premiumSubscriptionTerms', hasPlanTerms ? legalUrls.premiumSubscriptionTerms : undefined],
  ];
  return (
    <Page fsClass="fs-unmask">
      <View>
        {documents.map(([title, url]) =>
          url ? (
            <Row key={title} icon="description" title={i18n.t(title)} onPress={() => openUrl(url)} />
          ) : null,
        )}
      </View>
    </Page>
  );
}
