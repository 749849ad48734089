/** Sections that the marketing team edits, as they come for one slug. */
export type CmsSection = {
  contentfulId: string;
  slug: string;
  sectionContent?: CmsItem[];
};

export type CmsImage = {
  /** The address comes without its scheme: "//host/path". */
  file: { url: string; details: { image: { width: number; height: number } } };
};

export type CmsBanner = {
  contentfulContentType: 'appBanner';
  name?: string;
  type?: string;
  destination?: string;
  image?: CmsImage;
  displayInCountry?: string[];
  height?: string;
  action?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

export type CmsItem =
  | CmsBanner
  | {
      contentfulContentType: 'carousel' | 'vorplaPremium' | 'appIntro';
      slides?: CmsItem[];
      image?: CmsImage;
    };
