import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { Pagination } from '@/components/layout/Pagination';
import { useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { CenteredText } from '@/components/text/CenteredText';
import { useRouteParams } from '@/navigation/routes/hooks';

/** The programme's steps, one page each. */
export function HowItWorksView() {
  const navigation = useNavigation();
  const { programData } = useRouteParams<'HowItWorks'>();
  const steps = programData.cpm_steps;
  const width = useFrameWidth();
  const pages = useRef<ScrollView>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const last = steps.length - 1;

  const skip = () => {
    pages.current?.scrollTo({ x: last * width, animated: false });
    setCurrentIndex(last);
  };
  const finish = () =>
    navigation.navigate('OnboardConfirm', {
      confirmedImageUrl: programData.welcome.image,
      cpm_tag: programData.cpm_tag,
    });

  return (
    <Page
      isFlush
      foot={
        currentIndex >= last ? (
          <PageButton title={i18n.t('continue')} onPress={finish} />
        ) : (
          <PageButton kind="quiet" title={i18n.t('skip')} onPress={skip} />
        )
      }
    >
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        tabIndex={0}
        aria-label={programData.cpm_name}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / width))}
        style={styles.pages}
      >
        {steps.map(({ image, title, subtitle }) => (
          <View key={title} style={[styles.step, { width }]}>
            <Image source={image} style={styles.picture} accessibilityLabel="" />
            <CenteredText type="Title3">{title}</CenteredText>
            <CenteredText color="info">{subtitle}</CenteredText>
          </View>
        ))}
      </ScrollView>
      <Pagination numberOfDots={steps.length} currentIndex={currentIndex} />
    </Page>
  );
}

const styles = StyleSheet.create({
  pages: { flexGrow: 0 },
  step: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.THIRTYTWO },
  picture: { width: 150, height: 150, borderRadius: 75 },
});
