/*
 * Shows the Collapse control with plain text, with a header icon, with a component as content, and
 * disabled. A small factory builds each story, and its render mounts a wrapper that may stretch
 * the header to the page frame before it hands the props on to Collapse. The centred decorator is
 * set once for the whole group.
 */
import { StyleSheet, View } from 'react-native';

import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Collapse, type CollapseProps } from '@/components/select/Collapse';
import { ColorsV2 } from '@/components/styles/colors';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { centred } from '../centred';
import { fillerClause } from '../fillers';
import type { Story, StoryGroup } from '../storyTypes';

const styles = StyleSheet.create({ logo: { alignItems: 'center', marginVertical: 8 } });

type AccordionProps = CollapseProps & { isWide?: boolean };

/**
 * isWide is taken out here so that it never reaches Collapse. The frame width comes from a hook,
 * so it is read on each render whether or not isWide is set.
 */
function Accordion({ isWide, collapseHeaderProps, ...props }: AccordionProps) {
  const headerContainerStyle = { width: useFrameWidth(), paddingHorizontal: GUTTER };
  // The header style is spread last, so with isWide it replaces a headerContainerStyle given by
  // the story. Without isWide the spread gets undefined or false, which adds nothing.
  return (
    <Collapse
      {...props}
      collapseHeaderProps={{ ...collapseHeaderProps, ...(isWide && { headerContainerStyle }) }}
    />
  );
}

const accordion = (name: string, props: AccordionProps): Story => ({
  name,
  render: () => <Accordion {...props} />,
});

export const accordionStories: StoryGroup = {
  title: 'Sections Component - Accordion',
  decorator: centred,
  stories: [
    accordion('Drop Down - Content Text (String Only)', {
      isWide: true,
      collapseHeaderProps: { headerTitle: 'Title', headerTitleProps: { dynamicType: 'Headline' } },
      content: fillerClause,
      contentContainerStyle: { paddingHorizontal: 16 },
    }),
    accordion('Drop Down - Content Text with Left Icon', {
      isWide: true,
      collapseHeaderProps: {
        icon: 'credit-card',
        iconSize: 20,
        iconColor: ColorsV2.gray100,
        headerTitle: 'Title',
      },
      content: fillerClause,
      contentContainerStyle: { paddingHorizontal: 16, paddingBottom: 16 },
    }),
    accordion('Drop Down - Content Children (the content is a component)', {
      collapseHeaderProps: { headerTitle: 'Title' },
      content: (
        <View>
          <View style={styles.logo}>
            <VorplaLogo />
          </View>
          <VorplaTextV2>{fillerClause}</VorplaTextV2>
        </View>
      ),
    }),
    accordion('Drop Down - Disabled', {
      isWide: true,
      collapseHeaderProps: { headerTitle: 'Title' },
      disabled: true,
    }),
  ],
};
