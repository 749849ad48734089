/*
 * Shows the CMS banner as a virtual card offer and as a plain link, with an image address built
 * from the current configuration.
 */
import { ConfigMap } from '@/core/config/configMap';
import { Banner } from '@/features/stores/storeDirectory/cms/Banner';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Serves as both navigateWithin and checkFlow, so the log shows that one of them ran but not
 * which.
 */
const testFunction = log('this is just a test function');

function sampleImage() {
  // Only the host, with its port if there is one, is kept from the configured address, and the
  // result below has no scheme. URL throws if the setting is not an absolute address.
  const { host } = new URL(ConfigMap.getCurrent().urls.vorplaCMS);
  const url = `//${host}/pages/images/banners/764x432/Banner.svg`;
  // Width and height repeat the 764x432 in the path, so the three change together.
  return { file: { url, details: { image: { width: 764, height: 432 } } } };
}

const story = (name: string, type: string, destination: string, label: string, hint: string): Story => ({
  name,
  // The image is built during render, so it follows the configuration current at that time. The
  // profile country is in the display list, so the two agree.
  render: () => (
    <Banner
      type={type}
      destination={destination}
      image={sampleImage()}
      displayInCountry={['US']}
      profileCountryCode="US"
      accessibilityLabel={label}
      accessibilityHint={hint}
      analyticsName="Banner Name"
      navigateWithin={testFunction}
      checkFlow={testFunction}
    />
  ),
});

export const cmsBannerStories: StoryGroup = {
  title: 'CMSContent - Banner',
  stories: [
    story(
      'show VC banner',
      'Virtual Card',
      'https://www.northfold.example',
      'Shop at Northfold',
      'Select to shop at Northfold with the Vorpla virtual card',
    ),
    story(
      'show link banner',
      'Link',
      'https://www.vorpla.example',
      'Shop at Vorpla',
      'Select to shop at Vorpla',
    ),
  ],
};
