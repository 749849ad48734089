import type { ComponentProps } from 'react';
import type { TextStyle } from 'react-native';

import { openUrl } from '@/core/utils/openUrl';
import { HtmlView } from '@/platform/html';

import { FontFamily } from '../styles/typography';

type HtmlRenderViewProps = {
  content?: string | null;
  tagsStyles?: ComponentProps<typeof HtmlView>['tagsStyles'];
  classesStyles?: ComponentProps<typeof HtmlView>['classesStyles'];
  baseStyle?: TextStyle;
  /** Without it links open as pages outside the app. */
  renderersProps?: { a?: { onPress?: (event: unknown, href: string) => void } };
};

/** HTML texts of the back end in the app's face. Scripts, handlers and foreign links never get through. */
export function HtmlRenderView({
  content,
  tagsStyles,
  classesStyles,
  baseStyle,
  renderersProps,
}: HtmlRenderViewProps) {
  if (!content) return null;
  const onLink = renderersProps?.a?.onPress;
  return (
    <HtmlView
      content={content}
      baseStyle={{ fontFamily: FontFamily.SatoshiVariable, ...baseStyle }}
      tagsStyles={tagsStyles}
      classesStyles={classesStyles}
      onLinkPress={(url) => (onLink ? onLink(undefined, url) : openUrl(url, !url.startsWith('http')))}
    />
  );
}
