/*
 * Shows the second button component across its contained, outlined and flat types, with different
 * sizes, icons, and loading and disabled states. The `button` helper turns a name, a type, a title
 * and a log line into a story, and the icon helpers supply props to spread into its last argument.
 * Nothing is rendered while the list is built: the button and its press handler are created when a
 * story's `render` runs, inside the `centred` decorator.
 */
import { BUTTON_TYPE, type ButtonType } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2, type VorplaButtonsV2Props } from '@/components/buttons/VorplaButtonsV2';

import { centred } from '../centred';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * A function rather than a constant because the icon size goes with the button size. The contained
 * and outlined stories pass 14 for medium and 12 for small, and the large ones pass nothing; the
 * flat stories leave the size out throughout. With no argument the result still has a
 * `leftIconSize` key holding undefined, so spreading it after an explicit `leftIconSize` would
 * wipe that value.
 */
const leftHelp = (leftIconSize?: number) => ({ leftIcon: 'help-outline', leftIconSize });
/**
 * The counterpart of `leftHelp` for the other side. The stories here call it without a size,
 * whatever the button size, so the component decides how large the icon is.
 */
const rightHelp = (rightIconSize?: number) => ({ rightIcon: 'help-outline', rightIconSize });

/**
 * `name` identifies the story in the catalogue, `title` is the text on the button, and `line` is
 * what gets passed to `log`. The three are independent: a story can be renamed without touching
 * its button, and several stories may share a title or a line, as the flat ones share 'Flat
 * Button'. Leaving `props` out spreads an empty object, which gives a button with just its type,
 * title and handler.
 */
const button = (
  name: string,
  buttonType: ButtonType,
  title: string,
  line: string,
  props: Partial<VorplaButtonsV2Props> = {},
): Story => ({
  name,
  // `log(line)` runs during render and its result becomes the press handler, so it must return a
  // function. `props` is spread last and therefore wins: a story could replace even `title` or
  // `onPress` through it, unlike in the stories of the older button, where the alert handler comes
  // last.
  render: () => <VorplaButtonsV2 buttonType={buttonType} title={title} onPress={log(line)} {...props} />,
});

/**
 * Names have to stay distinct once `collectKinds` has turned them into ids, which lowercases them
 * and makes each run of other characters a single hyphen. 'Outlined - Large - Dark Purple '
 * becomes `outlined-large-dark-purple`, its trailing space dropped, so a second name differing
 * only in case, spacing or punctuation would get the same id. Renaming a story changes its id too.
 * The large stories set no `buttonSize` and so rely on the component's default; medium and small
 * are passed explicitly.
 */
export const vorplaButtonsV2Stories: StoryGroup = {
  title: 'Buttons Components - Vorpla Buttons V2',
  decorator: centred,
  stories: [
    button(
      'Contained - Large - Dark Purple',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Large',
      'Contained Button - Dark Purple',
    ),
    button(
      'Contained - Large - Dark Purple - Loading',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Large',
      'Contained Button - Dark Purple',
      { isLoading: true },
    ),
    button(
      'Contained - Large - Dark Purple - Left Icon ON',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Large',
      'Contained Button - Dark Purple',
      { ...leftHelp(), contentStyle: { marginHorizontal: 8 } },
    ),
    button(
      'Contained - Large - Red - Left Icon ON',
      BUTTON_TYPE.CONTAINED_RED,
      ' Large Contained Button',
      'Contained Button - Red',
      { ...leftHelp(), isLoading: true },
    ),
    button(
      'Contained - Large - Violet - Left Icon ON',
      BUTTON_TYPE.CONTAINED_VIOLET,
      'Large Contained Button',
      'Contained Button - Violet',
      { ...leftHelp() },
    ),
    button(
      'Contained - Medium - Dark Purple - Left Icon ON',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Medium',
      'Contained Button - Dark Purple',
      { buttonSize: 'medium', ...leftHelp(14) },
    ),
    button(
      'Contained - Medium - Red',
      BUTTON_TYPE.CONTAINED_RED,
      'Contained-Medium',
      'Contained Button - Red',
      { buttonSize: 'medium' },
    ),
    button(
      'Contained - Medium - Violet',
      BUTTON_TYPE.CONTAINED_VIOLET,
      'Contained-Medium',
      'Contained Button - Violet',
      { buttonSize: 'medium' },
    ),
    button(
      'Contained - Small - Dark Purple - Left Icon ON',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Small',
      'Contained Button - Dark Purple',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Contained - Small - Red - Left Icon ON',
      BUTTON_TYPE.CONTAINED_RED,
      'Contained - Small',
      'Contained Button - Red',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Contained - Small - Violet - Left Icon ON',
      BUTTON_TYPE.CONTAINED_VIOLET,
      'Contained - Small',
      'Contained Button - Violet',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Contained - Large - Disable - Left Icon ON',
      BUTTON_TYPE.CONTAINED_DARKPURPLE,
      'Contained - Large - Disable',
      'Contained Button - Disabled',
      { ...leftHelp(), disabled: true },
    ),
    button(
      'Contained - Medium - Disable - Left Icon ON',
      BUTTON_TYPE.CONTAINED_RED,
      'Disable Contained Button - Medium',
      'Contained Button - Disabled',
      { buttonSize: 'medium', ...leftHelp(14), disabled: true },
    ),
    button(
      'Contained - Small - Disable - Left Icon ON',
      BUTTON_TYPE.CONTAINED_VIOLET,
      'Disable Contained Button - Small',
      'Contained Button - Disabled',
      { buttonSize: 'small', ...leftHelp(12), disabled: true },
    ),
    button(
      'Outlined - Large - Dark Purple ',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Large',
      'Outlined Button - Dark Purple',
    ),
    button(
      'Outlined - Large - Dark Purple - Left Icon ON',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Large',
      'Contained Button - Dark Purple',
      { ...leftHelp() },
    ),
    button(
      'Outlined - Large - Red - Left Icon ON',
      BUTTON_TYPE.OUTLINED_RED,
      ' Large Outlined Button',
      'Outlined Button - Red',
      { ...leftHelp() },
    ),
    button(
      'Outlined - Large - Violet - Left Icon ON',
      BUTTON_TYPE.OUTLINED_VIOLET,
      'Large Outlined Button',
      'Outlined Button - Violet',
      { ...leftHelp() },
    ),
    button(
      'Outlined - Medium - Dark Purple - Left Icon ON',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Medium',
      'Outlined Button - Dark Purple',
      { buttonSize: 'medium', ...leftHelp(14) },
    ),
    button(
      'Outlined - Medium - Red - Left Icon ON',
      BUTTON_TYPE.OUTLINED_RED,
      'Outlined-Medium',
      'Outlined Button - Red',
      { buttonSize: 'medium', ...leftHelp(14) },
    ),
    button(
      'Outlined - Medium - Violet - Left Icon ON',
      BUTTON_TYPE.OUTLINED_VIOLET,
      'Outlined-Medium',
      'Outlined Button - Violet',
      { buttonSize: 'medium', ...leftHelp(14) },
    ),
    button(
      'Outlined - Small - Dark Purple - Left Icon ON',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Small',
      'Outlined Button - Dark Purple',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Outlined - Small - Red - Left Icon ON',
      BUTTON_TYPE.OUTLINED_RED,
      'Outlined - Small',
      'Outlined Button - Red',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Outlined - Small - Violet - Left Icon ON',
      BUTTON_TYPE.OUTLINED_VIOLET,
      'Outlined - Small',
      'Outlined Button - Violet',
      { buttonSize: 'small', ...leftHelp(12) },
    ),
    button(
      'Outlined - Large - Disable - Left Icon ON',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Large - Disable',
      'Outlined Button - Disabled',
      { ...leftHelp(), disabled: true },
    ),
    button(
      'Outlined - Medium - Disable - Left Icon ON',
      BUTTON_TYPE.OUTLINED_RED,
      'Disable Outlined Button - Medium',
      'Outlined Button - Disabled',
      { buttonSize: 'medium', ...leftHelp(14), disabled: true },
    ),
    button(
      'Outlined - Small - Disable - Left Icon ON',
      BUTTON_TYPE.OUTLINED_VIOLET,
      'Disable Outlined Button - Small',
      'Outlined Button - Disabled',
      { buttonSize: 'small', ...leftHelp(12), disabled: true },
    ),
    button('Flat - Large - Dark Purple', BUTTON_TYPE.FLAT_DARKPURPLE, 'Flat - Large', 'Flat Button'),
    button(
      'Flat - Large - Dark Purple - Left Icon ON',
      BUTTON_TYPE.FLAT_DARKPURPLE,
      'Flat - Large',
      'Flat Button',
      { ...leftHelp() },
    ),
    button('Flat - Medium - Red', BUTTON_TYPE.FLAT_RED, 'Flat - Medium', 'Flat Button', {
      buttonSize: 'medium',
    }),
    button('Flat - Medium - Red - Left Icon ON', BUTTON_TYPE.FLAT_RED, 'Flat - Medium', 'Flat Button', {
      buttonSize: 'medium',
      ...leftHelp(),
    }),
    button('Flat - Small - Violet', BUTTON_TYPE.FLAT_VIOLET, 'Flat - Small', 'Flat Button', {
      buttonSize: 'small',
    }),
    button('Flat - Small - Violet - Left Icon ON', BUTTON_TYPE.FLAT_VIOLET, 'Flat - Small', 'Flat Button', {
      buttonSize: 'small',
      ...leftHelp(),
    }),
    button('Flat - Small - Violet - Right Icon ON', BUTTON_TYPE.FLAT_VIOLET, 'Flat - Small', 'Flat Button', {
      buttonSize: 'small',
      ...rightHelp(),
    }),
    button(
      'Flat - Medium - Violet - Right Icon ON',
      BUTTON_TYPE.FLAT_VIOLET,
      'Flat - Medium',
      'Flat Button',
      { buttonSize: 'medium', ...rightHelp() },
    ),
    button('Flat - Large - Violet - Right Icon ON', BUTTON_TYPE.FLAT_VIOLET, 'Flat - Large', 'Flat Button', {
      ...rightHelp(),
    }),
    button(
      'Outlined - Large - Dark Purple - Right Icon ON',
      BUTTON_TYPE.OUTLINED_DARKPURPLE,
      'Outlined - Large',
      'Outlined Button',
      { ...rightHelp() },
    ),
  ],
};
