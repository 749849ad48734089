/*
 * Shows Badge on each corner of an icon, then with counts of one to three digits, then with an
 * icon as its content. The corner and count stories share one factory, while the two icon stories
 * write out their own anchor child. The group sets no decorator, so each render brings its own
 * CenterView.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';

import { Badge, type BadgeProps } from '@/components/badges/Badge';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { CenterView } from '@/components/layout/CenterView';
import { ColorsV2 } from '@/components/styles/colors';

import type { Story, StoryGroup } from '../storyTypes';

/**
 * The nested icon is the child that the badge is attached to. JSX children win over a children
 * value in the spread props, so a story can't swap the icon that way.
 */
const onBell = (name: string, props: BadgeProps): Story => ({
  name,
  render: () => (
    <CenterView>
      <Badge {...props}>
        <VorplaIcon icon="notifications" variant="standard" size="medium" />
      </Badge>
    </CenterView>
  ),
});

/**
 * The top-right story passes no anchorOrigin and relies on Badge's own default; the other corners
 * name theirs.
 */
export const badgeStories: StoryGroup = {
  title: 'Badge Component',
  stories: [
    onBell('Badge Without Content - Anchor: Top-Right', { badgeContent: 'none' }),
    onBell('Badge Without Content - Anchor: Top-Left', {
      badgeContent: 'none',
      anchorOrigin: { vertical: 'top', horizontal: 'left' },
    }),
    onBell('Badge Without Content - Anchor: Bottom-Left', {
      badgeContent: 'none',
      anchorOrigin: { vertical: 'bottom', horizontal: 'left' },
    }),
    onBell('Badge Without Content - Anchor: Bottom-Right', {
      badgeContent: 'none',
      anchorOrigin: { vertical: 'bottom', horizontal: 'right' },
    }),
    onBell('Badge With Content - Count - One Int', { badgeContent: 'count', count: 2 }),
    onBell('Badge With Content - Count - Two Int', { badgeContent: 'count', count: 22 }),
    onBell('Badge With Content - Count - Three Int', { badgeContent: 'count', count: 222 }),
    {
      name: 'Badge With Content - Icon - Small',
      // The badge icon is given by name here. The 36 by 36 box leaves 6 units around the 24-unit
      // lock.
      render: () => (
        <CenterView>
          <Badge badgeContent="icon" icon="priority-high" badgeIconSize="small">
            <View style={{ width: 36, height: 36, alignItems: 'center', justifyContent: 'center' }}>
              <MaterialIcon name="lock" size={24} />
            </View>
          </Badge>
        </CenterView>
      ),
    },
    {
      name: 'Badge With Content - Custom Icon - Medium',
      // An element in place of a name carries its own size and colour, so badgeIconSize is not
      // passed. The radius of 25 is half the 50-unit side, which makes the container a circle.
      render: () => (
        <CenterView>
          <Badge
            badgeContent="icon"
            icon={<MaterialCommunityIcons name="tag" size={12} color={ColorsV2.white100} />}
            badgeBackgroundColor={ColorsV2.jade100}
            style={{ marginRight: -4, marginTop: -4 }}
          >
            <VorplaIcon
              icon="lock"
              size="medium"
              variant="standard"
              containerStyle={{ width: 50, height: 50, borderRadius: 25 }}
            />
          </Badge>
        </CenterView>
      ),
    },
  ],
};
