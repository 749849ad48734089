/*
 * Lists modal header icons as stories, varied by size, colour, state and animation. icon turns a
 * name and a ready element into a story; ring builds on it, adding a name prefix and a bolt for
 * the progress ring. The elements are created once, on import, and render hands back the same one
 * each time.
 */
import type { ComponentProps, ReactElement } from 'react';

import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';

import { centred } from '../centred';
import type { Story, StoryGroup } from '../storyTypes';

const icon = (name: string, element: ReactElement): Story => ({ name, render: () => element });

/**
 * Partial lets a caller leave out icon, which is filled in here. The spread comes after
 * icon="bolt", so a caller that does pass an icon replaces the bolt.
 */
const ring = (name: string, props: Partial<ComponentProps<typeof CircularProcessIndicatorIcon>>): Story =>
  icon(`Circular Process Indicator Icon - ${name}`, <CircularProcessIndicatorIcon icon="bolt" {...props} />);

/**
 * Some ring values are tied to the limits beside them: 70 is over a highIndicatorValue of 65, 30
 * is over a lowIndicatorValue of 25, and 30 is under one of 40. Change value and limit together,
 * or the name stops matching. The rings named Large pass no iconSize, and the last three no limits
 * either, so they depend on the component's defaults.
 */
export const modalHeaderIconStories: StoryGroup = {
  title: 'Icons Components - Modal Header',
  decorator: centred,
  stories: [
    icon('Vorpla Lumivo Icon - Standard', <LumivoIcon />),
    icon('Vorpla Lumivo Icon - Flat', <LumivoIcon color="error" />),

    ring('mini', { iconSize: 'mini' }),
    ring('Small - NonAnimation', { iconSize: 'small', isNoAnimation: true, value: 100 }),
    ring('Small - Disabled', { iconSize: 'small', isNoAnimation: true, disabled: true }),
    ring('Small - Error', { iconSize: 'small', isNoAnimation: true, error: true }),
    ring('Medium - NonAnimation', { iconSize: 'medium', isNoAnimation: true, value: 0 }),
    ring('Large - Indicator: High - NonAnimation', {
      isNoAnimation: true,
      value: 70,
      highIndicatorValue: 65,
    }),
    ring('Large - Indicator: Medium - NonAnimation', {
      isNoAnimation: true,
      value: 30,
      lowIndicatorValue: 25,
    }),
    ring('Large - Indicator: Low - NonAnimation', { isNoAnimation: true, value: 30, lowIndicatorValue: 40 }),
    ring('Large - Indicator: High', { value: 90 }),
    ring('Large - Indicator: Medium', { value: 60 }),
    ring('Large - Indicator: Low', { value: 25 }),

    icon('Vorpla Premium Icon - Small', <PremiumIcon isVorplaIcon vorplaIconSize="small" />),
    icon('Vorpla Premium Icon - Medium', <PremiumIcon icon="lock-outline" />),
    icon('Vorpla Premium Icon - Large', <PremiumIcon isVorplaIcon vorplaIconSize="large" />),
    icon('Vorpla Premium Icon - Flat', <PremiumIcon color="success" vorplaIconSize="mini" isVorplaIcon />),

    icon('Vorpla Logo Icon', <VorplaLogoIcon />),
    icon('Vorpla Logo Icon - Classic', <VorplaLogoIcon classicIcon />),

    icon('Success Icon', <SuccessIcon />),
    icon('Success Icon Animating', <SuccessIcon isAnimated />),
  ],
};
