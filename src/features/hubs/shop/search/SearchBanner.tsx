/*
 * Shows one of three banners by `bannerType`: a plain line of text, a Lumivo sign-up row or a row
 * that searches the web for the term. `SearchBanner` picks the variant and draws the box, while
 * the two row components own their presses and analytics. A press logs its event first and then
 * leaves for Lumivo or the web search. `noSearchResults` changes the wording in both rows, but the
 * event only in the Lumivo one.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOpenLumivo } from '../model/useLumivo';
import { searchTheWeb } from './searchTheWeb';

type Props = {
  /**
   * 'lumivo-signup' and 'tooltip' are matched by name in `SearchBanner`; whatever else is added
   * here falls through to the web search.
   */
  bannerType: 'lumivo-signup' | 'google-search' | 'tooltip';
  searchTerm?: string;
  noSearchResults?: boolean;
  /** Where the web search is offered, as its events name it. */
  flow?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

function LumivoSignUp({ noSearchResults }: Props) {
  const openLumivo = useOpenLumivo();
  const { ClickedAfterNoResults, ClickedBeforeSearch } = GAEventCatalog.LumivoSearchBanner;
  return (
    <Row
      left={<LumivoIcon iconSize="medium" />}
      title={i18n.t(noSearchResults ? 'searchBanner.lumivo.afterNothing' : 'searchBanner.lumivo.title')}
      subtitle={i18n.t('searchBanner.lumivo.text')}
      onPress={() => {
        // Picks one of two event functions and calls it, so each press logs exactly one of them.
        (noSearchResults ? ClickedAfterNoResults : ClickedBeforeSearch)();
        openLumivo();
      }}
    />
  );
}

function WebSearch({ searchTerm = '', noSearchResults, flow = 'store_search' }: Props) {
  const navigation = useNavigation();
  // Also logs again when `flow` changes under the same term. The defaults are plain strings, so a
  // re-render with equal props logs nothing more.
  useEffect(() => {
    GAEventCatalog.GoogleSearchBanner.BannerShown(searchTerm, flow);
  }, [flow, searchTerm]);
  return (
    <Row
      icon="travel-explore"
      title={i18n.t('searchBanner.web.title', { searchTerm })}
      subtitle={i18n.t(noSearchResults ? 'searchBanner.web.afterNothing' : 'searchBanner.web.text')}
      onPress={() => {
        GAEventCatalog.GoogleSearchBanner.BannerClicked(searchTerm, flow);
        searchTheWeb(navigation, searchTerm);
      }}
    />
  );
}

/** It brings its own gutter. The web search logs that it was shown, once a term. */
export function SearchBanner(props: Props) {
  // Returns before the box is drawn, so `containerStyle` has no effect on this variant.
  if (props.bannerType === 'tooltip') {
    return (
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.tooltip}>
        {i18n.t('searchBanner.payMonthly')}
      </VorplaTextV2>
    );
  }
  return (
    <View style={[styles.box, props.containerStyle]}>
      {props.bannerType === 'lumivo-signup' ? <LumivoSignUp {...props} /> : <WebSearch {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { textAlign: 'center', marginHorizontal: GUTTER, marginBottom: Spacing.FOUR },
  box: {
    marginHorizontal: GUTTER,
    marginVertical: Spacing.EIGTH,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: theme.colors.lilacBackground,
  },
});
