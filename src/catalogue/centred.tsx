import type { ReactElement } from 'react';

import { CenterView } from '@/components/layout/CenterView';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';

/** Puts a story in the middle of the page. */
export const centred = (story: () => ReactElement) => <CenterView>{story()}</CenterView>;

/** The same for what takes the page's width. */
export const centredWide = (story: () => ReactElement) => (
  <CenterView containerStyle={{ alignItems: 'stretch', paddingHorizontal: GUTTER }}>{story()}</CenterView>
);

/** For what leaves its distance from the edge to the page around it. */
export const onPage = (story: () => ReactElement) => <Page>{story()}</Page>;
