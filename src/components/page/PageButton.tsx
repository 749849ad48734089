/*
 * Gives a page's buttons one full-width look: `kind` picks a button type from `kinds`, and the
 * rest of the props pass on to `VorplaButtonsV2`.
 */
import { StyleSheet } from 'react-native';
import { BUTTON_TYPE } from '../buttons/buttonTypes';
import { VorplaButtonsV2, type VorplaButtonsV2Props } from '../buttons/VorplaButtonsV2';

const kinds = {
  primary: BUTTON_TYPE.CONTAINED_DARKPURPLE,
  secondary: BUTTON_TYPE.OUTLINED_DARKPURPLE,
  quiet: BUTTON_TYPE.FLAT_DARKPURPLE,
  destructive: BUTTON_TYPE.FLAT_RED,
};

type PageButtonProps = VorplaButtonsV2Props & { kind?: keyof typeof kinds };

/** A button from gutter to gutter. A page has one primary one. */
export function PageButton({ kind = 'primary', containerStyle, ...button }: PageButtonProps) {
  // The caller's props are spread last, so a `buttonType` among them wins over `kind`.
  // `containerStyle` follows `styles.wide` and can undo the stretch.
  return (
    <VorplaButtonsV2 buttonType={kinds[kind]} containerStyle={[styles.wide, containerStyle]} {...button} />
  );
}

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } });
