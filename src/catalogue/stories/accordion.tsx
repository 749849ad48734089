import { Dimensions, StyleSheet, View } from 'react-native';

import { CenterView } from '@/components/layout/CenterView';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { Collapse, type CollapseProps } from '@/components/select/Collapse';
import { ColorsV2 } from '@/components/styles/colors';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { fillerClause } from '../fillers';
import type { Story, StoryGroup } from '../storyTypes';

const styles = StyleSheet.create({ logo: { alignItems: 'center', marginVertical: 8 } });

const fullWidth = { width: Dimensions.get('screen').width, paddingHorizontal: 16 };

const accordion = (name: string, props: CollapseProps): Story => ({
  name,
  render: () => (
    <CenterView>
      <Collapse {...props} />
    </CenterView>
  ),
});

export const accordionStories: StoryGroup = {
  title: 'Sections Component - Accordion',
  stories: [
    accordion('Drop Down - Content Text (String Only)', {
      collapseHeaderProps: {
        headerTitle: 'Title',
        headerContainerStyle: fullWidth,
        headerTitleProps: { dynamicType: 'Headline' },
      },
      content: fillerClause,
      contentContainerStyle: { paddingHorizontal: 16 },
    }),
    accordion('Drop Down - Content Text with Left Icon', {
      collapseHeaderProps: {
        icon: 'credit-card',
        iconSize: 20,
        iconColor: ColorsV2.gray100,
        headerTitle: 'Title',
        headerContainerStyle: fullWidth,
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
      collapseHeaderProps: { headerTitle: 'Title', headerContainerStyle: fullWidth },
      disabled: true,
    }),
  ],
};
