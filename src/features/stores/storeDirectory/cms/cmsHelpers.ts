import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { ContentfulBannerSizes, ContentfulBannerSizeTypes } from './cmsConstants';
import type { CmsImage } from '../model/cms/cmsTypes';

/** The ratio of a banner's width to its height. */
export function getBannerHeight(size?: string): number {
  switch (size) {
    case ContentfulBannerSizeTypes.XSmall:
      return ContentfulBannerSizes.XSmall;
    case ContentfulBannerSizeTypes.Small:
      return ContentfulBannerSizes.Small;
    case ContentfulBannerSizeTypes.Medium:
      return ContentfulBannerSizes.Medium;
    default:
      return ContentfulBannerSizes.Tall;
  }
}

/** The local back end has no certificate, so its pictures come by its own scheme. */
export function cmsImageUrl(image: CmsImage): string {
  const isPlain = isCurrentStage(Stage.LOCAL) && !ConfigMap.getCurrent().urls.vorplaCMS.startsWith('https:');
  return `${isPlain ? 'http:' : 'https:'}${image.file.url}`;
}
